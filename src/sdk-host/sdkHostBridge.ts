/*
 * Hands the gameplay SDK one object of callbacks, through which a table reaches the rest of the
 * app for navigation, analytics, invitations, the calendar and the components it shows. Changes of
 * screen go out as appNavigation events, so this code holds no navigator of its own. Flags are
 * read from the store when a callback runs, not when the bridge is built, so a changed
 * configuration counts from the next call. Component getters that depend on a flag give null while
 * it is off.
 */
import { NAVIGATION_ROUTES, type SDKCallbacks } from '@gameplay-sdk';
import { AppFlavor } from '@/constants/appIdentity';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { WIN_TYPE_SCREEN_MAPING } from '@/constants/lobby';
import type { LocationPrompt } from '@/constants/location';
import { ROUTES, type RouteName } from '@/constants/routes';
import {
  PRACTICE_APP_REDIRECT_WEBSITE_URL,
  PrivateTablesInviteImage,
} from '@/constants/webAddresses';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { appEventEmitter } from '@/core/appEventEmitter';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { lookUp } from '@/foundation/lookUp';
import { KYCVerificationGameTableModal } from '@/kyc/KYCVerificationGameTableModal';
import { gameplayLeaderboardComponents } from '@/leaderboards/tableComponents';
import { setCurrentGamesSortOrder } from '@/lobby/lobbyActions';
import ResourceController, { formatText } from '@/locale';
import { restartScript } from '@/platform/app';
import { buildConfig } from '@/platform/build';
import { lockOrientation } from '@/platform/screen';
import { PlayerMileStoneIcon } from '@/players/PlayerMileStoneIcon';
import { PlayerProfileTooltip } from '@/players/PlayerProfileTooltip';
import { PlayerProfileModal } from '@/players/routes';
import { BonusHourHandle } from '@/quests/BonusHourHandle';
import { bonusHourNudge } from '@/quests/bonusHourNudge';
import { MissionsIcon } from '@/quests/MissionsIcon';
import { BonusHourGameTableModal, GamePlayQuests } from '@/quests/routes';
import { sharingPrivateReferralLink } from '@/referral/referralSharing';
import { store } from '@/store';
import { getAppConfigFromStore, getEnablePlayerProfile, getIsInGameplay } from '@/store/selectors';
import { FAQsComponent } from '@/ui/FAQsComponent';
import { openDialer, openWebsite } from '@/utils/appLinks';
import { getUserLocationPermissionResponse } from '@/utils/position';
import { preStartPrivateTableChecks } from './featureGates';
import { getASCurrentGamesSortOrder, setASCurrentGamesSortOrder } from './gamesSortOrder';

type Params = Record<string, unknown>;

/**
 * The SDK's names for places outside the table, with the app's routes for them. A name that is
 * missing here, other than RESTART, is logged and leads nowhere.
 */
const screens: Readonly<Record<string, { route: RouteName; params?: Params }>> = {
  [NAVIGATION_ROUTES.LOBBY]: { route: ROUTES.Lobby },
  [NAVIGATION_ROUTES.ADD_CASH]: { route: ROUTES.Packs },
  [NAVIGATION_ROUTES.KYC]: { route: ROUTES.KYC, params: { source: KYC_PAGE_SOURCE.gamePlay } },
};

/** Leaves the game table for a screen of the app. */
async function navigate(name: string, params?: Params): Promise<void> {
  // A restart has no route, so it is dealt with before the screens. The lock is awaited first: the
  // script restarts only after it has resolved, and not at all if it rejects.
  if (name === NAVIGATION_ROUTES.RESTART) {
    await lockOrientation('portrait');
    restartScript();
    return;
  }
  // A late answer to a table that the player has left must not take them from where they are by now.
  if (name === NAVIGATION_ROUTES.LOBBY && !getIsInGameplay()) return;
  const screen = lookUp(screens, name);
  if (screen) {
    // Params of the screen are spread last and win: for KYC, { source: 'x', step: 1 } goes out
    // with step 1 but with the gamePlay source. Screens without params of their own pass the SDK's
    // on unchanged.
    appEventEmitter.emit('appNavigation', {
      route: screen.route,
      params: screen.params ? { ...params, ...screen.params } : params,
    });
  } else {
    Logger.write(`Received unhandled navigation action (${name}) from vantor`);
  }
}

