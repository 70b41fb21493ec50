import { shallowEqual } from 'react-redux';
import { keepEqual } from '@/foundation/keepEqual';
import { API_STATE } from '../foundation/constants/actionTypes';
import type { ApiFailure } from '../foundation/http/types';
import type { ApiData, Payloads } from './payloads';

export interface StoreAction {
  type: string;
  payload?: unknown;
  errors?: unknown;
  extraParams?: unknown;
}

/** What a request's caller hands on to the slices. */
export interface ExtraParams {
  withCatch?: boolean;
  tableId?: number;
  tournamentId?: number;
  lang?: string;
  [name: string]: unknown;
}

type Fold<State> = (state: State, action: StoreAction) => State;
type Folds<State> = Record<string, Fold<State>>;

/**
 * A part of the store as a list of what it makes of each action. An action that isn't listed, or
 * changes nothing, leaves the very same state.
 */
export function createSlice<State>(initialState: State, folds: readonly Folds<State>[]) {
  const foldOf = new Map(folds.flatMap((fold) => Object.entries(fold)));
  return (state: State = initialState, action: StoreAction): State => {
    const next = foldOf.get(action.type)?.(state, action) ?? state;
    return shallowEqual(next, state) ? state : next;
  };
}

export const on = <State, Type extends keyof Payloads>(
  type: Type,
  fold: (state: State, payload: Payloads[Type]) => State,
): Folds<State> => ({ [type]: (state, { payload }) => fold(state, payload as Payloads[Type]) });

/** The three steps of a REST request. A step that isn't given changes nothing. */
export const onRequest = <State, Name extends keyof ApiData>(
  name: Name,
  steps: {
    inProgress?: (state: State, extraParams: ExtraParams) => State;
    succeeded?: (state: State, data: ApiData[Name], extraParams: ExtraParams) => State;
    failed?: (state: State, errors: ApiFailure, extraParams: ExtraParams) => State;
  },
): Folds<State> => {
  const { inProgress, succeeded, failed } = steps;
  const extras = ({ extraParams }: StoreAction) => (extraParams ?? {}) as ExtraParams;
  return {
    ...(inProgress && {
      [name + API_STATE.inProgress]: (state, action) => inProgress(state, extras(action)),
    }),
    ...(succeeded && {
      [name + API_STATE.succeeded]: (state, action) =>
        succeeded(state, (action.payload ?? {}) as ApiData[Name], extras(action)),
    }),
    ...(failed && {
      [name + API_STATE.failed]: (state, action) =>
        failed(state, action.errors as ApiFailure, extras(action)),
    }),
  };
};

/**
 * A request whose progress stands in two fields of the state: a flag and its errors. A new attempt
 * clears the errors; a failure keeps the data of an earlier success. Lists are asked for again and
 * again: who shows them rests while nothing in them changes.
 */
export const onTrackedRequest = <State, Name extends keyof ApiData>(
  name: Name,
  { loading, errors }: { loading: keyof State; errors: keyof State },
  succeeded: (state: State, data: ApiData[Name], extraParams: ExtraParams) => Partial<State>,
): Folds<State> =>
  onRequest<State, Name>(name, {
    inProgress: (state) => ({ ...state, [loading]: true, [errors]: null }),
    succeeded: (state, data, extraParams) =>
      keepEqual(state, { ...state, [loading]: false, ...succeeded(state, data, extraParams) }),
    failed: (state, failure) => ({ ...state, [loading]: false, [errors]: failure }),
  });

/** Lets a part of the state be folded on its own. */
export const within = <State, Part extends keyof State>(
  part: Part,
  folds: Folds<State[Part]>,
): Folds<State> =>
  Object.fromEntries(
    Object.entries(folds).map(([type, fold]) => [
      type,
      (state, action) => ({ ...state, [part]: fold(state[part], action) }),
    ]),
  );
