import { getUserAnalyticsData, getUserSummary } from '@/core/api/userApi';
import { refreshBanners } from '@/lobby/refreshBanners';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import { carryOut, type Wish } from '@/utils/carryOut';

/** Fetches what shows a reward anywhere in the app. */
export function refreshBalances(): void {
  void store.dispatch(getUserSummary());
  store.dispatch(getUserAnalyticsData()).catch(noop);
  void refreshBanners();
}

/** Claims a reward, of whatever kind. Whether it is paid; if not, the player has been told. */
export async function claimReward(claim: Wish): Promise<boolean> {
  const isPaid = await carryOut(claim);
  if (isPaid) refreshBalances();
  return isPaid;
}
