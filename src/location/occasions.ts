import { type LOCATION_FLOW_FOR_BRIVO, LOCATION_POP_SCREEN_NAME } from '@/constants/location';
import { SUBMIT_LOCATION_ACTIONS, type SubmitLocationAction } from '@/core/api/userApi';

type ScreenName = (typeof LOCATION_POP_SCREEN_NAME)[keyof typeof LOCATION_POP_SCREEN_NAME];

/** The words by which operators find an occasion in the log: they stay as they are. */
interface LocationLog {
  /** Names it beside the time that a position took. */
  file: string;
  noPosition: string;
  /** Followed by the popup's type. */
  closedPopUp: string;
}

/** Something that a player may do in some states only. */
export interface LocationOccasion {
  log: LocationLog;
  flow: keyof typeof LOCATION_FLOW_FOR_BRIVO;
  action: SubmitLocationAction;
  /** What the location popup calls it. */
  screenName: ScreenName;
  /** Where the popup calls it something else when the law bars it. */
  barredScreenName?: ScreenName;
  /** Whether the popup speaks to the player, where the server's setting does not decide. */
  popup?: 'always' | 'never';
  /** Takes no position that the phone still remembers, so a no is final. */
  isFresh?: boolean;
  loaderText?: string;
  /** What a toast says where the popup doesn't speak. */
  texts?: {
    noPermission?: string;
    /** Where nobody can be asked for the permission. */
    atTable?: string;
    barred?: string;
  };
  /** Whoever may not do it has nothing to stay for. */
  leavesForLobby?: boolean;
}

const { addCash, gamePlay, reward, scratchCard, spinWheel, withdrawalCash } =
  LOCATION_POP_SCREEN_NAME;
const actions = SUBMIT_LOCATION_ACTIONS;

const logOf = (file: string, failure = 'verifyLocationAndContinue with error'): LocationLog => ({
  file,
  noPosition: `Velquaron, ${file}, inside catch of function ${failure}`,
  closedPopUp: `Velquaron, ${file},  VerifyLocationAndContinue user rejects the premission pop of type: `,
});

const eventLogOf = (file: string, card: string): LocationLog => ({
  ...logOf(card),
  file,
  closedPopUp: `${file}: user rejects the premission pop of type: `,
});

const surprise = {
  action: actions.surprises,
  screenName: spinWheel,
  texts: {
    noPermission: 'Permissions.Text.NeedLocationPermissionForSurprises',
    barred: 'Alert.Text.UserNotAllowedSurprised',
  },
  leavesForLobby: true,
} as const;

const wowSurprise = {
  ...surprise,
  texts: { ...surprise.texts, noPermission: 'WOW.Text.NeedLocationPermissionForSurprises' },
} as const;

export const LOCATION_OCCASIONS = {
  joinGame: {
    log: {
      ...logOf('joinGame'),
      noPosition: 'Velquaron, games, GeoLocation() promise rejected with error',
    },
    flow: 'joinGame',
    action: actions.playGame,
    screenName: gamePlay,
  },
  createPrivateTable: {
    log: {
      ...logOf('PrivateTableItems'),
      noPosition: 'Velquaron, PrivateTableItems, GeoLocation() promise rejected with error',
    },
    flow: 'privateTableItem',
    action: actions.playGame,
    screenName: gamePlay,
    popup: 'never',
  },
  // A toast would be too little here: the screen has a dialog for who may not add cash.
  deposit: {
    log: logOf('Packs', 'verifyLocationAndContinue, with error'),
    flow: 'addCashPacks',
    action: actions.addCash,
    screenName: addCash,
    loaderText: 'Processing',
  },
  withdrawal: {
    log: logOf('WithdrawalAmountNow'),
    flow: 'withdrawal',
    action: actions.newWithdrawal,
    screenName: withdrawalCash,
    popup: 'always',
    isFresh: true,
    texts: { noPermission: 'Permissions.Text.NeedLocationPermissionForWithdrawal' },
  },
  registrationGift: {
    log: logOf('RegistrationGift', 'VerifyLocationAndContinue, with error'),
    flow: 'registrationGift',
    action: actions.registrationGift,
    screenName: reward,
    texts: { barred: 'Alert.Text.UserNotAllowedDetails' },
  },
  dailyLoginCash: {
    log: {
      ...logOf('DlcDetails', 'VerifyLocationAndContinue, with error'),
      closedPopUp:
        'dlcDetails, inside catch of function verifyLocationAndContinue, user close permissionModal type: ',
    },
    flow: 'dlcDetails',
    action: actions.dlcClaimReward,
    screenName: reward,
    loaderText: 'DLC.text.ClaimingReward',
    texts: {
      noPermission: 'DLC.text.LocationPermissionDeniedMessage',
      atTable: 'DLC.text.ClaimInLobby',
      barred: 'Alert.Text.RewardNotAllowedDetails',
    },
  },
  lobbySurprise: { ...surprise, log: logOf('SurpriseLobbyPopup'), flow: 'surpriseLobbyPopup' },
  wowScratchCard: {
    ...wowSurprise,
    log: eventLogOf('WOW ScratchCard', 'ScratchCard'),
    flow: 'wowScratchCard',
    barredScreenName: scratchCard,
  },
  wowWheel: {
    ...wowSurprise,
    log: eventLogOf('SpinTheWheelCard', 'SpinTheWheel'),
    flow: 'wowSpinTheWheel',
  },
  scratchCards: {
    ...surprise,
    log: logOf('AllScratchCards'),
    flow: 'scratchCardsHistory',
    screenName: scratchCard,
  },
  wheels: { ...surprise, log: logOf('SpinTheWheel'), flow: 'spinTheWheelHistory' },
} as const satisfies Record<string, LocationOccasion>;
