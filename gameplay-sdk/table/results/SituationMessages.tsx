/*
 * Lists short messages under the results, drawn from the table state, the UI state and the outcome
 * handed in. The conditions are separate, so several messages can stand together, in a fixed
 * order.
 */
import { StyleSheet, View } from 'react-native';
import { SIZES } from '../../foundation/constants/style';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { useCurrentTable, useCurrentUiTable, useIsTournament } from '../../store/hooks';
import { GoldTick } from '../modals/leaving/CheckboxInputGold';
import { GameSettlementInfo } from './GameSettlementInfo';
import { Ticket } from './OutcomeBanner';
import type { Outcome } from './outcome';
import { tournamentText } from './outcomeTexts';

/** Where the player stands now. */
export function SituationMessages({ outcome }: { outcome: Outcome | undefined }) {
  // A last game silences both the leaving and the waiting message and shows the badge instead. A
  // player who is leaving a table in the ready state sees two lines normally, but just the badge
  // when isLastGame is set.
  const isLeaving = useCurrentUiTable((ui) => ui.leaveTableDialog.showLeaveTableDialog);
  const isEliminated = useCurrentUiTable((ui) => ui.isEliminatedFromPoolGame);
  const isLastGame = useCurrentTable((table) => table.common.isLastGame);
  const isWaiting = useCurrentTable((table) => table.currentState === 'ready');
  // The tournament line needs an outcome that is not a win; while the outcome is undefined,
  // nothing is said about it.
  const isTournament = useIsTournament();
  return (
    <>
      {isLeaving && !isLastGame && line(sdkLocale.get('Gameplay.ScoreWindow.LeaveTableMessage'))}
      {isEliminated && line(GamePlayMessages.poolElimination)}
      {isWaiting && !isLastGame && line(GamePlayMessages.waitingForPlayersToJoin)}
      {isTournament && outcome && !outcome.hasWon && (
        <View style={styles.row}>
          {line(tournamentText(outcome))}
          {outcome.ticket !== '' && <Ticket text={outcome.ticket} />}
        </View>
      )}
      {isLastGame && <LastGameBadge />}
    </>
  );
}

const line = (text: string) => (
  <GameSettlementInfo settlementType="message" settlementMessage={text} />
);

const LastGameBadge = () => (
  <View style={styles.row}>
    <GoldTick />
    {line(sdkLocale.get('Gameplay.ScoreWindow.MarkAsLastGameMessage'))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
});
