import type { TournamentRecord } from '@gameplay-sdk';
import { Image, StyleSheet, View } from 'react-native';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { appEventEmitter } from '@/core/appEventEmitter';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { getMaskedTournamentId, parseTournamentDisplayName } from '@/utils/gameNames';
import { PrizeHeader } from '../card/PrizeHeader';
import { TournamentInfo } from '../info/TournamentInfo';
import { useTournament } from '../useTournament';
import { TournamentWinnerView } from '../winnings/TournamentWinnerView';
import { PrizePoolNotice } from './PrizePoolNotice';
import { TournamentPicture } from './TournamentPicture';
import { TournamentRoundInfoDetails } from './TournamentRoundInfoDetails';

/** A tournament at full length, down to what each place pays. */
export function TournamentCardDetails({ id }: { id: number }) {
  const tournament = useTournament(id);
  const isCompliant = useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.tournamentComplianceDetailsEnabled,
  );
  if (!tournament) return null;
  return (
    <View style={styles.details}>
      <View style={styles.heading}>
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {parseTournamentDisplayName(tournament.displayName)}
        </Text>
        <TouchableView
          accessibilityLabel="Close"
          accessibilityRole="button"
          hitSlop={SIZES.s_14}
          onPress={() => appEventEmitter.emit('closeTournamentCardDetails')}
        >
          <Image source={appImages.closeCircle} style={styles.close} />
        </TouchableView>
      </View>
      {tournament.userWinnerDetails ? (
        <TournamentWinnerView
          tournamentId={id}
          winnerDetails={tournament.userWinnerDetails}
          isCardDetailsVisible
          style={styles.win}
        />
      ) : null}
      <PrizeHeader
        id={id}
        tournament={tournament}
        besidePrize={isCompliant ? <PrizePoolNotice id={id} tournament={tournament} /> : null}
      >
        <Ids id={id} groupId={isCompliant ? tournament.groupId : undefined} />
      </PrizeHeader>
      <TournamentInfo id={id} />
      <TournamentPicture metadata={tournament.metadata} />
      <TournamentRoundInfoDetails id={id} />
    </View>
  );
}

const textKeys = { tournament: 'Tournament.Text.TID', group: 'Tournament.Text.GID' } as const;

/** Players never see a tournament's real id. */
function Ids({ id, groupId = 0 }: { id: number; groupId: TournamentRecord['groupId'] }) {
  const texts = useResourceController(textKeys);
  return (
    <Text weight="regular" numberOfLines={1} style={styles.ids}>
      <Text weight="bold">{texts.tournament}</Text> {getMaskedTournamentId(id)}
      {groupId > 0 ? (
        <>
          {` ${UNICODE_SYMBOLS.interpunct} `}
          <Text weight="bold">{texts.group}</Text> {groupId}
        </>
      ) : null}
    </Text>
  );
}

const styles = StyleSheet.create({
  details: { gap: SIZES.s_12, paddingVertical: SIZES.s_16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  title: { flex: 1, color: COLORS.support3, fontSize: SIZES.s_16, lineHeight: SIZES.s_20 },
  close: { width: SIZES.s_24, height: SIZES.s_24 },
  win: { borderRadius: SIZES.s_8 },
  ids: { color: COLORS.blackAccent2, fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
});
