import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAnythingAsked } from '../../engine/openQuestions';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { CONTROLS_HEIGHT } from '../../foundation/constants/layout';
import { GUIElementsController } from '../../foundation/GUIElementsController';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import {
  useCurrentTable,
  useCurrentTableId,
  useJoinedCount,
  useSdkSelector,
} from '../../store/hooks';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { GameplayInfoModal } from '../components/GameplayInfoModal';
import { useGiveWay } from '../components/useGiveWay';
import { setInsufficientBalance } from '../modals/notices/notices';
import { TableBubbles } from '../switcher/JoinedGames';
import { useIsOverLimit } from '../switcher/useLimitReport';
import { TOOLTIP_TYPES } from '../tooltips/tooltipConstants';
import { AddTableButton } from './AddTableButton';
import { AddTableModalView } from './AddTableModalView';
import { hideAddTableModal, showAddTableModal } from './addTable';
import { endNudges, getParallelGameNudgeCountAS } from './nudge/nudgeCount';
import { SHEET_SHARE } from './sheetSize';

/** Between this button and the tables beside it. */
export const barGap = 0.3 * CONTROLS_HEIGHT;

/** The way to a further table, which gives way when a game calls the player. */
export function AddGame() {
  const isOpen = useSdkSelector((state) => state.addTableModalReducer.isAddTableModalVisible);
  // What the sheet has said about money goes with it.
  useGiveWay(() => setInsufficientBalance(false));
  const tableId = useCurrentTableId();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the sheet goes with its table.
  useEffect(() => () => void hideAddTableModal(), [tableId]);
  // The answers stand in the bar beneath it. When the line is back the table asks the same again.
  const isAsked = useCurrentTable(isAnythingAsked);
  const dealId = useCurrentTable(({ common }) => common.dealId);
  const gaveWayAfter = useRef<number>(undefined);
  useEffect(() => {
    if (!isAsked || gaveWayAfter.current === dealId) return;
    gaveWayAfter.current = dealId;
    hideAddTableModal();
  }, [isAsked, dealId]);
  const isOverLimit = useIsOverLimit();
  const hasManyTables = useJoinedCount() > tablesBesideSheet;
  return (
    <>
      {/* Nothing can be added, and the tables need the room. */}
      {isOverLimit ? null : <AddTableButton onPress={addGame} />}
      <GameplayInfoModal
        name={sdkLocale.get('Gameplay.Text.AddGame')}
        isVisible={isOpen}
        handleClose={hideAddTableModal}
        contentwidth={SHEET_SHARE}
        isAboveBar={hasManyTables}
        beside={<Tables />}
      >
        <AddTableModalView />
      </GameplayInfoModal>
    </>
  );
}

/** So many bubbles does the sheet leave free. */
const tablesBesideSheet = 2;

/** The player's tables, where they stand in the bar: their turns don't wait for the sheet. */
function Tables() {
  const { x = 0, width = 0 } = useSdkSelector((state) => state.addTableButtonReducer);
  return (
    <View style={[styles.tables, { left: x + width + barGap }]}>
      <TableBubbles onChosen={hideAddTableModal} />
    </View>
  );
}

function addGame() {
  recordEvent(sdkAnalyticsEvents.GameplayAddTable, {});
  recordMixpanelEvent('AddTableButtonClicked');
  const wasNudged = GUIElementsController.getInstance().getGUIElementDisability(
    TOOLTIP_TYPES.parallelGameNudgeTooltip,
  );
  if (wasNudged) void stopNudging();
  showAddTableModal();
}

/** Who has found the button needs no more hints. */
async function stopNudging() {
  if ((await getParallelGameNudgeCountAS()) > 0) await endNudges();
}

const styles = StyleSheet.create({
  tables: {
    position: 'absolute',
    bottom: 0,
    height: CONTROLS_HEIGHT,
    justifyContent: 'center',
  },
});
