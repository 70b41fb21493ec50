/**
 * Names how a code or a phone number was entered, as reported.
 */
export const AUTO_READ = 'AUTO_READ';

export const USER_NUMBER_ENTER_TYPES = {
  androidPopUp: 'AndroidPopUp',
  truecaller: 'Truecaller',
  manually: 'Manually',
} as const;

export type NumberEntry = (typeof USER_NUMBER_ENTER_TYPES)[keyof typeof USER_NUMBER_ENTER_TYPES];
