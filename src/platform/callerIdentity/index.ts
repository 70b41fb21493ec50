import { nativeModule } from '../nativeEvents';
import type { CallerIdentity } from './types';

export type { CallerIdentity } from './types';

interface CallerIdentityModule {
  requestTrueProfile(language: string): Promise<CallerIdentity>;
}

/** Offers the player to sign in as the owner of the phone; fails where the service is missing. */
export async function requestCallerIdentity(language: string): Promise<CallerIdentity> {
  const service = nativeModule<CallerIdentityModule>('TruecallerModule');
  if (!service) throw new Error('This phone has no caller identity service');
  return service.requestTrueProfile(language);
}
