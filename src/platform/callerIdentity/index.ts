import { nativeModule } from '../nativeEvents';
import type { CallerIdentityService } from './types';

export type { CallerIdentity, CallerIdentityService } from './types';

/** Null on phones without the service. */
export const callerIdentityService = () => nativeModule<CallerIdentityService>('TruecallerModule');
