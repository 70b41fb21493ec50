import type { HttpRequest as AnyRequest } from '@/foundation/http/types';

export type { ApiError, ApiFailure, ApiResponse } from '@/foundation/http/types';

export interface HttpRequest extends AnyRequest {
  /** What the request is for; a part of its id. */
  action?: string;
}
