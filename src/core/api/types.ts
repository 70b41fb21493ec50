export interface ApiError {
  code: string;
  message: string;
  data?: unknown;
}

export interface ApiResponse<Data = unknown> {
  /** Absent in static files, which carry no envelope. */
  status?: { success: boolean; errors: ApiError[] };
  data: Data;
}

/** The server's refusals as a list, or the error of a request that never got an answer. */
export type ApiFailure = ApiError[] | Error;

export type ApiResult<Data = unknown> = ApiResponse<Data> | ApiFailure;

export interface HttpRequest {
  baseURL?: string;
  url: string;
  method?: 'get' | 'GET' | 'post' | 'POST' | 'put' | 'PUT' | 'delete' | 'DELETE';
  headers?: Record<string, string>;
  params?: Record<string, unknown>;
  body?: object;
  /** Milliseconds for the whole call; a retrying call gets twice as long. */
  timeout?: number;
  withCredentials?: boolean;
  /** Sends a failed GET again. Nothing else is repeated: a second POST could pay or claim twice. */
  retry?: boolean;
}

export type ExtraParams = { withCatch?: boolean } & Record<string, unknown>;

export interface ApiAction extends HttpRequest {
  /** Base name of the three actions that tell the store about this request. */
  action: string;
  /** Handed to all three actions; `withCatch` makes the promise reject on failure. */
  extraParams?: ExtraParams;
}
