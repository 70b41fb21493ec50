import { MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { getAppConfigFromStore, getUserSummaryFromState } from '@/store/selectors';

/** How analytics events speak of the player: new until the first deposit. */
export function getUserType() {
  const { userSummary } = getUserSummaryFromState();
  const { new: newUser, hvp, nHvp } = MIX_PANEL_ACTION_VALUE_CONSTANTS;
  if (!userSummary?.realChips?.addCashCount) return newUser;
  return getAppConfigFromStore()?.isUserHvp ? hvp : nHvp;
}
