import { addListener, getHash, getOtp } from 'react-native-otp-verify';

const timeOut = 'Timeout Error.';

/**
 * Hands over the text messages that are meant for this app, until the returned function is called.
 * The phone waits five minutes for one; after that the player types the code.
 */
export function onOtpMessage(
  listener: (text: string) => void,
  onFailure: (error: unknown) => void,
): () => void {
  const subscription = addListener((text) => {
    if (text && text !== timeOut) listener(text);
  });
  getOtp().catch(onFailure);
  return () => subscription.remove();
}

/** What a text message has to end with to be meant for this app. */
export async function readMessageHash(): Promise<string> {
  const [hash = ''] = await getHash();
  return hash;
}
