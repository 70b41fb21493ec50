import { Logger } from '@/core/logger';
import { openUrl } from '@/platform/links';

/** Leaves it at a note in the log where nothing can open the address. */
export const openInBackground = (url: string): void => {
  openUrl(url).catch((error) => Logger.write('appLinks', 'Nothing opened', error));
};

const phoneNumber = /^\+?\d[\d\s-]{2,18}$/;
const emailAddress = /^[\w.+-]+@[\w-]+(\.[\w-]+)+$/;

// The ways to reach support are texts, which a download may change.
export const isPhoneNumber = (text: string): boolean => phoneNumber.test(text);
export const isEmailAddress = (text: string): boolean => emailAddress.test(text);

export const openDialer = (number: string): void =>
  openInBackground(`tel:${number.replace(/[^\d+]/g, '')}`);

export const composeEmail = (address: string): void =>
  openInBackground(`mailto:${address.split('@').map(encodeURIComponent).join('@')}`);

/** Pages only: an address from the server must not start anything else on the phone. */
export function openWebsite(url: string): void {
  if (/^https?:\/\//i.test(url)) openInBackground(url);
  else Logger.write('appLinks', 'Not the address of a page', url);
}
