import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HastyTapShield } from '@/foundation/ui/HastyTapShield';
import { Gradient } from '@/platform/gradient';
import { CONTROLS_HEIGHT, HEADER_HEIGHT } from '../../foundation/constants/layout';
import { Z_INDEX } from '../../foundation/constants/style';
import { THEME } from '../../foundation/theme';
import { UserInfo } from '../../foundation/UserInfo';
import { useCurrentTable, useCurrentTableId, useCurrentUiTable } from '../../store/hooks';
import { setScoreWindowVisibility } from '../../store/uiGamePlayActions';
import { useHintsAway } from '../components/useHintsAway';
import { waitsForHost } from '../stages';
import { isCalling } from '../switcher/displayState';
import { judgeOutcome } from './outcome';
import { ResultScreen } from './ResultScreen';
import { ScoreWindowHeader } from './ScoreWindowHeader';
import { SplitDetails } from './SplitDetails';

/** The results of a deal or a game. The bar below stays free for what can be done then. */
export function ScoreWindow() {
  const tableId = useCurrentTableId();
  const isDue = useCurrentTable((table) => table.settlement.showScoreWindow);
  const isHostAwaited = useCurrentTable(waitsForHost);
  const isOpen = useCurrentUiTable((ui) => ui.scoreWindowVisibility);
  const isSplitOpen = useCurrentUiTable((ui) => ui.splitScreenVisibility);
  const isDecided = useCurrentTable(
    (table) =>
      table.currentState === 'complete' && !!judgeOutcome(table, UserInfo.getInstance().userId),
  );
  const isAsked = useCurrentTable(
    (table) =>
      table.currentState === 'timerRunning' && (isCalling(table) || table.settlement.showRejoin),
  );
  useEffect(() => setScoreWindowVisibility(tableId, isDue), [tableId, isDue]);
  const isLeaving = useCurrentUiTable((ui) => ui.leaveTableDialog.showLeaveTableDialog);
  const openAgain = useEffectEvent((closedAt: number) => {
    // A question that the server repeats may have led to the dialog that lies here now.
    if (isDecided || !isLeaving) setScoreWindowVisibility(closedAt, true);
  });
  // Whoever has closed the results too early still learns how the game ended, and what can be decided.
  useEffect(() => {
    if (isDecided || isAsked) openAgain(tableId);
  }, [tableId, isDecided, isAsked]);
  // Friends begin their next game at the table, which lies beneath the results of the last one.
  useEffect(() => {
    if (isHostAwaited) setScoreWindowVisibility(tableId, false);
  }, [tableId, isHostAwaited]);

  // A hint belongs to the table, which cannot be seen now.
  useHintsAway(isOpen);

  const [hasOpened, setHasOpened] = useState(isOpen);
  if (isOpen && !hasOpened) setHasOpened(true);

  // The table's menu lies where the results are closed, and either comes by itself.
  const shield = (
    <View pointerEvents="box-none" style={styles.header}>
      <HastyTapShield />
    </View>
  );
  if (!isOpen) return hasOpened ? shield : null;
  return (
    <>
      <Layer>
        <ResultScreen key={tableId} tableId={tableId} />
      </Layer>
      {isSplitOpen && (
        <Layer>
          <SplitDetails />
        </Layer>
      )}
      {shield}
    </>
  );
}

const Layer = ({ children }: { children: ReactNode }) => (
  <Gradient colors={THEME.score_window_bg} style={styles.layer}>
    <ScoreWindowHeader />
    {children}
  </Gradient>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, bottom: CONTROLS_HEIGHT, zIndex: Z_INDEX.sm },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEADER_HEIGHT,
    zIndex: Z_INDEX.sm,
  },
});
