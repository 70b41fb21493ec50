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

/** The server's refusals as a list, or the error of a request that got no usable answer. */
export type ApiFailure = ApiError[] | Error;

export interface HttpRequest {
  /** The API host unless named. */
  baseURL?: string;
  url: string;
  method?: 'get' | 'post' | 'put' | 'delete';
  headers?: Record<string, string>;
  params?: Record<string, unknown>;
  body?: object;
  /** Milliseconds for one attempt; a retrying request gets twice as long in all. */
  timeout?: number;
  withCredentials?: boolean;
  responseType?: 'json' | 'text';
  /** Sends a failed GET again. Nothing else is repeated: a second join could take a second seat. */
  retry?: boolean;
  /** What the request is for; a part of its id. */
  action?: string;
}
