import { followRequest } from '@/foundation/http/followRequest';
import type { StoreAction } from '@/foundation/slicesFor';
import { API_LOGGER_MAP } from '../foundation/constants/network';
import { httpRequest } from '../foundation/http/httpRequest';
import type { ApiFailure, ApiResponse, HttpRequest } from '../foundation/http/types';
import { Logger } from '../foundation/logger';
import type { ApiData, Payloads } from './payloads';
import type { ExtraParams } from './slice';
import { dispatchToStore, GamePlayReduxStore } from './storeHolder';

/** A request that tells the store how it goes. */
export interface ApiAction<Name extends keyof ApiData> extends HttpRequest {
  /** The name of its three actions. */
  action: Name;
  /** Handed to all three; `withCatch` lets `apiCreator` reject on failure. */
  extraParams?: ExtraParams;
}

type Dispatch = (action: StoreAction) => unknown;
/** Work that starts when it is dispatched. */
export type Thunk<Result> = (dispatch: Dispatch) => Promise<Result>;

function run<Name extends keyof ApiData>(
  request: ApiAction<Name>,
  dispatch: Dispatch,
): Promise<ApiResponse<ApiData[Name]>> {
  const { action } = request;
  const log = (text: string, details: unknown) => {
    if (Object.hasOwn(API_LOGGER_MAP, action)) Logger.write(text, action, details);
  };
  return followRequest(request, { send: httpRequest<ApiData[Name]>, dispatch, log });
}

/**
 * For screens: the request leaves when the store runs it. A failure rejects under
 * `extraParams.withCatch`; otherwise it is what the promise resolves with.
 */
export const apiCreator =
  <Name extends keyof ApiData>(
    request: ApiAction<Name>,
  ): Thunk<ApiResponse<ApiData[Name]> | ApiFailure> =>
  async (dispatch) => {
    try {
      return await run(request, dispatch);
    } catch (failure) {
      if (request.extraParams?.withCatch) throw failure;
      return failure as ApiFailure;
    }
  };

/** For everything else: the request leaves at once, and a failure always rejects. */
export const sdkApiCreator = <Name extends keyof ApiData>(
  request: ApiAction<Name>,
): Promise<ApiResponse<ApiData[Name]>> =>
  run(request, (action) => GamePlayReduxStore.getInstance().dispatch(action));

/** A plain action for screens to dispatch. Whichever store runs it, the SDK's own gets the action. */
export const promiseCreator =
  <Type extends keyof Payloads>({
    type,
    payload,
  }: {
    type: Type;
    payload: Payloads[Type];
  }): Thunk<Payloads[Type]> =>
  async () => {
    dispatchToStore(type, payload);
    return payload;
  };
