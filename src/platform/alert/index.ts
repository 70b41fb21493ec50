import { Alert } from 'react-native';
import { type AlertQuestion, okButton } from './types';

/** Gives the key of the pressed button, or "dismissed" when the player leaves the alert. */
export function showAlert(question: AlertQuestion): Promise<string> {
  const { title, message, buttons = [okButton], dismissable = true } = question;
  return new Promise((resolve) => {
    Alert.alert(
      title,
      message,
      buttons.map(({ text, key }) => ({ text, onPress: () => resolve(key) })),
      { cancelable: dismissable, onDismiss: () => resolve('dismissed') },
    );
  });
}
