import { showToast } from '@/platform/toast';
import { NETWORK_ERROR_MESSAGE } from './sendRequest';
import type { ApiFailure, ApiResponse, HttpRequest } from './types';

/** The three actions of a request bear its name with one of these. */
export const API_STATE = {
  inProgress: '_IN_PROGRESS',
  succeeded: '_SUCCEEDED',
  failed: '_FAILED',
} as const;

/** How a request goes. What its reply holds is known to whoever sends it. */
export interface RequestAction {
  type: `${string}${(typeof API_STATE)[keyof typeof API_STATE]}`;
  payload?: unknown;
  errors?: unknown;
  extraParams?: Record<string, unknown>;
}

const isLostLine = (failure: ApiFailure): boolean =>
  failure instanceof Error && failure.message === NETWORK_ERROR_MESSAGE;

let silences = 0;

/**
 * For what leaves without the player having asked for it, or is asked about again until its outcome is
 * known: they needn't hear that it got no answer. Counts for what is sent at once, not after a wait, so
 * that no other request of the app falls silent with it.
 */
export function quietly<Result>(send: () => Result): Result {
  silences++;
  try {
    return send();
  } finally {
    silences--;
  }
}

interface Follower<Request, Data> {
  send: (request: Request) => Promise<ApiResponse<Data>>;
  dispatch: (action: RequestAction) => unknown;
  log: (text: string, details: unknown) => void;
}

/**
 * Sends a request and tells a store how it goes. The player learns of a lost line, unless the request
 * is quiet. Resolves with the reply, and rejects with the failure.
 */
export async function followRequest<
  Data,
  Request extends HttpRequest & { action: string; extraParams?: Record<string, unknown> },
>(request: Request, { send, dispatch, log }: Follower<Request, Data>): Promise<ApiResponse<Data>> {
  const { action, extraParams = {} } = request;
  const isQuiet = request.isQuiet || silences > 0;
  dispatch({ type: `${action}${API_STATE.inProgress}`, extraParams });
  log('Api request : ', extraParams);
  try {
    const reply = await send(request);
    dispatch({ type: `${action}${API_STATE.succeeded}`, payload: reply.data, extraParams });
    log('Api response success : ', reply.data);
    return reply;
  } catch (caught) {
    const failure = caught as ApiFailure;
    log('Api response error : ', failure);
    if (!isQuiet && isLostLine(failure)) {
      showToast('Unable to reach server, Please check your network connectivity.', 3000);
    }
    dispatch({ type: `${action}${API_STATE.failed}`, errors: failure, extraParams });
    throw failure;
  }
}
