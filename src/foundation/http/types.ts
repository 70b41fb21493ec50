export interface ApiError {
  code: string;
  message: string;
  data?: object | null;
}

export interface ApiResponse<Data = unknown> {
  /** Absent in static files, which carry no envelope. */
  status?: { success: boolean; errors: ApiError[] };
  data: Data;
}

/** The server's refusals as a list, or the error of a request that got no usable answer. */
export type ApiFailure = ApiError[] | Error;

export interface HttpRequest {
  /** The API unless named. */
  baseURL?: string;
  url: string;
  method?: 'get' | 'GET' | 'post' | 'POST' | 'put' | 'PUT' | 'delete' | 'DELETE';
  headers?: Record<string, string>;
  params?: Record<string, unknown>;
  body?: object;
  /** Milliseconds for the whole call; a retrying call gets twice as long. */
  timeout?: number;
  withCredentials?: boolean;
  /** Sends a failed GET again. Nothing else is repeated: a second POST could pay or join twice. */
  retry?: boolean;
  /** Takes a reply that is no JSON, too, as the `data` of the answer. */
  acceptsText?: boolean;
  /** Says nothing of a lost line: whoever sends it finds out first what became of it. */
  isQuiet?: boolean;
}
