import { ConfigController } from '../../../foundation/config/ConfigController';
import { NAVIGATION_ROUTES } from '../../../foundation/constants/host';
import { sdkNavigation } from '../../../foundation/navigation';
import { joinGame } from '../../../host/joinGames';
import { explainRefusal, reasonOf } from '../../modals/notices/explainRefusal';
import { showLoader } from '../../modals/notices/notices';
import { refreshJoinedGames } from '../../refresh';

let isJoining = false;

/** Takes the player from the results of a game to a table of another. */
export async function playAnother(variantId: number) {
  if (isJoining) return;
  isJoining = true;
  showLoader(true);
  await joinGame((isSuccess, refusal) => {
    isJoining = false;
    showLoader(false);
    // The engine has brought the new table on screen.
    if (isSuccess) return void refreshJoinedGames();
    const isCashApp = !!ConfigController.isCashApp();
    explainRefusal(refusal, isCashApp);
    // The practice app has its answer to an empty purse in the lobby.
    if (!isCashApp && !reasonOf(refusal)) sdkNavigation.navigate(NAVIGATION_ROUTES.LOBBY);
  }, variantId);
}
