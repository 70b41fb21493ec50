import { type Refusal, readRefusal } from '@gameplay-sdk';
import { useEffect, useEffectEvent } from 'react';
import type { ELK_LOG_TYPES } from '@/constants/reports';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { AF_EVENT_PARAMETERS, AF_EVENTS, analyticManager, tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter, type EVENT_EMIT_LOCATION } from '@/core/appEventEmitter';
import { Logger } from '@/core/logger';
import { firebaseService } from '@/core/services/firebaseService';
import { gressoClient, type gressoFeatures } from '@/core/services/gressoClient';
import { getFreeVariants } from '@/rewards/rewardsApi';
import { useAppDispatch } from '@/store';
import { getJoinGameProperties } from '@/store/selectors';
import { noop } from '@/utils/callbacks';
import { asksForName } from './joining/asksForName';
import { explainRefusal, reasonOf } from './joining/explainRefusal';
import { askAhead, handleJoinGame, type Wish } from './joining/joinGame';
import { beginJoinUnderLoader } from './joining/joinUnderLoader';
import type { Join } from './joining/runningJoin';

const { AppsFlyerEvents } = analyticManager;
const { StartGame } = ANALYTIC_EVENTS.CleverTap;

/** A part of the app from which players go to a table. */
export interface JoinPlace {
  /** Marks a join that waits until the player has a name: each place takes up only its own. */
  source: keyof typeof EVENT_EMIT_LOCATION.joinGame;
  screenName: string;
  /** What the report of a success calls the place. */
  reportedAs: string;
  /** Called when the server has said whether there is a seat. */
  onAnswer?: () => void;
  /** How failures are found in the log and counted. */
  failures: {
    from: string;
    logType: keyof typeof ELK_LOG_TYPES;
    counter: keyof typeof gressoFeatures;
  };
}

type Seat = Pick<Wish, 'variantId' | 'isFree' | 'ahead'>;

function reportRefusal({ from, logType, counter }: JoinPlace['failures'], refusal: Refusal): void {
  const text = `Join Game Error from ${from}: `;
  const reason = { isSuccess: false, data: reasonOf(refusal) };
  tellCleverTap(StartGame, { response: 'failed' });
  Logger.writeToELK(logType, text, reason);
  firebaseService.crashlyticsLog(text + JSON.stringify(reason));
  gressoClient.joinGameFailed(counter);
}

/** Takes the player to a table, one at a time; what stands in the way is told. */
export function useTableJoin({ source, screenName, reportedAs, onAnswer, failures }: JoinPlace) {
  const dispatch = useAppDispatch();

  const begin = () => beginJoinUnderLoader('Loader.Message.PreparingGame');

  const takeSeat = (seat: Seat, join: Join) =>
    handleJoinGame({ ...seat, screenName, askForSeat: join.askForSeat }, (isSuccess, data) => {
      if (!join.isWanted()) return;
      join.end();
      onAnswer?.();
      if (!isSuccess) {
        const refusal = readRefusal(data);
        explainRefusal(refusal);
        reportRefusal(failures, refusal);
        // The list shows what the game costs now: it may be claimed already, or free no more.
        if (seat.isFree) dispatch(getFreeVariants()).catch(noop);
        return;
      }
      AppsFlyerEvents.logEvent(AF_EVENTS.userPlayVariant, {
        [AF_EVENT_PARAMETERS.afSuccess]: true,
      });
      tellCleverTap(StartGame, { response: 'success', source: reportedAs });
      void dispatch(setIsInGameplay(true));
    });

  // The player has chosen the name that the join had to wait for.
  const goOn = useEffectEvent((wish: { source: string; variantId: number; isFree?: boolean }) => {
    const join = wish.source === source ? begin() : undefined;
    if (join) void takeSeat({ variantId: wish.variantId, isFree: wish.isFree }, join);
  });
  useEffect(() => appEventEmitter.on('joinGame', (wish) => goOn(wish)), []);

  return async (variantId: number, mayPlay?: () => Promise<boolean>) => {
    const join = begin();
    if (!join) return;
    // As the player saw it, whatever the next seconds bring.
    const game = getJoinGameProperties(variantId);
    const seat = { variantId, isFree: game?.isFreeVariant };
    const permission = mayPlay?.();
    const ahead = game ? askAhead(game) : undefined;
    const isAllowed = (await permission) ?? true;
    if (!join.isWanted()) return;
    if (!isAllowed || asksForName({ eventName: 'joinGame', data: { source, ...seat } })) {
      join.end();
    } else {
      void takeSeat({ ...seat, ahead }, join);
    }
  };
}
