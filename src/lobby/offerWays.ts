/*
 * Turns the link number of a promotion into a move through the app. followOffer looks in ways
 * first, whose handlers may set lobby state in the store besides opening a screen, and falls back
 * on OffersDeeplinkMap, where a link stands for a bare route. The handlers are not awaited, so the
 * answer tells that the link is known, not that a screen is already open.
 */
import { WIDGET_PROMOTIONS } from '@/constants/banners';
import { OffersDeeplinkMap } from '@/constants/deepLinks';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { GAMES_TAB_INDEXES, LOBBY_TAB_INDEXES, REFERRAL_TAB_INDEXES } from '@/constants/lobby';
import { RewardType, VARIABLE_REWARDS_DEFAULT } from '@/constants/rewards';
import { ROUTES } from '@/constants/routes';
import { KYC_UI_STATUS } from '@/constants/serverCodes';
import { lookUp } from '@/foundation/lookUp';
import { store } from '@/store';
import { getKycReducerFromState } from '@/store/selectors';
import { getKYCUIStatus } from '@/utils/kycStatusHelpers';
import { openScreen } from '@/utils/openScreen';
import { openBonusHourGames, openExpressGames, openPool61Games, openRapidGames } from './gameWays';
import { setCurrentReferralTab, setMyReferralProgressVisibility } from './lobbyActions';
import { openGamesTab, openLobbyTab, openPrivateTables } from './lobbyWays';
import { getVqPromotions } from './promotionsApi';

/**
 * The KYC state is read at the moment of the press. Anything short of verified, judged from PAN,
 * bank and UPI together, leads to the KYC page, which is told that the player came from an offer.
 */
function openWithdrawal(): void {
  const { panStatus, bankStatus, upiStatus } = getKycReducerFromState();
  if (getKYCUIStatus(panStatus, bankStatus, upiStatus) === KYC_UI_STATUS.verified) {
    openScreen(ROUTES.WithdrawCash);
  } else {
    openScreen(ROUTES.KYC, { source: KYC_PAGE_SOURCE.offersTnC });
  }
}

/**
 * The tab is dispatched before the lobby is opened, so that the lobby need not show another
 * referral tab first.
 */
function openReferralTab(tab: number): void {
  void store.dispatch(setCurrentReferralTab(tab));
  openLobbyTab(LOBBY_TAB_INDEXES.referral);
}

function openReferralProgress(): void {
  void store.dispatch(setMyReferralProgressVisibility(true));
  openLobbyTab(LOBBY_TAB_INDEXES.referral);
}

/**
 * The lobby opens at once and does not wait for the promotions that are asked for afterwards.
 */
function openFreeGames(): void {
  openLobbyTab(LOBBY_TAB_INDEXES.games);
  void store.dispatch(getVqPromotions(true));
}

const firstToExpire = { show: VARIABLE_REWARDS_DEFAULT.SHOW_FIRST_EXPIRY };
const { games, wallet, earnMoney, referral, support } = LOBBY_TAB_INDEXES;

/**
 * Named constants and plain numbers share one key space, and of two equal keys the later entry
 * wins at run time, so a new number has to be checked against both. Link 5, for example, sets the
 * tournament tab and then the games side of the lobby, which the test sees as currentGamesTab 1
 * and currentLobbyTab 0.
 */
const ways: Partial<Record<number, () => unknown>> = {
  [WIDGET_PROMOTIONS.referralOffer]: () => openLobbyTab(referral),
  3: () => openLobbyTab(earnMoney),
  // The page of an offer's terms is empty without the offer.
  4: () => openLobbyTab(earnMoney),
  5: () => openGamesTab(GAMES_TAB_INDEXES.tournament),
  8: () => openLobbyTab(wallet),
  10: () => openLobbyTab(support),
  [WIDGET_PROMOTIONS.cashGamesTab]: () => openLobbyTab(games),
  [WIDGET_PROMOTIONS.withdrawal]: openWithdrawal,
  [WIDGET_PROMOTIONS.referralCTA]: () => openLobbyTab(referral),
  [WIDGET_PROMOTIONS.tournaments]: () => openGamesTab(GAMES_TAB_INDEXES.tournament),
  [WIDGET_PROMOTIONS.referralProgress]: openReferralProgress,
  [WIDGET_PROMOTIONS.privateTables]: openPrivateTables,
  [WIDGET_PROMOTIONS.freeGamesPopup]: openFreeGames,
  [WIDGET_PROMOTIONS.wallet]: () => openLobbyTab(wallet),
  [WIDGET_PROMOTIONS.tickets]: () =>
    openScreen(ROUTES.RewardsHistory, { rewardsType: RewardType.TICKETS }),
  [WIDGET_PROMOTIONS.earnMoney]: () => openLobbyTab(earnMoney),
  [WIDGET_PROMOTIONS.myInvitesInReferral]: () => openReferralTab(REFERRAL_TAB_INDEXES.myInvites),
  [WIDGET_PROMOTIONS.pool61Games]: openPool61Games,
  [WIDGET_PROMOTIONS.vorozEzaraGames]: openRapidGames,
  [WIDGET_PROMOTIONS.expressGames]: openExpressGames,
  [WIDGET_PROMOTIONS.referralLeaderBoard]: () => openReferralTab(REFERRAL_TAB_INDEXES.leaderBoard),
  [WIDGET_PROMOTIONS.bonusHourPlay]: openBonusHourGames,
  [WIDGET_PROMOTIONS.bonusHourGoToLobby]: openBonusHourGames,
  [WIDGET_PROMOTIONS.scratchCardsHistory]: () =>
    openScreen(ROUTES.ScratchCardsHistory, firstToExpire),
  [WIDGET_PROMOTIONS.spinTheWheelHistory]: () =>
    openScreen(ROUTES.SpinTheWheelHistory, firstToExpire),
  [WIDGET_PROMOTIONS.leaderboardTab]: () => openGamesTab(GAMES_TAB_INDEXES.leaderboard),
};

/** Goes where the button of a promotion leads, by the number of its link; a no means nowhere. */
export function followOffer(link: number): boolean {
  const way = lookUp(ways, link);
  const route = lookUp(OffersDeeplinkMap, link);
  // A link found in both tables follows its handler, and the bare route is ignored.
  if (way) way();
  else if (route) openScreen(route);
  // This tests the handler itself, not what it returned, so a handler without a result still
  // counts as a yes. NaN is in neither table: nothing opens and the answer is false.
  return !!(way ?? route);
}
