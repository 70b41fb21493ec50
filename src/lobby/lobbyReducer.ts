/*
 * Defines the lobby's part of the store: promotions that start from built-in content, a popup the
 * app makes itself, and settings such as tabs, the chosen game and visible popups. The promotion
 * slices are told apart by the promotion kind in their action prefix, and the lobby kind feeds two
 * of them. The settings go through a table from action type to state field. A new setting
 * therefore needs a field, a payload type, an initial value and a row in that table.
 */
import { PromotionsType } from '@/constants/banners';
import {
  GAMES_SORT_ORDER,
  GAMES_TAB_INDEXES,
  LOBBY_TAB_INDEXES,
  OFFERS_TAB_INDEXES,
  PRIVATE_TABLES_TAB_INDEXES,
  REFERRAL_TAB_INDEXES,
} from '@/constants/lobby';
import { LOBBY_POPUP_TYPES } from '@/constants/tooltips';
import { GET_PROMOTION, RESET_VQ_PROMOTIONS, SET_VQ_PROMOTIONS } from '@/core/actionTypes';
import {
  SET_CURRENT_GAME,
  SET_CURRENT_GAME_VARIANT,
  SET_CURRENT_GAMES_SORT_ORDER,
  SET_CURRENT_GAMES_TAB,
  SET_CURRENT_LOBBY_TAB,
  SET_CURRENT_MAX_DEALS,
  SET_CURRENT_OFFERS_TAB,
  SET_CURRENT_PRIVATE_TABLES_TAB,
  SET_CURRENT_REFERRAL_TAB,
  SET_CURRENT_TOURNAMENT_FILTER,
  SET_LOBBY_SURPRISE_POPUP_VISIBILITY,
  SET_MY_REFERRAL_PROGRESS_VISIBILITY,
  SET_QUEST_ID_TO_SCROLL_TO,
  SET_REGISTRATION_GIFT_MODAL_VISIBILITY,
} from '@/core/actionTypes/uiActionTypes';
import { apiSlice, keepUnchanged } from '@/store/apiSlice';
import { fieldSlice, slice } from '@/store/slice';
import {
  builtInBanners,
  builtInPromotions,
  builtInWidgets,
  onboardingImage,
} from './lobbyDefaults';
import type { LobbyPromotions, OnboardingPopup } from './promotionsRecords';

interface LobbyState {
  /** 1 Points, 2 Pool 101, 3 Pool 201, 4 Deals, 5 Pool 61. */
  currentGameType: number | null;
  /** Player count, as text. */
  currentGameVariant: string;
  /**
   * The tab fields hold indexes from the matching tables in the lobby constants, and the initial
   * state takes its values from there too.
   */
  currentLobbyTab: number;
  currentOffersTab: number;
  currentGamesTab: number;
  currentReferralTab: number;
  isRegistrationGiftModalVisible: boolean;
  referralProgressVisibility: boolean;
  surprisePopupVisibility: boolean;
  currentPrivateTablesTab: number;
  currentTournamentFilter: number;
  /**
   * Typed by the keys of GAMES_SORT_ORDER, while the initial state stores one of its values, so
   * the value of NEUTRAL has to be one of those keys as well.
   */
  currentGamesSortOrder: keyof typeof GAMES_SORT_ORDER;
  questIdToScrollTo: number;
  currentMaxDeals: number;
}

/**
 * Merges these entries into the StorePayloads interface of storeHolder. The payloads are looked up
 * in LobbyState by field, so changing a field's type changes its action's payload with it. The
 * action types must be constants with literal types, since a plain string can't be a key here.
 */
declare module '@/core/storeHolder' {
  interface StorePayloads {
    [SET_VQ_PROMOTIONS]: { preClaimed?: boolean } | undefined;
    [RESET_VQ_PROMOTIONS]: undefined;
    [SET_CURRENT_GAME]: LobbyState['currentGameType'];
    [SET_CURRENT_GAME_VARIANT]: LobbyState['currentGameVariant'];
    [SET_CURRENT_LOBBY_TAB]: LobbyState['currentLobbyTab'];
    [SET_CURRENT_OFFERS_TAB]: LobbyState['currentOffersTab'];
    [SET_CURRENT_GAMES_TAB]: LobbyState['currentGamesTab'];
    [SET_CURRENT_REFERRAL_TAB]: LobbyState['currentReferralTab'];
    [SET_REGISTRATION_GIFT_MODAL_VISIBILITY]: LobbyState['isRegistrationGiftModalVisible'];
    [SET_MY_REFERRAL_PROGRESS_VISIBILITY]: LobbyState['referralProgressVisibility'];
    [SET_LOBBY_SURPRISE_POPUP_VISIBILITY]: LobbyState['surprisePopupVisibility'];
    [SET_CURRENT_PRIVATE_TABLES_TAB]: LobbyState['currentPrivateTablesTab'];
    [SET_CURRENT_TOURNAMENT_FILTER]: LobbyState['currentTournamentFilter'];
    [SET_CURRENT_GAMES_SORT_ORDER]: LobbyState['currentGamesSortOrder'];
    [SET_QUEST_ID_TO_SCROLL_TO]: LobbyState['questIdToScrollTo'];
    [SET_CURRENT_MAX_DEALS]: LobbyState['currentMaxDeals'];
  }
}

