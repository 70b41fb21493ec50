/*
 * Draws the tab at the table's edge that opens the history, and the modal that holds it. Whether
 * the modal is open is kept per table in the UI store, not in the component, so pressing the tab
 * sets a flag and the modal follows it. Closing clears the same flag.
 */
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { GamePlayImages } from '../../foundation/assets';
import { InfoModalTypeConstants } from '../../foundation/constants/display';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { useCurrentTableId, useCurrentUiTable } from '../../store/hooks';
import { setUIGamePlayProperty } from '../../store/uiGamePlayActions';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { EdgeTab } from '../components/EdgeTab';
import { GameplayInfoModal } from '../components/GameplayInfoModal';
import { TableHistory } from './TableHistory';

/**
 * Opening and closing both go through here, so they write the same property of the table they are
 * given.
 */
const show = (tableId: number, isVisible: boolean) =>
  setUIGamePlayProperty(tableId, 'isTableHistoryVisible', isVisible);

/** Opens the deals that have been played. */
export function TableHistoryIcon() {
  const tableId = useCurrentTableId();
  const isOpen = useCurrentUiTable((table) => table.isTableHistoryVisible);
  // Both analytics events belong to opening; closing the modal records nothing here.
  const open = () => {
    recordEvent(sdkAnalyticsEvents.GameplayOpenGameHistory, {
      type: InfoModalTypeConstants.TABLE_HISTORY,
    });
    recordMixpanelEvent('GameHistoryClicked');
    show(tableId, true);
  };
  return (
    <>
      <EdgeTab
        side="right"
        icon={GamePlayImages.GameHistoryIcon}
        title={GamePlayMessages.gameHistory}
        onPress={open}
      />
      <GameplayInfoModal
        name={GamePlayMessages.gameHistory}
        isVisible={isOpen}
        handleClose={() => show(tableId, false)}
        contentwidth="90%"
      >
        <TableHistory />
      </GameplayInfoModal>
    </>
  );
}
