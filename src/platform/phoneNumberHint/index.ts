import { requestHint } from 'react-native-otp-verify';
import { onAppStateChange } from '../appState';
import type { PhoneNumberHintPicker } from './types';

const answerMs = 1000;

export const phoneNumberHintPicker = (): PhoneNumberHintPicker | null => ({
  requestPhoneNumberHint,
});

function requestPhoneNumberHint(): Promise<string> {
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
