import type { Answer } from '@gameplay-sdk';
import { useEffect, useEffectEvent, useRef } from 'react';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { AF_EVENT_PARAMETERS, AF_EVENTS, analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { showLoading } from '@/core/api/apiCreator';
import { appEventEmitter, type EVENT_EMIT_LOCATION } from '@/core/appEventEmitter';
import ResourceController from '@/locale';
import { isNameMatchingInvalidPattern } from '@/profile/displayNameRules';
import { setUpdateDisplayNameModalVisibility } from '@/profile/promptActions';
import { useAppDispatch } from '@/store';
import { getUserSummaryFromState } from '@/store/selectors';
import { explainRefusal, type JoinRefusal } from './joining/explainRefusal';
import { handleJoinGame } from './joining/joinGame';

const { AppsFlyerEvents, CleverTapEvents } = analyticManager;
const { StartGame } = ANALYTIC_EVENTS.CleverTap;

/** A part of the app from which players go to a table. */
export interface JoinPlace {
  /** Marks a join that waits until the player has a name: each place takes up only its own. */
  source: keyof typeof EVENT_EMIT_LOCATION.joinGame;
  screenName: string;
  /** What the report of a success calls the place. */
  reportedAs: string;
  reportRefusal: (data: unknown) => void;
}

/** Takes the player to a table, one at a time; what stands in the way is told. */
export function useTableJoin({ source, screenName, reportedAs, reportRefusal }: JoinPlace) {
  const dispatch = useAppDispatch();
  const isJoining = useRef(false);

  const start = () => {
    isJoining.current = true;
    void dispatch(showLoading(true, ResourceController.get('Loader.Message.PreparingGame')));
  };
  const stop = () => {
    isJoining.current = false;
    void dispatch(showLoading(false));
  };
  const finish: Answer = (isSuccess, data) => {
    stop();
    if (!isSuccess) {
      CleverTapEvents.recordEvent(StartGame, { response: 'failed' });
      reportRefusal(data);
      explainRefusal((data ?? {}) as JoinRefusal);
      return;
    }
    AppsFlyerEvents.logEvent(AF_EVENTS.userPlayVariant, { [AF_EVENT_PARAMETERS.afSuccess]: true });
    CleverTapEvents.recordEvent(StartGame, { response: 'success', source: reportedAs });
    void dispatch(setIsInGameplay(true));
  };

  // The player has chosen the name that the join had to wait for.
  const goOn = useEffectEvent((wish: { source: string; variantId: number }) => {
    if (wish.source !== source || isJoining.current) return;
    start();
    void handleJoinGame(wish.variantId, screenName, finish);
  });
  useEffect(() => appEventEmitter.on('joinGame', (wish) => goOn(wish)), []);

  return async (variantId: number, mayPlay?: () => Promise<boolean>) => {
    if (isJoining.current) return;
    start();
    if (mayPlay && !(await mayPlay())) {
      stop();
    } else if (isNameMatchingInvalidPattern(getUserSummaryFromState().userSummary.displayName)) {
      stop();
      const eventData = { eventName: 'joinGame', data: { source, variantId } } as const;
      void dispatch(setUpdateDisplayNameModalVisibility(true, eventData));
    } else {
      void handleJoinGame(variantId, screenName, finish);
    }
  };
}
