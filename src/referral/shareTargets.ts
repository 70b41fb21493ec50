/*
 * Opens other apps with a text, a link or a picture, and falls back on the phone's share sheet
 * when an app is not there. WhatsApp, Telegram and Facebook are asked for beforehand with
 * `canOpenUrl`; Messenger, Instagram and Twitter are simply tried, and a rejection leads to the
 * sheet. Texts are encoded before they go into an address.
 */
import { TOAST_DURATIONS } from '@/constants/timing';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { canOpenUrl, openUrl } from '@/platform/links';
import { share, shareToApp } from '@/platform/sharing';
import { openInBackground } from '@/utils/appLinks';

/** The phone's own share sheet. */
export async function openShareOptions(message: string): Promise<void> {
  try {
    await share({ message });
  } catch (error) {
    Logger.write('shareTargets', 'Sharing failed', error);
    // The failure ends here, so callers can use the sheet as a last resort without a `catch` of
    // their own.
    ToastMessage({
      message: ResourceController.get('Referral.Text.ErrorRetryMessage'),
      duration: TOAST_DURATIONS.MEDIUM,
    });
  }
}

export const canOpenInstagram = (): Promise<boolean> => canOpenUrl('instagram://user');
export const canOpenTelegram = (): Promise<boolean> => canOpenUrl('tg://');
export const canOpenFacebook = (): Promise<boolean> => canOpenUrl('fb://');
export const canOpenMessenger = (): Promise<boolean> => canOpenUrl('fb-messenger://');
export const canOpenTwitter = (): Promise<boolean> => canOpenUrl('twitter://post');

/** Opens a chat when a number is given; a picture travels only without one. */
export async function openWhatsApp(
  message: string,
  image: string,
  phoneNumber?: string,
): Promise<void> {
  const address = `whatsapp://send?text=${encodeURIComponent(message)}`;
  // An empty number counts as none and leads to the picture. Once WhatsApp has been found, a
  // failure to open it is passed to the caller and does not lead to the share sheet.
  if (!(await canOpenUrl(address))) await openShareOptions(message);
  else if (phoneNumber) await openUrl(`${address}&phone=${encodeURIComponent(phoneNumber)}`);
  else await shareToApp('whatsapp', { title: '', message, image });
}

export async function openTelegram(text: string): Promise<void> {
  // Only the question is waited for, not the opening of the app.
  if (await canOpenTelegram()) openInBackground(`tg://msg?text=${encodeURIComponent(text)}`);
  else await openShareOptions(text);
}

export async function openFacebook(text: string): Promise<void> {
  if (await canOpenFacebook()) openInBackground(`fb://publish?text=${encodeURIComponent(text)}`);
  else await openShareOptions(text);
}

/** For apps that are not asked beforehand: without them the share sheet takes over. */
const orShareOptions = (opening: Promise<unknown>, message: string): void => {
  // Returns before the outcome is known, so the caller cannot tell whether the app or the sheet
  // was used.
  opening.catch(() => openShareOptions(message));
};

export const openMessenger = (link: string): void =>
  orShareOptions(openUrl(`fb-messenger://share?link=${encodeURIComponent(link)}`), link);

export const openInstagram = (message: string): void =>
  orShareOptions(shareToApp('instagram', { title: '', message }), message);

export const openTwitter = (text: string): void =>
  orShareOptions(openUrl(`twitter://post?message=${encodeURIComponent(text)}`), text);
