import {
  entryLeftOrPaid,
  entryText,
  stepOf,
  type TournamentRecord,
  type TournamentStep,
} from '@gameplay-sdk';
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { useTournament } from '../useTournament';
import { JoinButton } from './JoinButton';
import { NextStep, type NextStepProps } from './NextStep';
import { TicketStrip } from './TicketStrip';

interface TournamentCTAProps {
  id: number;
  /** In the details all about the tournament is on screen already. */
  isCardDetailsVisible?: boolean;
}

/** What the player can do about a tournament now, and what it costs. */
export function TournamentCTA({ id, isCardDetailsVisible = false }: TournamentCTAProps) {
  const tournament = useTournament(id);
  if (!tournament) return null;
  const step = stepOf(tournament, isCardDetailsVisible);
  return (
    <>
      {isCardDetailsVisible ? <TicketStrip tournament={tournament} /> : null}
      {step ? (
        <View
          style={[
            styles.row,
            isCardDetailsVisible && styles.inSheet,
            step === 'over' && styles.centred,
          ]}
        >
          <Offer
            id={id}
            tournament={tournament}
            step={withWinnings(step, tournament)}
            isInDetails={isCardDetailsVisible}
          />
        </View>
      ) : null}
    </>
  );
}

/** Who has won something can show it to friends, in place of looking at who won. */
const withWinnings = (step: TournamentStep, { userWinnerDetails }: TournamentRecord) =>
  userWinnerDetails && (step === 'eliminated' || step === 'viewWinners') ? 'share' : step;

const entryTextKeys = {
  entry: 'Tournament.Text.BuyIn',
  free: 'Tournament.Text.BuyInFree',
} as const;

function Offer(props: NextStepProps) {
  const words = useResourceController(entryTextKeys);
  if (props.step === 'join') return <JoinButton {...props} />;
  return (
    <>
      <Text numberOfLines={1} style={styles.entry}>
        {entryText(entryLeftOrPaid(props.tournament), words)}
      </Text>
      <NextStep {...props} />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: SIZES.s_40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SIZES.s_8,
    paddingVertical: SIZES.s_4,
    paddingHorizontal: SIZES.s_12,
  },
  inSheet: { paddingHorizontal: SIZES.s_16 },
  centred: { justifyContent: 'center' },
  entry: { flexShrink: 1, color: COLORS.support3, fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
});
