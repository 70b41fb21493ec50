import { addListener, getHash, getOtp } from 'react-native-otp-verify';

/** True once the phone waits for the app's one-time code; it stops after five minutes. */
export const awaitOtpMessage = (): Promise<boolean> => getOtp();

/** What a text message must end with to reach the app. */
export async function otpMessageHash(): Promise<string> {
  const [hash = ''] = await getHash();
  return hash;
}

/** Hands over the whole text of the message. */
export function onOtpMessage(listener: (text: string) => void): () => void {
  const subscription = addListener(listener);
  return () => subscription.remove();
}
