/** A browser reads no text messages: the player types the code. */
export const awaitOtpMessage = async (): Promise<boolean> => false;

export const otpMessageHash = async (): Promise<string> => '';

export const onOtpMessage =
  (_listener: (text: string) => void): (() => void) =>
  () => {};
