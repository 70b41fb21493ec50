/** A signed word on who owns the phone, for the server to check. */
export interface CallerIdentity {
  success: boolean;
  errorCode?: number;
  payload?: string;
  signature?: string;
  signatureAlgorithm?: string;
}
