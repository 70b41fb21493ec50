import type { PhoneNumberHintPicker } from './types';

/** A browser does not know the phone's number: the player types it. */
export const phoneNumberHintPicker = (): PhoneNumberHintPicker | null => null;
