import { addListener, getHash, getOtp } from 'react-native-otp-verify';

const timeOut = 'Timeout Error.';

/** Hands over the text messages that are meant for this app, until the returned function is called. */
export function onOtpMessage(
  listener: (text: string) => void,
  onFailure: (error: unknown) => void,
): () => void {
  // The phone waits for one message, for five minutes.
  const wait = () => void getOtp().catch(onFailure);
  const subscription = addListener((text) => {
    wait();
    if (text && text !== timeOut) listener(text);
  });
  wait();
  return () => subscription.remove();
}

/** What a text message has to end with to be meant for this app. */
export async function readMessageHash(): Promise<string> {
  const [hash = ''] = await getHash();
  return hash;
}
