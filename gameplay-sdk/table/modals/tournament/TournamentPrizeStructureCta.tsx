/*
 * Shows a tab on the left edge of a running tournament table, and the sheet with the prizes that
 * it opens. Whether the sheet is open is kept in the table's UI record in the store: the tab sets
 * the flag, closing clears it, and the modal follows it. Opening is also recorded for analytics,
 * closing is not.
 */
import { VARIANT_TYPE } from '../../../engine/protocol/enums';
import { sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { GamePlayImages } from '../../../foundation/assets';
import { InfoModalTypeConstants } from '../../../foundation/constants/display';
import { GamePlayMessages } from '../../../foundation/locale/GamePlayMessages';
import { useCurrentTable, useCurrentTableId, useCurrentUiTable } from '../../../store/hooks';
import { setUIGamePlayProperty } from '../../../store/uiGamePlayActions';
import { EdgeTab } from '../../components/EdgeTab';
import { GameplayInfoModal } from '../../components/GameplayInfoModal';
import { hasReached } from '../../stages';
import { TournamentPrizeStructure } from './TournamentPrizeStructure';

/** Opens the prizes of a tournament while it is played. */
export function TournamentPrizeStructureCta() {
  const tableId = useCurrentTableId();
  const isOpen = useCurrentUiTable((table) => table.isPrizeStructureVisible);
  const isOffered = useCurrentTable(
    (table) => table.common.variantType === VARIANT_TYPE.Tournament && hasReached(table, 'running'),
  );
  // This has to stay below the hooks, since React needs the same hooks to run at every render. It
  // takes the modal away with the tab, but leaves the flag as it was.
  if (!isOffered) return null;
  const show = (isVisible: boolean) =>
    setUIGamePlayProperty(tableId, 'isPrizeStructureVisible', isVisible);
  const open = () => {
    show(true);
    // The event is the one named for the game history, so `type` is what marks this opening as the
    // prizes'.
    recordEvent(sdkAnalyticsEvents.GameplayOpenGameHistory, {
      type: InfoModalTypeConstants.TOURNAMENT_PRIZE,
    });
  };
  return (
    <>
      <EdgeTab
        side="left"
        icon={GamePlayImages.TournamentPrizeIcon}
        title={GamePlayMessages.tournamentPrizes}
        onPress={open}
      />
      <GameplayInfoModal isVisible={isOpen} handleClose={() => show(false)} contentwidth="70%">
        <TournamentPrizeStructure />
      </GameplayInfoModal>
    </>
  );
}
