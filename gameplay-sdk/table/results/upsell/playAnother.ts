import { ConfigController } from '../../../foundation/config/ConfigController';
import { NAVIGATION_ROUTES } from '../../../foundation/constants/host';
import { sdkNavigation } from '../../../foundation/navigation';
import { joinAnotherGame } from '../../joining/joinAnotherGame';
import { explainRefusal, reasonOf } from '../../modals/notices/explainRefusal';

/** Takes the player from the results of a game to a table of another. */
export const playAnother = (variantId: number) =>
  joinAnotherGame(variantId, (isSuccess, refusal) => {
    if (isSuccess) return;
    const isCashApp = !!ConfigController.isCashApp();
    explainRefusal(refusal, isCashApp);
    // The practice app has its answer to an empty purse in the lobby.
    if (!isCashApp && !reasonOf(refusal)) sdkNavigation.navigate(NAVIGATION_ROUTES.LOBBY);
  });
