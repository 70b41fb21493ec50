export const AUTO_READ = 'AUTO_READ';

export const USER_NUMBER_ENTER_TYPES = {
  androidPopUp: 'AndroidPopUp',
  truecaller: 'Truecaller',
  manually: 'Manually',
} as const;
