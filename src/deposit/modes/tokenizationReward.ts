/*
 * Claims the reward for a secured card and returns what the success screen is to show. Each call
 * reports one of three flows to analytics: B when the card was not secured, A when the claim was
 * answered, C when it failed. A failure never reaches the caller as an error; if no answer came at
 * all, the claim goes on in the background while the screen is already served.
 */
import { MILLISEC_IN_A_MIN } from '@/constants/timing';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import type { ApiFailure } from '@/core/api/types';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { quietly } from '@/foundation/http/followRequest';
import { refreshBalances } from '@/rewards/claimReward';
import { claimTokenizationReward } from '@/rewards/rewardsApi';
import { store } from '@/store';
import { sleep } from '@/utils/callbacks';
import type { GatewayEvent } from '../depositRecords';

type Flow = 'tokenizationFlowA' | 'tokenizationFlowB' | 'tokenizationFlowC';

/** Claims the reward for a card that has been secured; the success screen tells what came of it. */
export async function handleTokenizationReward({ isTokenised }: GatewayEvent): Promise<object> {
  const report = (tokenizationFlow: Flow, bonusAmount = 0) => {
    // The bonus counts as allocated only if its amount is not 0, so flows B and C, which pass
    // none, report it as not allocated.
    const outcome = {
      cardTokenizationStatus: isTokenised,
      tokenizationBonusAllocated: bonusAmount !== 0,
      tokenizationFlow,
    };
    const { CleverTap, MixPanel } = ANALYTIC_EVENTS;
    const userId = UserInfo.getInstance().getUserId();
    tellCleverTap(CleverTap.TKNPreAddCashSuccess, {
      userId,
      ...outcome,
    });
    tellMixPanel(MixPanel.TKNPreAddCashSuccess, outcome);
  };
  if (!isTokenised) {
    report('tokenizationFlowB');
    return { isTokenizationFlow: true };
  }
  try {
    const { data } = await store.dispatch(claimTokenizationReward());
    // A reply without a result counts as a bonus of 0 and is still flow A.
    const { bonusAmount = 0, userBonusList = [] } = data?.result ?? {};
    report('tokenizationFlowA', bonusAmount);
    return {
      isTokenizationFlow: true,
      isTokenised,
      tokenizationBonusAmount: bonusAmount,
      tokenizationUserBonus: userBonusList[0] ?? {},
    };
  } catch (error) {
    Logger.write('Error on handleTokenizationReward', error);
    report('tokenizationFlowC');
    // The server refuses with a list of errors, whereas a lost connection rejects with an `Error`.
    // Any list is taken to mean that the reward was given before.
    const rewardAlreadyAllocated = Array.isArray(error);
    if (!rewardAlreadyAllocated) void claimLater();
    return { isTokenizationFlow: true, isTokenised, rewardAlreadyAllocated };
  }
}

/** The line is lost. Nobody else claims the reward, and it is paid once however often it is claimed. */
async function claimLater(): Promise<void> {
  // The waits add up: tries come 1, 3, 8, 18 and 38 minutes after the first failure, and then end.
  for (const minutes of [1, 2, 5, 10, 20]) {
    await sleep(minutes * MILLISEC_IN_A_MIN);
    const reply = await quietly(() =>
      store.dispatch(claimTokenizationReward()).catch((failure: ApiFailure) => failure),
    );
    // A refusal is an answer as well, so it too ends the tries and refreshes the balances.
    if (!(reply instanceof Error)) return refreshBalances();
  }
}
