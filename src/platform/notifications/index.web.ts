import { element } from '../browser/element';
import { floatOnPage } from '../browser/float';
import type { Notice, NotificationChannel } from './types';

export type { NotificationChannel } from './types';

const shownMs = 6000;

/** The page shows its notifications itself. */
export const askForNotifications = async (): Promise<void> => {};

/** A browser has one channel for the whole site. */
export const createNotificationChannel = async (_channel: NotificationChannel): Promise<void> => {};

/** Drops in from the upper edge, as on a phone, and goes with a tap. */
export async function showNotification({ title, body }: Notice): Promise<void> {
  const notice = element(
    'button',
    { type: 'button', className: 'vq-layer vq-notice' },
    element('strong', {}, title),
    element('span', {}, body),
  );
  notice.onclick = () => notice.remove();
  floatOnPage(notice, shownMs);
}
