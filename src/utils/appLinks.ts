import { Logger } from '@/core/logger';
import { openUrl } from '@/platform/links';

/** Leaves it at a note in the log where nothing can open the address. */
export const openInBackground = (url: string): void => {
  openUrl(url).catch((error) => Logger.write('appLinks', 'Nothing opened', error));
};

export const openDialer = (phoneNumber: string): void =>
  openInBackground(`tel:${phoneNumber.replace(/[^\d+]/g, '')}`);

export const composeEmail = (address: string): void =>
  openInBackground(`mailto:${address.split('@').map(encodeURIComponent).join('@')}`);

/** Pages only: an address from the server must not start anything else on the phone. */
export function openWebsite(url: string): void {
  if (/^https?:\/\//i.test(url)) openInBackground(url);
  else Logger.write('appLinks', 'Not the address of a page', url);
}
