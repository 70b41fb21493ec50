import { joinGame } from '../../foundation/host/joinGames';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { hideAddTableModal } from '../../table/header/addTable';
import { refreshJoinedGames } from '../../table/modals/leaving/nextTable';
import { showLoader } from '../../table/modals/notices/notices';
import { explain } from '../../table/results/upsell/playAnother';
import type { Stake } from './stakesOf';

/** Seats the player at a further table, which comes on screen. */
export function joinBesideTable({ variantId, isPractice }: Stake) {
  hideAddTableModal();
  // It covers the table, so nothing is joined twice.
  showLoader(true, sdkLocale.get('GameRoomLobbyScreen.Text.JoiningTable'));
  void joinGame((isSuccess, refusal) => {
    showLoader(false);
    if (isSuccess) void refreshJoinedGames();
    else explain(refusal, !isPractice);
  }, variantId);
}
