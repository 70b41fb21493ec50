/*
 * Builds the web addresses that the app refers to for pages, referral links and images, all from
 * three hosts of the build configuration. They are put together once, on import, so each build
 * gets addresses on its own hosts. The paths bring their own leading slash, so the hosts must come
 * without a trailing one.
 */
import { buildConfig } from '@/platform/build';

/**
 * static is renamed because modules run in strict mode, where it is a reserved word and cannot
 * name a variable.
 */
const { app: website, services, static: files } = buildConfig.hosts;
const shortLinks = `${services}/l`;
const attributionLinks = `${services}/onelink`;

export const VELQUARON_WEBSITE_URL = website;

export const PRACTICE_APP_REDIRECT_WEBSITE_URL = `${website}/microsite/app-downloads/`;

/**
 * LINK ends in the empty code parameter, so the referral code goes straight after it: ABC gives
 * ?code=ABC.
 */
export const BuildReferralShortLinkParams = {
  LINK: `${website}/?code=`,
  DOMAIN_URI_PREFIX: shortLinks,
  REFERRAL_FALLBACK_URL: `${attributionLinks}/tKee/558c5f3c`,
  PRIVATE_REFERRAL_FALLBACK_URL: `${attributionLinks}/tKee/8862c6d4`,
} as const;

/**
 * Differs from the set above only in its two fallback addresses.
 */
export const BuildPracticeReferralShortLinkParams = {
  LINK: `${website}/?code=`,
  DOMAIN_URI_PREFIX: shortLinks,
  REFERRAL_FALLBACK_URL: `${attributionLinks}/tKee/9cc30968`,
  PRIVATE_REFERRAL_FALLBACK_URL: `${attributionLinks}/tKee/5d4ecf0b`,
} as const;

export const ReferralShareImage = {
  WHATSAPP: `${files}/app/referral/refer-image.png`,
} as const;

export const PracticeReferralShareImage = {
  WHATSAPP: `${files}/app/referral/practice-refer-image.png`,
} as const;

export const PrivateTablesInviteImage = {
  WHATSAPP: `${files}/app/private-tables/private-tables-invite-image.png`,
} as const;

export const WOWShareImages = {
  LIVE: `${files}/app/wow/images/share/wow-share-live.jpg`,
  PRELIVE: `${files}/app/wow/images/share/wow-share-prelive.jpg`,
  POSTLIVE: `${files}/app/wow/images/share/wow-share-postlive.jpg`,
} as const;

export const PRACTICE_APP_BANNER_URL = `${files}/app/practice/practice-app-dezuvoved-banner.png`;

export const WHATSAPP_REMINDER_IMAGE_URL = `${files}/app/referral/whatsappReminderImage.png`;

export const SHARE_DLC_IMAGE = `${files}/app/dlc/dlc-share-image.png`;

export const SCRATCH_CARD_FOREGROUND_IMAGE = `${files}/app/surprises/scratchcard-img.png`;

export const WOW_SCRATCH_CARD_FOREGROUND_IMAGE = `${files}/app/surprises/wow-scratchcard-img.png`;

/**
 * Ends in a slash, so a file name can follow directly.
 */
export const TOURNAMENTS_BANNER_FOOTER_IMAGE_BASE_URL = `${files}/tournaments/`;

/**
 * Has no slash at the end, unlike the tournament address above; whoever adds a file name has to
 * put one in between.
 */
export const BANK_UPI_ICONS = `${files}/app/withdrawal-bank-upi-icons`;

/**
 * internal_leaderboard shares its picture with hvp_leaderboard, so a new legend.png changes both.
 */
export const GAMEPLAY_LEADERBOARD_WIDGET_IMAGES = {
  lvp_leaderboard: `${files}/app/gameplayLeaderboard/superstar.png`,
  mvp_leaderboard: `${files}/app/gameplayLeaderboard/megastar.png`,
  hvp_leaderboard: `${files}/app/gameplayLeaderboard/legend.png`,
  internal_leaderboard: `${files}/app/gameplayLeaderboard/legend.png`,
} as const;

export const KYC_IMAGES_URL = {
  fileUploadPan: `${files}/app/kyc/file-upload-pan.png`,
} as const;

export const WOW_HEADER_BG_IMAGE = `${files}/app/wow/wow-header-bg.png`;

export const HOF_SUPPORT_SCREEN_BANNER = `${files}/app/hof/images/hofSupportScreenBanner.png`;

export const HOF_BANNER = `${files}/app/hof/images/hofStaticBanner.png`;

export const DEFAULT_REWARD_URL = `${files}/quest/images/KycVerificationRewardsRs50.png`;
