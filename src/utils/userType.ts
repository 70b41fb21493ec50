import { analyticManager } from '@/core/analytics';
import { getAppConfigFromStore, getUserSummaryFromState } from '@/store/selectors';

/** How analytics events speak of the player: new until the first deposit. */
export const getUserType = () =>
  analyticManager.MixPanelEvents.getUserTypeForMixpanel(
    !!getAppConfigFromStore()?.isUserHvp,
    getUserSummaryFromState().userSummary?.realChips?.addCashCount || 0,
  );
