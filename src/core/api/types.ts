import type { ApiFailure, ApiResponse, HttpRequest } from '@/foundation/http/types';
import type { AddressOf, RequestName, UrlIn } from './replies';

export type { ApiError, ApiFailure, ApiResponse } from '@/foundation/http/types';

export type ApiResult<Data = unknown> = ApiResponse<Data> | ApiFailure;

export type ExtraParams = { withCatch?: boolean } & Record<string, unknown>;

export interface ApiAction<Name extends RequestName = RequestName, Address = AddressOf<Name>>
  extends HttpRequest {
  /** Base name of the three actions that tell the store about this request. */
  action: Name;
  url: UrlIn<Address>;
  /** Handed to all three actions; `withCatch` makes the promise reject on failure. */
  extraParams?: ExtraParams;
}
