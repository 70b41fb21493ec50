import { type LOCATION_FLOW_FOR_BRIVO, LOCATION_POP_SCREEN_NAME } from '@/constants/location';
import { SUBMIT_LOCATION_ACTIONS, type SubmitLocationAction } from '@/core/api/userApi';

type ScreenName = (typeof LOCATION_POP_SCREEN_NAME)[keyof typeof LOCATION_POP_SCREEN_NAME];

/** Something that a player may do in some states only. */
export interface LocationOccasion {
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
  joinGame: { flow: 'joinGame', action: actions.playGame, screenName: gamePlay },
  createPrivateTable: {
    flow: 'privateTableItem',
    action: actions.playGame,
    screenName: gamePlay,
    popup: 'never',
  },
  // A toast would be too little here: the screen has a dialog for who may not add cash.
  deposit: {
    flow: 'addCashPacks',
    action: actions.addCash,
    screenName: addCash,
    loaderText: 'Processing',
  },
  withdrawal: {
    flow: 'withdrawal',
    action: actions.newWithdrawal,
    screenName: withdrawalCash,
    popup: 'always',
    isFresh: true,
    texts: { noPermission: 'Permissions.Text.NeedLocationPermissionForWithdrawal' },
  },
  registrationGift: {
    flow: 'registrationGift',
    action: actions.registrationGift,
    screenName: reward,
    texts: { barred: 'Alert.Text.UserNotAllowedDetails' },
  },
  dailyLoginCash: {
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
  lobbySurprise: { ...surprise, flow: 'surpriseLobbyPopup' },
  wowScratchCard: { ...wowSurprise, flow: 'wowScratchCard', barredScreenName: scratchCard },
  wowWheel: { ...wowSurprise, flow: 'wowSpinTheWheel' },
  scratchCards: { ...surprise, flow: 'scratchCardsHistory', screenName: scratchCard },
  wheels: { ...surprise, flow: 'spinTheWheelHistory' },
} as const satisfies Record<string, LocationOccasion>;
