/** A browser reads no text messages: the player types the code. */
export const onOtpMessage =
  (_listener: (text: string) => void, _onFailure: (error: unknown) => void): (() => void) =>
  () => {};

export const readMessageHash = async (): Promise<string> => '';
