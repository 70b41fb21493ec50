import type { ApiError, ApiResponse, ApiResult } from './types';

export { NETWORK_ERROR_MESSAGE as REQUEST_TIMEOUT_ERROR_MESSAGE } from '@/foundation/http/sendRequest';

/** The server's code for whoever has no live session. */
export const SIGNED_OUT_CODE = '401';

/** Tells an answer of the server from a refusal and from a request that failed on the way. */
export function isSuccess<Data>(result: ApiResult<Data>): result is ApiResponse<Data> {
  return !Array.isArray(result) && !(result instanceof Error);
}

const text = (value: unknown): string => (value === undefined || value === null ? '' : `${value}`);

/**
 * The first error of what a request resolved or rejected with, in one form whatever went wrong;
 * undefined when the request succeeded.
 */
export function firstError(result: unknown): ApiError | undefined {
  if (result instanceof Error) return { code: '', message: result.message };
  if (!Array.isArray(result)) return undefined;
  const { code, message, data } = (result[0] ?? {}) as Partial<ApiError>;
  return { code: text(code), message: text(message), data };
}

/** Why the server refused, in its own words; empty when it gave no reason, or no answer at all. */
export const refusalReason = (result: unknown): string =>
  (Array.isArray(result) && firstError(result)?.message) || '';

/** Whether the server no longer knows who is asking. */
export const isSignedOut = (result: unknown): boolean =>
  firstError(result)?.code === SIGNED_OUT_CODE;
