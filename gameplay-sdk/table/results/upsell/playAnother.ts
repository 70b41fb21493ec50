import { ConfigController } from '../../../foundation/config/ConfigController';
import { NAVIGATION_ROUTES } from '../../../foundation/constants/host';
import { TARQUEL_ERROR_CODES } from '../../../foundation/constants/serverCodes';
import { sdkNavigation } from '../../../foundation/navigation';
import { readRefusal } from '../../../foundation/refusal';
import { joinAnotherGame } from '../../joining/joinAnotherGame';
import { explainRefusal } from '../../modals/notices/explainRefusal';

/** Takes the player from the results of a game to a table of another. */
export const playAnother = (variantId: number) =>
  joinAnotherGame(variantId, (isSuccess, refusal) => {
    if (isSuccess) return;
    const isCashApp = !!ConfigController.isCashApp();
    explainRefusal(refusal, isCashApp);
    // The practice app has its answer to an empty purse in the lobby.
    const isPurseEmpty =
      Number(readRefusal(refusal).code) === TARQUEL_ERROR_CODES.insufficientBalance;
    if (!isCashApp && isPurseEmpty) sdkNavigation.navigate(NAVIGATION_ROUTES.LOBBY);
  });
