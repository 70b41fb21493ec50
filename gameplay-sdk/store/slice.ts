import { keepEqual } from '@/foundation/keepEqual';
import { type RequestFolds, type StoreAction, slicesFor } from '@/foundation/slicesFor';
import { withoutNulls } from '@/foundation/withoutNulls';
import {
  API_STATE,
  GET_JOINED_GAMES,
  GET_JOINED_GAMES_VIA_WS,
  GET_PRACTICE_GAMES,
  GET_REAL_GAMES,
  GET_REAL_GAMES_VIA_WS,
} from '../foundation/constants/actionTypes';
import type { ApiFailure } from '../foundation/http/types';
import type { ApiData, Payloads } from './payloads';

export const { slice, recordSlice, fieldSlice, resetBy } = slicesFor<Payloads>();

/** What a request's caller hands on to the slices. */
export interface ExtraParams {
  withCatch?: boolean;
  tableId?: number;
  tournamentId?: number;
  lang?: string;
  [name: string]: unknown;
}

/** What a step of a request changes. */
type Step<State, News extends unknown[] = []> = (
  ...told: [...News, state: State, extraParams: ExtraParams]
) => NoInfer<Partial<State>>;

const nothing = () => ({});

/** Their lists belong together place by place: a dropped entry would seat players at another stake. */
const stakes: readonly string[] = [GET_REAL_GAMES, GET_PRACTICE_GAMES, GET_REAL_GAMES_VIA_WS];

/** A table's id leads back to a running game, also where nothing else is told of it. */
const runningGames: readonly string[] = [GET_JOINED_GAMES, GET_JOINED_GAMES_VIA_WS];

/** The three steps of a REST request. A step that isn't given changes nothing. */
export const onRequest = <State, Name extends keyof ApiData>(
  name: Name,
  {
    inProgress = nothing,
    succeeded = nothing,
    failed = nothing,
  }: {
    inProgress?: Step<State>;
    succeeded?: Step<State, [data: ApiData[Name]]>;
    failed?: Step<State, [errors: ApiFailure]>;
  },
): RequestFolds<State> => ({
  [name + API_STATE.inProgress]: (_none: never, state: State, { extraParams = {} }: StoreAction) =>
    inProgress(state, extraParams),
  [name + API_STATE.succeeded]: (
    data: ApiData[Name] | null | undefined,
    state: State,
    { extraParams = {} }: StoreAction,
  ) => {
    const reply = runningGames.includes(name)
      ? data
      : withoutNulls(data, { keepsPlaces: stakes.includes(name) });
    return succeeded(reply ?? ({} as ApiData[Name]), state, extraParams);
  },
  [name + API_STATE.failed]: (
    _none: never,
    state: State,
    { errors, extraParams = {} }: StoreAction,
  ) => failed(errors as ApiFailure, state, extraParams),
});

/**
 * A request whose progress stands in two fields of the state: a flag and its errors. A new attempt
 * clears the errors; a failure keeps the data of an earlier success. Lists are asked for again and
 * again: who shows them rests while nothing in them changes.
 */
export const onTrackedRequest = <State, Name extends keyof ApiData>(
  name: Name,
  { loading, errors }: { loading: keyof State; errors: keyof State },
  succeeded: Step<State, [data: ApiData[Name]]>,
): RequestFolds<State> =>
  onRequest<State, Name>(name, {
    inProgress: (state) => ({ ...state, [loading]: true, [errors]: null }),
    succeeded: (data, state, extraParams) =>
      keepEqual(state, { ...state, [loading]: false, ...succeeded(data, state, extraParams) }),
    failed: (failure, state) => ({ ...state, [loading]: false, [errors]: failure }),
  });
