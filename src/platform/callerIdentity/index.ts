import { nativeModule } from '../nativeEvents';
import type { CallerIdentityService } from './types';

export type { CallerIdentity } from './types';

/** Null on phones without the service. */
export const callerIdentityService = () => nativeModule<CallerIdentityService>('TruecallerModule');
