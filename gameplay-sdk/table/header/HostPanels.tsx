import { useState } from 'react';
import { ScrollView } from 'react-native';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { NAVIGATION_ROUTES } from '../../foundation/constants/host';
import { GUIElementsController } from '../../foundation/guiElementsController';
import { getSDKCallbacks } from '../../foundation/hostCallbacks';
import { sdkNavigation } from '../../foundation/navigation';
import { useCurrentTableId, useCurrentUiTable } from '../../store/hooks';
import { setShowQuestModal } from '../../store/uiGamePlayActions';
import { showAddTableModal } from '../addGame/addTable';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { GameplayInfoModal } from '../components/GameplayInfoModal';

function askHost() {
  const callbacks = getSDKCallbacks();
  const leaderboards = callbacks?.gameplayLeaderboardComponents;
  return {
    MissionsIcon: callbacks?.getMissionsIconComponent?.(),
    Quests: callbacks?.getGamePlayQuestsComponent?.(),
    LeaderboardIcon: leaderboards?.getGameplayLeaderboardIconComponent(),
    Leaderboard: leaderboards?.getGameplayLeaderboardComponent(),
  };
}

/** Quests and leaderboards belong to the host. The table lends them an icon and a sheet each. */
export function HostPanels() {
  const [{ MissionsIcon, Quests, LeaderboardIcon, Leaderboard }] = useState(askHost);
  const tableId = useCurrentTableId();
  const isQuestsOpen = useCurrentUiTable((table) => table.showQuests);
  const [isLeaderboardOpen, setIsLeaderboardOpen] = useState(false);

  const showQuests = (isVisible: boolean) => setShowQuestModal(tableId, isVisible);
  const handleAddTable = () => {
    recordEvent(sdkAnalyticsEvents.GameplayAddTable, { source: 'addTableFromQuests' });
    showQuests(false);
    setIsLeaderboardOpen(false);
    showAddTableModal();
  };
  const addCash = () => {
    recordEvent(sdkAnalyticsEvents.GameplayOpenAddCash, { source: 'addCashFromQuests' });
    showQuests(false);
    sdkNavigation.navigate(NAVIGATION_ROUTES.ADD_CASH, { isPrevScreenGamePlay: true });
  };

  return (
    <>
      {MissionsIcon && (
        <MissionsIcon
          openMissionsModal={() => {
            recordMixpanelEvent('MissionIconClicked');
            showQuests(true);
          }}
          currentTableId={tableId}
          GUIElementsController={GUIElementsController}
        />
      )}
      {LeaderboardIcon && (
        <LeaderboardIcon openGameplayLeaderboardModal={() => setIsLeaderboardOpen(true)} />
      )}
      {Quests && (
        <GameplayInfoModal
          isVisible={isQuestsOpen}
          handleClose={() => showQuests(false)}
          contentwidth="65%"
        >
          <Quests
            currentTableId={tableId}
            handleAddTable={handleAddTable}
            onAddCashCTAPress={addCash}
          />
        </GameplayInfoModal>
      )}
      {Leaderboard && (
        <GameplayInfoModal
          isVisible={isLeaderboardOpen}
          handleClose={() => setIsLeaderboardOpen(false)}
          contentwidth="65%"
        >
          <ScrollView>
            <Leaderboard handleAddTable={handleAddTable} />
          </ScrollView>
        </GameplayInfoModal>
      )}
    </>
  );
}
