/*
 * Shows the icons and sheets that the host supplies through the SDK callbacks, with an error
 * boundary around each of the two panels. A panel fetches its components once on mount and leaves
 * out whichever the host doesn't provide. The icon opens the sheet, and the sheet's content gets
 * callbacks that lead on to adding a table or, for quests, adding cash. The quests sheet keeps its
 * open flag in the store per table, the leaderboard in local state.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { isCloseToBottom } from '@/foundation/scrolling';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { ErrorBoundary } from '../../foundation/components/ErrorBoundary';
import { NAVIGATION_ROUTES } from '../../foundation/constants/host';
import { GUIElementsController } from '../../foundation/GUIElementsController';
import { getSDKCallbacks } from '../../foundation/hostCallbacks';
import { sdkNavigation } from '../../foundation/navigation';
import { useCurrentTableId, useCurrentUiTable } from '../../store/hooks';
import { setShowQuestModal } from '../../store/uiGamePlayActions';
import { showAddTableModal } from '../addGame/addTable';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { GameplayInfoModal } from '../components/GameplayInfoModal';

/**
 * As the fallback it leaves no trace of a failed panel in the header.
 */
const nothing = () => null;

/**
 * Quests and leaderboards belong to the host. The table lends them an icon and a sheet each, and goes
 * on without them when they fail.
 */
export const HostPanels = () => (
  <>
    <ErrorBoundary fallback={nothing}>
      <QuestsPanel />
    </ErrorBoundary>
    <ErrorBoundary fallback={nothing}>
      <LeaderboardPanel />
    </ErrorBoundary>
  </>
);

/**
 * Shared by both panels. The panel's own sheet is closed before the modal for adding a table is
 * asked for, so the two don't stack up.
 */
function addTable(closePanel: () => void) {
  recordEvent(sdkAnalyticsEvents.GameplayAddTable, { source: 'addTableFromQuests' });
  closePanel();
  showAddTableModal();
}

function QuestsPanel() {
  // Kept in state so that the component types stay the same between renders. If a getter built a
  // new component on a later call, React would unmount the old one and lose its state. Callbacks
  // that the host sets after the mount are therefore not picked up.
  const [{ Icon, Quests }] = useState(() => ({
    Icon: getSDKCallbacks()?.getMissionsIconComponent?.(),
    Quests: getSDKCallbacks()?.getGamePlayQuestsComponent?.(),
  }));
  const tableId = useCurrentTableId();
  const isOpen = useCurrentUiTable((table) => table.showQuests);
  const close = () => setShowQuestModal(tableId, false);
  const open = () => {
    recordMixpanelEvent('MissionIconClicked');
    setShowQuestModal(tableId, true);
  };
  // Closes the sheet before navigating, so that it isn't still open when the player returns to the
  // table. `minAmount` may be undefined and is passed on as it is.
  const addCash = (minAmount?: number) => {
    recordEvent(sdkAnalyticsEvents.GameplayOpenAddCash, { source: 'addCashFromQuests' });
    close();
    sdkNavigation.navigate(NAVIGATION_ROUTES.ADD_CASH, { minAmount, isPrevScreenGamePlay: true });
  };
  return (
    <>
      {Icon && (
        <Icon
          openMissionsModal={open}
          currentTableId={tableId}
          GUIElementsController={GUIElementsController}
        />
      )}
      {Quests && (
        <GameplayInfoModal isVisible={isOpen} handleClose={close} contentwidth="65%">
          <Quests
            currentTableId={tableId}
            handleAddTable={() => addTable(close)}
            onAddCashCTAPress={addCash}
          />
        </GameplayInfoModal>
      )}
    </>
  );
}

function LeaderboardPanel() {
  const [{ Icon, Leaderboard }] = useState(() => {
    // The host may offer no leaderboard at all; both components are then undefined and the panel
    // renders nothing.
    const host = getSDKCallbacks()?.gameplayLeaderboardComponents;
    return {
      Icon: host?.getGameplayLeaderboardIconComponent(),
      Leaderboard: host?.getGameplayLeaderboardComponent(),
    };
  });
  const [isOpen, setIsOpen] = useState(false);
  // The scrolling is done here and not in the host's component, so the host learns through this
  // prop that the end of the list is near. It turns false again when the player scrolls back up.
  // The throttle of 100 limits how often, in milliseconds, the scroll position is reported.
  const [isAtEnd, setIsAtEnd] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      {Icon && <Icon openGameplayLeaderboardModal={() => setIsOpen(true)} />}
      {Leaderboard && (
        <GameplayInfoModal isVisible={isOpen} handleClose={close} contentwidth="65%">
          <ScrollView
            scrollEventThrottle={100}
            onScroll={({ nativeEvent }) => setIsAtEnd(isCloseToBottom(nativeEvent))}
          >
            <Leaderboard handleAddTable={() => addTable(close)} isAtEnd={isAtEnd} />
          </ScrollView>
        </GameplayInfoModal>
      )}
    </>
  );
}
