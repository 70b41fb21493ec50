import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { GUIElementsController } from '../../foundation/GUIElementsController';
import { useSdkSelector } from '../../store/hooks';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { GameplayInfoModal } from '../components/GameplayInfoModal';
import { useGiveWay } from '../components/useGiveWay';
import { setInsufficientBalance } from '../modals/notices/notices';
import { useIsOverLimit } from '../switcher/useLimitReport';
import { TOOLTIP_TYPES } from '../tooltips/tooltipConstants';
import { AddTableButton } from './AddTableButton';
import { AddTableModalView } from './AddTableModalView';
import { hideAddTableModal, showAddTableModal } from './addTable';
import { endNudges, getParallelGameNudgeCountAS } from './nudge/nudgeCount';
import { SHEET_SHARE } from './sheetSize';

/** The way to a further table, which gives way when a game calls the player. */
export function AddGame() {
  const isOpen = useSdkSelector((state) => state.addTableModalReducer.isAddTableModalVisible);
  useGiveWay(giveWay);
  const isOverLimit = useIsOverLimit();
  return (
    <>
      {/* Nothing can be added, and the tables need the room. */}
      {isOverLimit ? null : <AddTableButton onPress={addGame} />}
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
