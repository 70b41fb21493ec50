import { getUserAnalyticsData, getUserSummary } from '@/core/api/userApi';
import { refreshBanners } from '@/lobby/refreshBanners';
import { within } from '@/platform/within';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import { carryOut, type Wish } from '@/utils/carryOut';

const BALANCE_TAKES_MS = 5000;

/** Fetches what shows a reward anywhere in the app. Resolves when the balance is there, or takes too long. */
export async function refreshBalances(): Promise<void> {
  store.dispatch(getUserAnalyticsData()).catch(noop);
  void refreshBanners();
  await within(BALANCE_TAKES_MS, store.dispatch(getUserSummary()), undefined);
}

/** Claims a reward, of whatever kind. Whether it is paid; if not, the player has been told. */
export async function claimReward(claim: Wish): Promise<boolean> {
  const isPaid = await carryOut(claim);
  if (isPaid) await refreshBalances();
  return isPaid;
}
