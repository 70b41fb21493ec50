/*
 * Renders the prize part of a tournament: prize tables by round while it isn't closed, the table
 * of winners once it is. It requests the details from the SDK when the id changes and reads them
 * from the store. Nothing is shown until both tournament and details are there and the table in
 * question has content.
 */
import { TOURNAMENT_STATUS_MAP } from '@gameplay-sdk';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { useAppSelector } from '@/store';
import { LobbyIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { isEmptyObject } from '@/utils/empty';
import { useTournament } from '../useTournament';
import { FaqLink } from './FaqLink';
import { PrizeTables, WinnersTable } from './prizeTables';

const textKeys = {
  prizeStructure: 'Tournament.Text.PrizeStructure',
  winners: 'Tournament.Text.FinalRoundWinners',
  mayVary: 'Tournament.Text.PrizeStructureInfo',
  isGuaranteed: 'Tournament.Text.PrizePoolGuaranteed',
  toDeposit: 'Tournament.Text.WinningsToDepositBalance',
} as const;

/**
 * Statuses are numbers in the order of a tournament's course, which is what lets the code below
 * compare them with `<=`.
 */
const { CLOSED, REGISTRATION_STARTED } = TOURNAMENT_STATUS_MAP;

/** What each place of each round pays; once a tournament is over, who has won it. */
export function TournamentRoundInfoDetails({ id }: { id: number }) {
  const texts = useResourceController(textKeys);
  const tournament = useTournament(id);
  const details = useAppSelector((state) => state.tournamentDetailsReducer.tournamentDetails?.[id]);
  // Runs before the check below can end the render, so missing details are requested rather than
  // waited for in vain.
  useEffect(() => {
    void getRummyGameSDKInstance().then((sdk) => sdk?.getTournamentDetails(id));
  }, [id]);
  if (!tournament || !details) return null;

  const { status, isPrizePoolGuaranteed } = tournament;
  // Just the exact status counts. `followEntries` treats statuses above `CLOSED` as called off, so
  // such a tournament still gets its prize structure here, not a list of winners.
  const isOver = status === CLOSED;
  // Looks at the table that is about to be shown. A closed tournament with prizes but no winners
  // yet renders nothing, rather than a heading over an empty table.
  if (isEmptyObject(isOver ? details.winners : details.prizes)) return null;
  // Two notes depend on the status. The one on winnings going to the deposit balance stays until
  // the tournament is closed. The one on whether prizes may vary ends earlier, with any status
  // above `REGISTRATION_STARTED`.
  return (
    <View style={styles.block}>
      {details.metadata?.addWinningsToDeposit && !isOver ? (
        <View style={styles.line}>
          <Image source={LobbyIcons.InformationButton} style={styles.icon} />
          <Text style={styles.note}>{texts.toDeposit}</Text>
        </View>
      ) : null}
      <View style={[styles.line, styles.heading]}>
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {isOver ? texts.winners : texts.prizeStructure}
        </Text>
        <FaqLink id={id} tournament={tournament} />
      </View>
      {isOver ? <WinnersTable details={details} /> : <PrizeTables details={details} />}
      {status <= REGISTRATION_STARTED ? (
        <Text weight="regular" style={styles.note}>
          {isPrizePoolGuaranteed ? texts.isGuaranteed : texts.mayVary}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: SIZES.s_8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  heading: { justifyContent: 'space-between' },
  icon: { width: SIZES.s_14, height: SIZES.s_14 },
  title: { color: COLORS.support3, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
  note: { flexShrink: 1, color: COLORS.blackAccent2, fontSize: SIZES.s_11, lineHeight: SIZES.s_14 },
});
