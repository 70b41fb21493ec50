import { NUMBER_OF_SHARING_APPS, ReferralMediums } from '../referralConstants';
import {
  canOpenInstagram,
  canOpenMessenger,
  canOpenTelegram,
  canOpenTwitter,
} from '../shareTargets';

const apps = [
  { medium: ReferralMediums.TELEGRAM, icon: 'Telegram', canOpen: canOpenTelegram },
  { medium: ReferralMediums.INSTAGRAM, icon: 'Instagram', canOpen: canOpenInstagram },
  { medium: ReferralMediums.MESSENGER, icon: 'Messenger', canOpen: canOpenMessenger },
  { medium: ReferralMediums.TWITTER, icon: 'Twitter', canOpen: canOpenTwitter },
] as const;

type SharingApp = (typeof apps)[number];

/** The apps on this phone that an invitation may go through, as many as there is room for. */
export async function findSharingApps(): Promise<SharingApp[]> {
  const found: SharingApp[] = [];
  for (const app of apps) {
    if (found.length < NUMBER_OF_SHARING_APPS && (await app.canOpen())) found.push(app);
  }
  return found;
}
