import { useEffect } from 'react';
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

/** The way to a further table, which gives way as soon as it is the player's turn at this one. */
export function AddGame() {
  const isOpen = useSdkSelector((state) => state.addTableModalReducer.isAddTableModalVisible);
  const isAwaited = useCurrentTable(isPlayerAwaited);
  useEffect(() => {
    if (isAwaited) giveWay();
  }, [isAwaited]);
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
