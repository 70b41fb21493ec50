export const AppFlavor = { practice: 'practice', cash: 'cash' } as const;

export const LobbyConstants = {
  EXPIRED: 'EXPIRED',
  UPCOMING: 'UPCOMING',
  CLAIMED: 'CLAIMED',
  ACTIVE: 'ACTIVE',
} as const;

export const RewardType = { BONUS: 'BONUS', CASHBACK: 'CASHBACK', TICKETS: 'TICKETS' } as const;

export const PromotionsType = { LOBBY: 'lobby', WIDGET: 'widgets' } as const;

export const QuestsType = {
  EARNMONEY: 'EarnMoney',
  GAMEPLAY: 'GamePlay',
  PAYMENT_MODE: 'PaymentMode',
  BONUS_HOUR: 'BonusHour',
} as const;

export const KYC_TYPE = {
  PAN: 'PAN',
  BANK: 'BANK',
  AADHAR: 'AADHAR',
  VOTER_ID: 'VOTER_ID',
} as const;

/** Spelt with a double A here, unlike `KYC_TYPE`: each matches its own server field. */
export const ADDRESS_VERIFICATION_DOCUMENTS = { AADHAAR: 'AADHAAR', VOTER_ID: 'VOTER_ID' } as const;

export const ReferralMediums = {
  WHATSAPP: 'WhatsApp',
  INSTAGRAM: 'Instagram',
  TWITTER: 'Twitter',
  TELEGRAM: 'Telegram',
  MESSENGER: 'Messenger',
  SHARE: 'Share Button',
  FACEBOOK: 'Facebook',
} as const;

export const ScratchRewardTypes = {
  BONUS: 'BONUS',
  TICKET: 'TICKET',
  IC: 'IC',
  NO_REWARD: 'NO_REWARD',
} as const;

export const CALL_ME_COMPONENT_THEME = { light: 'light', dark: 'dark' } as const;

export const extraFreeVariantsKeyName = {
  isInExtraFreeVariant: 'isInExtraFreeVariant',
  beforeExtraFreeVariant: 'beforeExtraFreeVariant',
} as const;

export const PRIZE_DISTRIBUTION_WORKING_TABS = {
  SCORING_MECHANISM: 'SCORING MECHANISM',
  PRIZE_POOL: 'PRIZE POOL',
} as const;

export const rankStrings = { first: '1st Prize', second: '2nd Prize', third: '3rd Prize' } as const;

export const FILE_TYPES = { pdf: 'application/pdf' } as const;

export const dateFormats = {
  YYYYMMDD: 'YYYY-MM-DD',
  DDMMYYYY: 'DD/MM/YYYY',
  DDMMMYYYY: 'DD MMM YYYY',
  DDMMMMYYYY: 'DD MMMM YYYY',
  HMMDDMMMYYYY: 'h:mm a, DD MMM YYYY',
  DDMMM: 'DD MMM',
  MMMDD: 'MMM DD',
  MMMYYYY: 'MMM YYYY',
  MMMDDYYYY: 'MMM DD YYYY',
  LT: 'LT',
  DDMMMLT: 'DD MMM, LT',
  LTDDMMMYYYY: 'LT, DD MMM YYYY',
  ddd: 'ddd',
  MMMDoLT: 'MMM Do LT',
} as const;

export const PRACTICE_APP_REFERRAL_INVITE_TITLE = 'Earn upto 6000 DuverAredu everytime you refer!';

export const HARDWARE_BACK_PRESS = 'hardwareBackPress';

export const POINTS = 'Pts';

export const EMPTY_MESSAGE = '';
