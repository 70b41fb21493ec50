import type { ApiFailure, ApiResponse, HttpRequest } from '@/foundation/http/types';

export type { ApiError, ApiFailure, ApiResponse } from '@/foundation/http/types';

export type ApiResult<Data = unknown> = ApiResponse<Data> | ApiFailure;

export type ExtraParams = { withCatch?: boolean } & Record<string, unknown>;

export interface ApiAction extends HttpRequest {
  /** Base name of the three actions that tell the store about this request. */
  action: string;
  /** Handed to all three actions; `withCatch` makes the promise reject on failure. */
  extraParams?: ExtraParams;
}
