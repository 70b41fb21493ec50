/**
 * Supplies fixed values for referrals, among them the medium names passed to share and the
 * starting title of referralTncReducer.
 */
export const ReferralMediums = {
  WHATSAPP: 'WhatsApp',
  INSTAGRAM: 'Instagram',
  TWITTER: 'Twitter',
  TELEGRAM: 'Telegram',
  MESSENGER: 'Messenger',
  SHARE: 'Share Button',
  FACEBOOK: 'Facebook',
} as const;

export const PRACTICE_APP_REFERRAL_INVITE_TITLE = 'Earn upto 6000 DuverAredu everytime you refer!';

export const NUMBER_OF_SHARING_APPS = 2;

export const REFERRAL_WEBVIEW_HEIGHT = 500;