/**
 * Built on the same action prefix as lobbyBannersReducer, so both follow the same lobby requests.
 * Changing the prefix in one place only would let the two drift apart.
 */
export const lobbyPromotionsReducer = apiSlice(`${GET_PROMOTION}_${PromotionsType.LOBBY}`, {
  loading: 'promotionsLoading',
  data: 'promotionsData',
  errors: 'promotionsErrors',
  initial: builtInPromotions,
  forgetErrors: 'never',
});

/**
 * Its field names differ from those of the other promotion slices, down to the singular
 * lobbyBannersError, so their selectors can't be reused here.
 */
export const lobbyBannersReducer = apiSlice(`${GET_PROMOTION}_${PromotionsType.LOBBY}`, {
  loading: 'lobbyBannersLoading',
  data: 'lobbyBannersData',
  errors: 'lobbyBannersError',
  initial: builtInBanners,
  keep: keepUnchanged<LobbyPromotions>,
});

/**
 * Has the same field names as lobbyPromotionsReducer but follows the widget kind. Only the slice
 * that is read tells the two apart.
 */
export const widgetPromotionsReducer = apiSlice(`${GET_PROMOTION}_${PromotionsType.WIDGET}`, {
  loading: 'promotionsLoading',
  data: 'promotionsData',
  errors: 'promotionsErrors',
  initial: builtInWidgets,
});

/** The one popup that the app brings itself: the welcome to the cash app. */
export const vqPromotionsReducer = slice(
  { vqPromotionsData: [] as OnboardingPopup[] },
  {
    // Replaces the list instead of adding to it, so setting it twice still leaves one popup. The
    // payload may be missing, and then preClaimed is undefined.
    [SET_VQ_PROMOTIONS]: (payload) => ({
      vqPromotionsData: [
        {
          imageCdnPath: onboardingImage,
          isPopup: true,
          promoType: LOBBY_POPUP_TYPES.userOnboarding,
          preClaimed: payload?.preClaimed,
        },
      ],
    }),
    [RESET_VQ_PROMOTIONS]: () => ({ vqPromotionsData: [] }),
  },
);

/**
 * Each row of the second table names the field that belongs to an action, so a wrong pairing would
 * change another setting. The initial values work together: while currentGameType is null,
 * lobbyProperties reports 'NA' for the deals although currentMaxDeals is already 2; once the type
 * is Deals, the same 2 is reported as '2 deal'.
 */
export const lobbyReducer = fieldSlice<LobbyState>(
  {
    currentGameType: null,
    currentGameVariant: '',
    currentLobbyTab: LOBBY_TAB_INDEXES.games,
    currentOffersTab: OFFERS_TAB_INDEXES.offers,
    currentGamesTab: GAMES_TAB_INDEXES.games,
    currentReferralTab: REFERRAL_TAB_INDEXES.referFriends,
    isRegistrationGiftModalVisible: false,
    referralProgressVisibility: false,
    surprisePopupVisibility: false,
    currentPrivateTablesTab: PRIVATE_TABLES_TAB_INDEXES.create,
    currentTournamentFilter: 0,
    currentGamesSortOrder: GAMES_SORT_ORDER.NEUTRAL,
    questIdToScrollTo: 0,
    currentMaxDeals: 2,
  },
  {
    [SET_CURRENT_GAME]: 'currentGameType',
    [SET_CURRENT_GAME_VARIANT]: 'currentGameVariant',
    [SET_CURRENT_LOBBY_TAB]: 'currentLobbyTab',
    [SET_CURRENT_OFFERS_TAB]: 'currentOffersTab',
    [SET_CURRENT_GAMES_TAB]: 'currentGamesTab',
    [SET_CURRENT_REFERRAL_TAB]: 'currentReferralTab',
    [SET_REGISTRATION_GIFT_MODAL_VISIBILITY]: 'isRegistrationGiftModalVisible',
    [SET_MY_REFERRAL_PROGRESS_VISIBILITY]: 'referralProgressVisibility',
    [SET_LOBBY_SURPRISE_POPUP_VISIBILITY]: 'surprisePopupVisibility',
    [SET_CURRENT_PRIVATE_TABLES_TAB]: 'currentPrivateTablesTab',
    [SET_CURRENT_TOURNAMENT_FILTER]: 'currentTournamentFilter',
    [SET_CURRENT_GAMES_SORT_ORDER]: 'currentGamesSortOrder',
    [SET_QUEST_ID_TO_SCROLL_TO]: 'questIdToScrollTo',
    [SET_CURRENT_MAX_DEALS]: 'currentMaxDeals',
  },
);
