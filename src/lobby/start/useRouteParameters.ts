/*
 * Turns the parameters of the lobby's route into dispatched actions, in two effects with different
 * triggers. The first passes the parameters to `actionsFor` together with the features that are
 * open, and runs again when one of those features opens or closes. The second depends on the
 * parameters alone and handles the surprise popup and the quest to scroll to.
 */
import { useEffect } from 'react';
import { useScreenParameters } from '@/components/useScreenParameters';
import type { ROUTES } from '@/constants/routes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useIsPrivateTableEnabled } from '@/sdk-host/featureGates';
import { useAppDispatch, useAppSelector } from '@/store';
import { setLobbySurprisePopupVisibility, setQuestIdToScrollTo } from '../lobbyActions';
import { actionsFor } from './routeParameters';

/** Shows what a link or another screen has asked the lobby for. */
export function useRouteParameters(): void {
  const dispatch = useAppDispatch();
  const parameters = useScreenParameters<typeof ROUTES.Lobby>();
  // The double negation makes a missing flag equal to false, so a config that arrives with the tab
  // switched off doesn't set off the first effect again.
  const hasLeaderboard = useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.isLeaderboardTabEnabled,
  );
  const [hasPrivateTables] = useIsPrivateTableEnabled();
  useEffect(() => {
    const open = { privateTables: hasPrivateTables, leaderboard: hasLeaderboard };
    for (const action of actionsFor(parameters, open)) void dispatch(action);
    const { dlSource } = parameters;
    if (dlSource) {
      tellCleverTap(ANALYTIC_EVENTS.CleverTap.AppLaunchViaDeeplink, {
        source: dlSource,
      });
    }
  }, [parameters, hasLeaderboard, hasPrivateTables, dispatch]);

  // Once for each link: a feature that opens later must not bring a surprise back.
  useEffect(() => {
    if (parameters.variableReward && parameters.showPopup) {
      void dispatch(setLobbySurprisePopupVisibility(true));
    }
    // '17' gives 17, while a missing or non-numeric id gives NaN and an empty one 0. Both are
    // falsy, so nothing is dispatched, and 0 can't serve as a quest id.
    const questId = Number(parameters.questId);
    if (questId) void dispatch(setQuestIdToScrollTo(questId));
  }, [parameters, dispatch]);
}
