/*
 * Holds the app's built-in values for its remote settings, split by kind: plain numbers, switches,
 * and tables that travel as JSON text. The number and switch tables take their types from the
 * values written here, so a new entry adds its key to the type by itself. The JSON tables are
 * checked against RemoteTables instead, and a new one must be declared there too.
 */
import type { UpdateDetails } from '../records/appConfig';
import type { RecommendedGame } from '../records/user';

/**
 * Versions here are numbers, while BUNDLE_VERSION is the text '454'. Compared with these it is
 * converted first, and 454 lies above 122 and below 1500. Compared as two texts, '454' would come
 * after '1500'.
 */
export const numberDefaults = {
  practice_cash_games_switch_threshold: 5,
  add_cash_min_amount: 20,
  add_cash_min_amount_ph: 50,
  withdrawal_max_amount: 100000,
  tournaments_threshold_bundle_version: 122,
  enable_private_tables_threshold_bundle_version: 1500,
  enable_audio_video_threshold_bundle_version: 1500,
  app_version_skips_before_mandatory: 4,
  min_offer_to_show: 2,
  parallel_game_nudge_max_count: 3,
  pool61_new_tag_visibility_tab_click_limit: 3,
  default_progress_bar_value: 10,
  progress_miletone_delta_value: 2,
  max_card_tokenization_popup_allowed: 3,
  preferred_payment_mode_instrument_count: 5,
  web_view_opacity: 1,
  upi_downtime_modal_visibility_count: 5,
};

export const booleanDefaults = {
  enable_upi: false,
  enable_tournaments_new_tag: false,
  is_leaderboard_message_visible: true,
  is_user_onboarding_popup_enabled: false,
  enable_dlc: false,
  enable_quests: false,
  enable_truecaller_v1: false,
  is_lottie_animation_enabled: false,
  enable_user_statement_tooltip: true,
  practice_wallet_show_default_when_zero: false,
  enable_tickets_in_lobby_tooltip: true,
  show_express_new_tag: true,
  is_calendar_in_tournaments_enabled: false,
  is_practice_games_with_duveraredu_visible: false,
  show_missions_in_gameplay: true,
  show_dlc_in_gameplay: false,
  enable_new_banners_ui: true,
  enable_vibration: false,
  is_gameplay_add_cash_visible: false,
  is_gameplay_leaderboard_widget_enabled: false,
  show_split_auto_popup: false,
  enable_phone_permission: false,
  show_reconnection_tag: true,
};

/** A newer build of the app, offered to those who run the version that it stands under. */
type OfferedUpdate = Partial<Omit<UpdateDetails, 'downloadUrl'>>;

type Texts = Record<string, string>;
type Numbers = Record<string, number>;

/** What the tables that travel as JSON text hold; those of type `Texts` are open to new keys. */
interface RemoteTables {
  /**
   * Keys are reason codes as text; a number finds them too, since 27 becomes '27' on lookup. The
   * built-in codes have gaps: 24 to 26 and 28 to 31 have no entry and give undefined, so a reader
   * needs a text of its own for them.
   */
  kyc_rejection_reason: Texts;
  quest_type_threshold_bundle_version_map: Numbers;
  /**
   * The built-in entry is a path without a host, which has to be put in front before a download.
   */
  app_update_urls: Texts;
  /**
   * Built-in ranks run from 1 to 4 in the order of the list, and just one of pointsValue and
   * entryFee is above 0: variant 79 has 0.25 and 0, variant 46 has 0 and 25.
   */
  recommended_games_variants: RecommendedGame[];
  sit_and_go_info_modal_config: { isEnabled: boolean; visibilityCount: number };
  tournaments_calendar_events_config: {
    tournamentGameStartsRaiseAlarmBeforeMinutes: number;
    tournamentRegStartsSetEventAfterMinutes: number;
  };
  /**
   * Two ranges, both 150 to 200 by default. The type does not check that a lower limit stays at or
   * below its upper one, so a changed value must keep that order.
   */
  dlc_social_proofing_limits: {
    inprogress_lower_limit: number;
    inprogress_upper_limit: number;
    pre_addcash_lower_limit: number;
    pre_addcash_upper_limit: number;
  };
  /**
   * pool61Promotions is 0 by default, so look for a missing key by comparing with undefined: a
   * truth test would treat 0 and no entry alike.
   */
  promotions_modal_visibility_map: Numbers;
  referral_leader_board_texts: {
    upComingImageText: string;
    upComingText: string;
    upComingText1: string;
    upComingSubHeading: string;
  };
  /**
   * Objects list whole-number keys in ascending order, however they are written, so the keys '1'
   * to '5' fix the order of the terms.
   */
  referral_leader_board_conditions: { termsAndConditions: Texts };
  tooltip_visibility_map: Numbers;
  /**
   * Empty by default, so no version finds an offer. downloadUrl is left out of the type and the
   * other fields are optional, so a reader must check each one it uses.
   */
  app_version_update_config: Record<string, OfferedUpdate>;
  payment_mode_display_map: Texts;
  upi_handle_list: string[];
  /**
   * Codes are text, so a search for the number 4009 by includes finds nothing. By default '4009'
   * stands under both accountErrorCodes and ifscErrorCodes, so a search that stops at the first
   * group misses the second.
   */
  withdrawalErrorCodesMap: Record<
    | 'amountErrorCodes'
    | 'accountErrorCodes'
    | 'nameErrorCodes'
    | 'ifscErrorCodes'
    | 'genericErrorCodes',
    string[]
  >;
  /**
   * Keyed by Android package name, with the same nine built-in keys as upi_app_name_mapping: a new
   * app needs an entry in both, or it has an icon without a name.
   */
  upi_app_mapping: Texts;
  upi_app_name_mapping: Texts;
  /**
   * The built-in names equal fields of FullAppConfig letter for letter, but as plain text they go
   * unchecked by the compiler; a field renamed there must be renamed here too.
   */
  ulmarc_experiments_old: string[];
  card_icon_mapping: Texts;
}

