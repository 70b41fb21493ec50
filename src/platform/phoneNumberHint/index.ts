import { requestHint } from 'react-native-otp-verify';
import { onAppStateChange } from '../appState';

const answerMs = 1000;

/**
 * Offers the phone's own numbers and gives the picked one, "+91" and ten digits. Fails with
 * "NONE_OF_THE_ABOVE" when the player picks none.
 */
export function requestPhoneNumberHint(): Promise<string> {
  return new Promise((resolve, reject) => {
    // A list that is closed without a choice leaves the library silent; the app's return tells.
    const stopListening = onAppStateChange((activity) => {
      if (activity !== 'active') return;
      stopListening();
      setTimeout(() => reject(new Error('NONE_OF_THE_ABOVE')), answerMs);
    });
    requestHint().then(resolve, reject);
  });
}
