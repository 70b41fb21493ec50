/*
 * Gives components one function that switches the lobby tab and tells analytics about it. A choice
 * of the referral tab is first logged to AppsFlyer; then the tab is dispatched and CleverTap
 * receives its name. The function doesn't check whether the tab is already open, so its callers do
 * that before they call it.
 */
import { useCallback } from 'react';
import { setCurrentLobbyTab } from '@/components/useOpenLobbyTab';
import { AppFlavor } from '@/constants/appIdentity';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { AF_EVENT_PARAMETERS, AF_EVENTS, analyticManager, tellCleverTap } from '@/core/analytics';
import { NAVIGATION_SCREENS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { buildConfig } from '@/platform/build';
import { useAppDispatch } from '@/store';
import { getAppConfigFromStore } from '@/store/selectors';
import { tabNames } from './tabTable';

const { referral } = LOBBY_TAB_INDEXES;

/**
 * In the cash app with the reward switched on, the referral tab is reported as 'Referral New
 * Icon'; without the reward it has its usual name from `tabNames`. The config is read from the
 * store at the time of the press, which keeps it out of the callback's dependencies.
 */
function nameOf(tab: number): string | undefined {
  const hasReward = getAppConfigFromStore().referralRewardOnReferralIcon?.showReferralReward;
  const isRewarded = tab === referral && buildConfig.FLAVOR === AppFlavor.cash && hasReward;
  return isRewarded ? 'Referral New Icon' : tabNames[tab];
}

/** Opens a tab that the player has chosen, and reports the choice. */
export function useTabChange(): (tab: number) => void {
  const dispatch = useAppDispatch();
  return useCallback(
    (tab) => {
      if (tab === referral) {
        // A failure in this logging is caught so that it can't keep the tab from opening.
        try {
          analyticManager.AppsFlyerEvents.logEvent(AF_EVENTS.userClickReferralTab, {
            [AF_EVENT_PARAMETERS.afSuccess]: true,
          });
        } catch (error) {
          Logger.write(error);
        }
      }
      // Dispatched ahead of the CleverTap report, so the switch doesn't wait for it.
      void dispatch(setCurrentLobbyTab(tab));
      tellCleverTap(NAVIGATION_SCREENS[ROUTES.Lobby], {
        toScreen: nameOf(tab),
      });
    },
    [dispatch],
  );
}