/**
 * The annotation makes a missing or misspelt table an error at compile time, while keys inside a
 * table of type Texts or Numbers go unchecked. Importers share this one object, so whoever wants
 * to sort or change a list has to copy it first.
 */
export const jsonDefaults: RemoteTables = {
  kyc_rejection_reason: {
    '0': '',
    '1': 'Not a valid document',
    '2': 'Image not clear. Upload a clear image',
    '3': 'PAN number provided does not match the image.',
    '4': 'Details did not meet the requirements',
    '5': 'Bank account number provided does not match the image.',
    '6': 'IFSC code mismatch',
    '7': 'Details did not meet the requirements',
    '8': 'Name on PAN different from that on bank document',
    '9': 'Details did not meet the requirements',
    '10': 'Details did not meet the requirements',
    '11': 'Details did not meet the requirements',
    '12': 'Account number already in use by another user',
    '13': 'Details did not meet the requirements',
    '14': 'Name not visible in the document uploaded',
    '15': 'Not an original document',
    '16': 'Password protected document not allowed',
    '17': 'Bank account number not visible',
    '18': 'Invalid file format: Only PDF/PNG/JPEG/JPG supported',
    '19': 'IFSC code not visible in document',
    '20': 'Date of birth entered is different from PAN card image',
    '21': 'Details did not meet the requirements',
    '22': 'Invalid bank and IFSC details',
    '23': 'Details did not meet the requirements',
    '27': 'Bank account from banned state',
    '32': 'Invalid UPI Id',
    '33': 'PAN name mismatch',
  },
  quest_type_threshold_bundle_version_map: {
    ipl_threshold_bundle_version: 182,
  },
  app_update_urls: {
    default: '/app/downloads/Velquaron.apk',
  },
  recommended_games_variants: [
    {
      variantId: 79,
      rank: 1,
      maxPlayers: 2,
      label: '',
      pointsValue: 0.25,
      entryFee: 0,
    },
    {
      variantId: 40,
      rank: 2,
      maxPlayers: 6,
      label: '',
      pointsValue: 0.25,
      entryFee: 0,
    },
    {
      variantId: 12,
      rank: 3,
      maxPlayers: 2,
      label: '',
      pointsValue: 0,
      entryFee: 0.25,
    },
    {
      variantId: 46,
      rank: 4,
      maxPlayers: 6,
      label: '',
      pointsValue: 0,
      entryFee: 25,
    },
  ],
  sit_and_go_info_modal_config: {
    isEnabled: true,
    visibilityCount: 2,
  },
  tournaments_calendar_events_config: {
    tournamentGameStartsRaiseAlarmBeforeMinutes: 5,
    tournamentRegStartsSetEventAfterMinutes: 2,
  },
  dlc_social_proofing_limits: {
    inprogress_lower_limit: 150,
    inprogress_upper_limit: 200,
    pre_addcash_lower_limit: 150,
    pre_addcash_upper_limit: 200,
  },
  promotions_modal_visibility_map: {
    pool61Promotions: 0,
    vorozEzaraPromotions: 2,
    expressPromotions: 3,
  },
  referral_leader_board_texts: {
    upComingImageText: 'October 1st to 30th',
    upComingText: 'Win upto ₹',
    upComingText1: 'by inviting',
    upComingSubHeading: 'your friends',
  },
  referral_leader_board_conditions: {
    termsAndConditions: {
      '1': 'No opt-in required',
      '2': 'Prizes will be credited after you claim the prize post the leaderboard completion',
      '3': 'Velquaron holds the right to modify or terminate the promotion at any time',
      '4': 'A player can be disqualified from the promotion if found guilty of fraudulent activities',
      '5': 'The final decision will be at the discretion of the VQ team',
    },
  },
  tooltip_visibility_map: {
    TOOLTIP_TYPES_HEADER_TICKETS_TOOLTIP: 3,
    USER_STATEMENT_TOOLTIP: 3,
    RAPID_RUMMY_FILTER_TOOLTIP: 3,
    MISSIONS_TOOLTIP: 3,
    PRIZE_POOL_UPDATED_TOOLTIP: 3,
  },
  app_version_update_config: {},
  payment_mode_display_map: {
    default: 'Payment Offer',
  },
  upi_handle_list: [
    '@ybl',
    '@paytm',
    '@okaxis',
    '@oksbi',
    '@okicici',
    '@airtel',
    '@okhdfcbank',
    '@postbank',
    '@idfcbank',
    '@axl',
    '@ibl',
    '@icici',
    '@kotak',
    '@upi',
    '@apl',
    '@uboi',
    '@sbi',
    '@barodampay',
    '@hdfcbank',
    '@jio',
    '@dbs',
    '@pingpay',
    '@ikwik',
    '@myicici',
    '@axisbank',
    '@freecharge',
    '@kbl',
    '@fbl',
    '@idfcfirst',
    '@federal',
    '@waicici',
    '@cnrb',
    '@indus',
    '@kvb',
    '@indianbank',
    '@sib',
    '@unionbankofindia',
    '@idfcfirstbank',
    '@unionbank',
    '@yesbankltd',
    '@uco',
    '@abfspay',
    '@pockets',
    '@yesbank',
    '@Centralbank',
    '@idbi',
    '@jsb',
    '@mahb',
    '@pnb',
    '@rbl',
    '@scb',
    '@wasbi',
    '@jupiteraxis',
    '@finobank',
    '@aubank',
    '@rmhdfcbank',
    '@citi',
    '@waaxis',
  ],
  withdrawalErrorCodesMap: {
    amountErrorCodes: ['4003', '4004', '4005', '3001', '3002', '3004'],
    accountErrorCodes: ['4011', '4009'],
    nameErrorCodes: ['4010', '4028'],
    ifscErrorCodes: ['4007', '4008', '4009'],
    genericErrorCodes: ['4001', '4002', '4006', '4027', '5000000'],
  },
  upi_app_mapping: {
    'com.google.android.apps.nbu.paisa.user': 'upi-icons/googlepay.png',
    'net.one97.paytm': 'upi-icons/paytm-upi.png',
    'in.org.npci.upiapp': 'upi-icons/bhim-upi.png',
    'com.phonepe.app': 'upi-icons/phonepe.png',
    'com.sbi.lotusintouch': 'upi-icons/yono-sbi.png',
    'com.csam.icici.bank.imobile': 'upi-icons/icici-upi.png',
    'com.sbi.SBIFreedomPlus': 'upi-icons/yono-lite-sbi.png',
    'com.enstage.wibmo.hdfc': 'upi-icons/hdfc-payzapp.png',
    'in.amazon.mShop.android.shopping': 'upi-icons/amazon-pay-upi.png',
  },
  upi_app_name_mapping: {
    'com.google.android.apps.nbu.paisa.user': 'Google Pay',
    'net.one97.paytm': 'Paytm',
    'in.org.npci.upiapp': 'Bhim',
    'com.phonepe.app': 'PhonePe',
    'com.sbi.lotusintouch': 'Yono',
    'com.csam.icici.bank.imobile': 'iMobile Pay',
    'com.sbi.SBIFreedomPlus': 'Yono Lite',
    'com.enstage.wibmo.hdfc': 'PayZapp',
    'in.amazon.mShop.android.shopping': 'Amazon Pay',
  },
  ulmarc_experiments_old: ['locationPermissionNewUIEnabled', 'addCashUserDropOffervisible'],
  card_icon_mapping: {
    AMEX: 'card-icons/card-amex.png',
    DINERS_CLUB: 'card-icons/card-dinersclub.png',
    DISCOVER: 'card-icons/card-discover.png',
    JCB: 'card-icons/card-jcb.png',
    MAESTRO: 'card-icons/card-maestro.png',
    MASTERCARD: 'card-icons/card-mastercard.png',
    RUPAY: 'card-icons/card-rupay.png',
    VISA: 'card-icons/card-visa.png',
  },
};