/** What friends are sent who shall come to a private table. */
async function getInviteDetails(tableCode: string) {
  const referralCode = UserInfo.getInstance().getReferralCode();
  const link = referralCode && (await sharingPrivateReferralLink(referralCode));
  // An empty referral code skips the request and ends here as well. The caller gets a rejection,
  // never a message without a link.
  if (!link) {
    Logger.write('SdkInitializer, inside getInviteDetails catch block with error', 'No link');
    throw new Error('Failed to fetch referral link');
  }
  const message = ResourceController.get('PrivateTable.Invite.Message');
  return {
    message: formatText(message, tableCode, link),
    imageUrl: PrivateTablesInviteImage.WHATSAPP,
  };
}

/** Few players use the calendar, and nobody before the lobby is there. */
const calendar = () => import('@/lobby/tournamentCalendar');

/**
 * Both views come together or both are null, so a handle never appears without its modal. The
 * flavour is tested first, and other flavours do not read the flag.
 */
function getBrandHandleComponents() {
  const hasBonusHour =
    buildConfig.FLAVOR === AppFlavor.cash && getAppConfigFromStore().enableBonusHour;
  return hasBonusHour
    ? { handleView: BonusHourHandle, modalView: BonusHourGameTableModal }
    : { handleView: null, modalView: null };
}

/**
 * Wraps a component in a getter that asks for the flag at each call. Reading it while the bridge
 * is built would fix the answer at the moment this module loads.
 */
const ifProfilesAreOn =
  <Component>(component: Component) =>
  (): Component | null =>
    getEnablePlayerProfile() ? component : null;

/** What the app does for the gameplay SDK. */
export const sdkHostBridge: SDKCallbacks = {
  navigate,
  logEvent: (name, properties = {}) => tellCleverTap(name, properties),
  logMixpanelEvent: (name, properties = {}) => tellMixPanel(name, properties),
  reportAnomaly: (feature, key, value) => {
    const text = 'Anomaly reported from ZodozODE';
    Logger.writeToELK('gameplayAnomaly', text, feature, key, value);
    gressoClient.trackZodozODEAnomaly(feature, key, value);
  },
  getUserLocationPermissionResponse: ({ type, winType }) =>
    getUserLocationPermissionResponse({
      type,
      screenName: lookUp(WIN_TYPE_SCREEN_MAPING, winType),
    } as LocationPrompt),
  preStartPrivateTableChecks,
  getInviteDetails,
  getASCurrentGamesSortOrder,
  setASCurrentGamesSortOrder: (order) => {
    // The lobby behind the table reads what is stored only once.
    void store.dispatch(setCurrentGamesSortOrder(order));
    // The promise stands for the storage alone. It resolves even if the write fails, in which case
    // the new order holds in the store but is not there at the next start.
    return setASCurrentGamesSortOrder(order);
  },
  // The calendar module loads at the first use, so a failed import rejects here too. Whatever the
  // module answers is turned into a plain boolean.
  setTournamentEventInCalendar: async (tournamentId, event) =>
    !!(await (await calendar()).setTournamentEventInCalendar(tournamentId, event)),
  removeTournamentEventFromCalendar: async (tournamentId, event) =>
    (await calendar()).removeTournamentEventFromCalendar(tournamentId, event),
  getIsTestUserFlag: () => !!getAppConfigFromStore().experimentData?.isTestUser,
  getMissionsIconComponent: () => MissionsIcon,
  getGamePlayQuestsComponent: () => GamePlayQuests,
  gameplayLeaderboardComponents,
  getBrandHandleComponents,
  brandNudgeMessageCallbacks: () => bonusHourNudge,
  getBrandModalComponent: ifProfilesAreOn(PlayerProfileModal),
  getBrandTooltipComponent: ifProfilesAreOn(PlayerProfileTooltip),
  getBrandMileStoneComponent: ifProfilesAreOn(PlayerMileStoneIcon),
  // Null as well when the configuration has no KycFeatureMetaInfo at all.
  getKycVerificationModal: () =>
    getAppConfigFromStore().KycFeatureMetaInfo?.enableKYCMandatory
      ? KYCVerificationGameTableModal
      : null,
  getFAQsComponent: () => FAQsComponent,
  // Wrapped so that the fixed address is the only argument, whatever the SDK passes.
  handlePracticeAppVisitWebsiteRedirection: () => openWebsite(PRACTICE_APP_REDIRECT_WEBSITE_URL),
  handlePracticeAppGiveMissedCallFeature: openDialer,
};
