import { askOnPage, buttonRow, dialogButton } from '../browser/dialog';
import { type AlertQuestion, okButton } from './types';

/** Gives the key of the pressed button, or "dismissed" when the player leaves the alert. */
export function showAlert(question: AlertQuestion): Promise<string> {
  const { title, message, buttons = [okButton], dismissable = true } = question;
  const last = buttons.length - 1;
  return askOnPage<string>({
    title,
    text: message,
    dismissal: 'dismissed',
    dismissable,
    content: (answer) => [
      buttonRow(
        ...buttons.map(({ text, key }, at) => dialogButton(text, () => answer(key), at === last)),
      ),
    ],
  });
}
