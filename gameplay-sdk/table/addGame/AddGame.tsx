import { useEffect } from 'react';
import { TIMER_TYPE } from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { GUIElementsController } from '../../foundation/guiElementsController';
import { useCurrentTable, useSdkSelector } from '../../store/hooks';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { GameplayInfoModal } from '../components/GameplayInfoModal';
import { setInsufficientBalance } from '../modals/notices/notices';
import { isPlayerAwaited } from '../stages';
import { TOOLTIP_TYPES } from '../tooltips/tooltipConstants';
import { AddTableButton } from './AddTableButton';
import { AddTableModalView } from './AddTableModalView';
import { hideAddTableModal, showAddTableModal } from './addTable';
import { endNudges, getParallelGameNudgeCountAS } from './nudge/nudgeCount';
import { SHEET_SHARE } from './sheetSize';

/** How the game waits for the player. The last seconds call those once more who look elsewhere meanwhile. */
function callOf(table: TableStateData): 'move' | 'lastSeconds' | undefined {
  if (!isPlayerAwaited(table)) return undefined;
  const { timerType } = table.running.currentTimer;
  return timerType === TIMER_TYPE.graceMove ? 'lastSeconds' : 'move';
}

/** The way to a further table, which gives way as soon as it is the player's turn at this one. */
export function AddGame() {
  const isOpen = useSdkSelector((state) => state.addTableModalReducer.isAddTableModalVisible);
  const call = useCurrentTable(callOf);
  useEffect(() => {
    if (call) giveWay();
  }, [call]);
  return (
    <>
      <AddTableButton onPress={addGame} />
      <GameplayInfoModal
        isVisible={isOpen}
        handleClose={hideAddTableModal}
        contentwidth={SHEET_SHARE}
      >
        <AddTableModalView />
      </GameplayInfoModal>
    </>
  );
}

function giveWay() {
  hideAddTableModal();
  setInsufficientBalance(false);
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
