/*
 * Sends an invitation to a chosen app or to the phone's share sheet. Each app's function is
 * wrapped by `sharingTo`, so a failure on the way there leads to the sheet with the same message.
 * If the sheet fails too, the player sees a toast.
 */
import { canOpenUrl, openUrl } from '@/platform/links';
import { share, shareToApp } from '@/platform/sharing';
import { readPicture } from '@/platform/sharing/pictureData';
import { showToast } from '@/platform/toast';
import { TOAST_DURATIONS } from '../../../foundation/constants/uiTimes';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { Logger } from '../../../foundation/logger';

export const canOpenTelegram = (): Promise<boolean> => canOpenUrl('tg://');
export const canOpenInstagram = (): Promise<boolean> => canOpenUrl('instagram://user');

/** The phone's own share sheet. */
export async function shareReferralViaOtherOptions(message: string) {
  try {
    await share({ message });
  } catch (error) {
    Logger.write('Sharing failed', error);
    showToast(sdkLocale.get('PrivateTableInvite.Text.ErrorRetryMessage'), TOAST_DURATIONS.MEDIUM);
  }
}

/** Shares straight to an app. Where that fails, the share sheet takes over. */
const sharingTo =
  (open: (message: string, imageUrl: string) => Promise<unknown>) =>
  (message: string, imageUrl: string) =>
    open(message, imageUrl).catch(() => shareReferralViaOtherOptions(message));

export const shareReferralViaWhatsApp = sharingTo(async (message, imageUrl) => {
  // The error is not shown to the player: it only makes `sharingTo` turn to the share sheet.
  if (!(await canOpenUrl('whatsapp://send'))) throw new Error('WhatsApp is not installed');
  // An empty address means no picture, and one that cannot be read becomes undefined, so the
  // message goes out either way.
  const image = imageUrl ? await imageToBase64(imageUrl) : undefined;
  await shareToApp('whatsapp', { title: '', message, image });
});

/**
 * Encoding keeps signs such as & and # within the text: "a & b" becomes "a%20%26%20b". Unencoded,
 * the & would end the parameter.
 */
export const shareReferralViaTelegram = sharingTo((message) =>
  openUrl(`tg://msg?text=${encodeURIComponent(message)}`),
);

export const shareReferralViaInstagram = sharingTo((message) =>
  shareToApp('instagram', { title: '', message }),
);

/** An invitation without its picture is better than none. */
const imageToBase64 = (url: string): Promise<string | undefined> =>
  readPicture(url).catch((error) => {
    Logger.write(error, ' while converting image to base64');
    return undefined;
  });
