import { useEffect } from 'react';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { GUIElementsController } from '../../foundation/guiElementsController';
import { useCurrentTable, useSdkSelector } from '../../store/hooks';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { GameplayInfoModal } from '../components/GameplayInfoModal';
import { isMyTurn } from '../stages';
import { TOOLTIP_TYPES } from '../tooltips/tooltipConstants';
import { AddTableButton } from './AddTableButton';
import { AddTableModalView } from './AddTableModalView';
import { hideAddTableModal, showAddTableModal } from './addTable';
import { endNudges, getParallelGameNudgeCountAS } from './nudge/nudgeCount';

/** The way to a further table, which gives way as soon as it is the player's turn at this one. */
export function AddGame() {
  const isOpen = useSdkSelector((state) => state.addTableModalReducer.isAddTableModalVisible);
  const isOnTurn = useCurrentTable(isMyTurn);
  useEffect(() => {
    if (isOnTurn) hideAddTableModal();
  }, [isOnTurn]);
  return (
    <>
      <AddTableButton onPress={addGame} />
      <GameplayInfoModal isVisible={isOpen} handleClose={hideAddTableModal} contentwidth="65%">
        <AddTableModalView />
      </GameplayInfoModal>
    </>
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
