import { followRequest } from '@/foundation/http/followRequest';
import type { HttpRequest } from '@/foundation/http/types';
import { withoutNulls } from '@/foundation/withoutNulls';
import { appEventEmitter } from '../appEventEmitter';
import { httpRequest } from '../http/httpRequest';
import { UserInfo } from '../identity/UserInfo';
import { Logger } from '../logger';
import type { ActionType, AppAction, StorePayloads } from '../storeHolder';
import { firstError, isSignedOut } from './firstError';
import type { AddressOf, Replies, RequestName, UrlIn } from './replies';
import type { ApiAction, ApiFailure, ApiResponse, ApiResult } from './types';

type Dispatch = (action: AppAction) => unknown;
export type Thunk<Result> = (dispatch: Dispatch) => Result;

/**
 * Action base names whose requests and replies go to the remote log. An action whose reply
 * carries a session or access token must never stand here.
 */
export const API_LOGGER_MAP: Readonly<Record<string, boolean>> = {};

const isLogged = (action: string): boolean =>
  Object.hasOwn(API_LOGGER_MAP, action) && API_LOGGER_MAP[action] === true;

/** For callers who handle a failure themselves: the promise rejects with it. */
export const withCatch = { withCatch: true } as const;

/**
 * Sends a request and tells the store how it goes. The promise resolves with the reply; a failure
 * rejects it under `extraParams.withCatch` and otherwise resolves it, for `firstError` to read.
 */
export function apiCreator<
  Name extends RequestName,
  Address extends AddressOf<Name> = AddressOf<Name>,
>(
  request: ApiAction<Name, Address> & { extraParams: { withCatch: true } },
): Thunk<Promise<ApiResponse<Replies[Name][Address]>>>;
export function apiCreator<
  Name extends RequestName,
  Address extends AddressOf<Name> = AddressOf<Name>,
>(request: ApiAction<Name, Address>): Thunk<Promise<ApiResult<Replies[Name][Address]>>>;
export function apiCreator<Data>(request: ApiAction): Thunk<Promise<ApiResult<Data>>> {
  const { action, extraParams } = request;
  const log = (text: string, details: unknown) => {
    if (isLogged(action)) Logger.write(text, action, details);
  };
  return async (dispatch) => {
    const asker = UserInfo.getInstance().getUserId();
    try {
      const reply = await followRequest(request, { send: httpRequest<Data>, dispatch, log });
      // The slices get it as it came: in some of them a null has a meaning.
      return { ...reply, data: withoutNulls(reply.data) };
    } catch (caught) {
      const failure = caught as ApiFailure;
      // A late answer to what was asked before a login says nothing of the session that it brought.
      if (isSignedOut(failure) && asker === UserInfo.getInstance().getUserId()) {
        appEventEmitter.emit('sessionEnded', firstError(failure)?.message ?? '');
      }
      if (extraParams?.withCatch) throw failure;
      return failure;
    }
  };
}

/** Reads a record of the API. */
export const read = <Name extends RequestName>(
  action: Name,
  url: UrlIn<AddressOf<Name>>,
  params?: Record<string, unknown>,
) => apiCreator({ action, url, params, retry: true, extraParams: withCatch });

/** Has something changed. */
export const post = <Name extends RequestName, Address extends AddressOf<Name> = AddressOf<Name>>(
  action: Name,
  url: UrlIn<Address>,
  body?: object,
  manners?: Pick<HttpRequest, 'headers' | 'isQuiet'>,
) =>
  apiCreator<Name, Address>({
    action,
    url,
    method: 'POST',
    body,
    ...manners,
    extraParams: withCatch,
  });

/** Dispatches the action as it is and resolves with its payload. */
export const promiseCreator =
  <Type extends ActionType>(action: {
    type: Type;
    payload: StorePayloads[Type];
  }): Thunk<Promise<StorePayloads[Type]>> =>
  async (dispatch) => {
    dispatch(action as AppAction);
    return action.payload;
  };

/** Makes the function that dispatches this action with what it is given. */
export const setterOf =
  <Type extends ActionType>(type: Type) =>
  (payload: StorePayloads[Type]) =>
    promiseCreator({ type, payload });

type BareAction = {
  [Type in ActionType]: StorePayloads[Type] extends undefined ? Type : never;
}[ActionType];

/** Makes the function that dispatches an action without content. */
export const tellerOf = (type: BareAction) => () => promiseCreator({ type, payload: undefined });
