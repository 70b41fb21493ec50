/*
 * Leads a tap on a stake through the checks on the account, the permission to play for cash and
 * the display name, and then into `handleJoinGame`, whose answer arrives in `finish`. One ref
 * marks a join under way for both ways in: the returned function and the event that resumes a join
 * after a name change. `start` and `stop` keep that ref and the loader in step.
 */
import type { Answer } from '@gameplay-sdk';
import { useCallback, useEffect, useRef } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ELK_LOG_TYPES } from '@/constants/appIdentity';
import { ROUTES } from '@/constants/routes';
import { USER_TYPES } from '@/constants/serverCodes';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import {
  checkPermission,
  setDeactivatedUserType20ModalVisibility,
} from '@/core/actions/userActions';
import { AF_EVENT_PARAMETERS, AF_EVENTS, analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS, MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { SUBMIT_LOCATION_ACTIONS } from '@/core/api/apiConstants';
import { showLoading } from '@/core/api/apiCreator';
import { appEventEmitter, EVENT_EMIT_LOCATION } from '@/core/appEventEmitter';
import { Logger } from '@/core/logger';
import { gressoClient, gressoFeatures } from '@/core/services/gressoClient';
import ResourceController from '@/locale';
import { useAppDispatch } from '@/store';
import { getUserSummaryFromState } from '@/store/selectors';
import { isNameMatchingInvalidPattern } from '@/utils/displayNameRules';
import { isCyberFraudUser } from '@/utils/validation';
import { setUpdateDisplayNameModalVisibility } from '../actions/lobbyActions';
import { explainRefusal } from './explainRefusal';
import { handleJoinGame, type JoinRefusal } from './joinGame';

const { AppsFlyerEvents, CleverTapEvents, MixPanelEvents } = analyticManager;
const { StartGame } = ANALYTIC_EVENTS.CleverTap;
const { gameItems: source } = EVENT_EMIT_LOCATION.joinGame;
const { lobby } = MIX_PANEL_ACTION_VALUE_CONSTANTS;

/**
 * Records a refused join in analytics, the log and the metrics client; telling the player is left
 * to `explainRefusal`.
 */
function reportRefusal(data: unknown): void {
  const text = 'Join Game Error from GameItems: ';
  CleverTapEvents.recordEvent(StartGame, { response: 'failed' });
  Logger.writeToELK(ELK_LOG_TYPES.joinGameGameItems, text, { isSuccess: false, data });
  gressoClient.joinGameFailed(gressoFeatures.joinGameFailedGameItems);
}

/** Takes the player from the lobby to a table; what stands in the way is told. */
export function useJoinGame(): (variantId: number, isCash: boolean) => void {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  // A ref and not state, because a second tap may come before the next render and must already see
  // the new value.
  const isJoining = useRef(false);

  // Resolves to false only after it has shown the player why, so the caller just has to clear the
  // loader. Deactivated players are stopped even at practice tables; the permission is asked for
  // cash games alone.
  const mayPlay = async (isCash: boolean): Promise<boolean> => {
    if (getUserSummaryFromState().userSummary.userType === USER_TYPES.deactivated) {
      void dispatch(setDeactivatedUserType20ModalVisibility(true));
      return false;
    }
    if (!isCash) return true;
    const permission = await dispatch(checkPermission(SUBMIT_LOCATION_ACTIONS.playGame));
    if (!isCyberFraudUser(permission)) return true;
    openScreen(ROUTES.CyberFraudOverlay);
    MixPanelEvents.recordEventMixPanel(ANALYTIC_EVENTS.MixPanel.CFScreenShown);
    MixPanelEvents.recordEventMixPanel(ANALYTIC_EVENTS.MixPanel.CFLobbyPlayGame);
    return false;
  };

  // `start`, `stop` and `finish` are memoised because the event subscription below depends on
  // them; new functions on each render would subscribe anew each time.
  const start = useCallback(() => {
    isJoining.current = true;
    void dispatch(showLoading(true, ResourceController.get('Loader.Message.PreparingGame')));
  }, [dispatch]);
  const stop = useCallback(() => {
    isJoining.current = false;
    void dispatch(showLoading(false));
  }, [dispatch]);

  const finish: Answer = useCallback(
    (isSuccess, data) => {
      // Comes before the outcome is looked at, so that a refusal also takes the loader away and
      // lets the player try again.
      stop();
      if (!isSuccess) {
        reportRefusal(data);
        // A refusal may come without data; the empty object lets it be explained all the same.
        explainRefusal((data ?? {}) as JoinRefusal);
        return;
      }
      AppsFlyerEvents.logEvent(AF_EVENTS.userPlayVariant, {
        [AF_EVENT_PARAMETERS.afSuccess]: true,
      });
      CleverTapEvents.recordEvent(StartGame, { response: 'success', source: 'lobbyGames' });
      // Set only after a successful join; `useFreeGamesList` reads this state and asks for the
      // free games again once it is false.
      void dispatch(setIsInGameplay(true));
    },
    [dispatch, stop],
  );

  // The player has chosen the name that the join had to wait for.
  useEffect(
    () =>
      appEventEmitter.on('joinGame', (wish) => {
        // Other screens can send the same event, so only wishes bearing this source are taken up,
        // and none while a join is running.
        if (wish.source !== source || isJoining.current) return;
        start();
        void handleJoinGame(wish.variantId, lobby, finish);
      }),
    [start, finish],
  );

  return async (variantId, isCash) => {
    if (isJoining.current) return;
    // Must precede the first `await`, or a second tap during the permission check would start
    // another join.
    start();
    if (!(await mayPlay(isCash))) {
      stop();
    } else if (isNameMatchingInvalidPattern(getUserSummaryFromState().userSummary.displayName)) {
      // The join pauses here until a name is chosen. Without this the loader would stay up, and
      // the listener above would ignore the resumed wish because `isJoining` would still be true.
      stop();
      // Carries the source and the variant that the listener needs to go on with the same table,
      // for example `{ source, variantId: 12 }`. The checks in `mayPlay` have been passed by then
      // and are not repeated.
      const eventData = { eventName: 'joinGame', data: { source, variantId } } as const;
      void dispatch(setUpdateDisplayNameModalVisibility(true, eventData));
    } else {
      // Not awaited: `finish` ends the join, so the loader stays up until the answer comes.
      void handleJoinGame(variantId, lobby, finish);
    }
  };
}
