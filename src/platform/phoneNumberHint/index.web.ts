/** A browser does not know the phone's number: the player types it. */
export const requestPhoneNumberHint = async (): Promise<string> => {
  throw new Error('A browser has no number hint');
};
