/** The service's answer. The three texts prove to a server whose number this is. */
export interface CallerIdentity {
  success: boolean;
  errorCode?: number;
  payload: string;
  signature: string;
  signatureAlgorithm: string;
}

export interface CallerIdentityService {
  /** Asks the player, in the given language, to share the number that the service knows. */
  requestTrueProfile(language: string): Promise<CallerIdentity>;
}
