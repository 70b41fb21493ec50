import { groupedNamesOf, namesOf } from '@/foundation/namesOf';

// The host's slices and the SDK's share one store, and some of these texts occur on both sides:
// an action of either then reaches the slices of both. The texts are fixed, letter case included.

/** What a REST action's name ends in before the request, on success and on failure. */
export { API_STATE } from '@/foundation/http/followRequest';

export const GET_REAL_GAMES = 'GET_REAL_GAMES';
export const GET_REAL_GAMES_VIA_WS = 'GET_REAL_GAMES_VIA_WS';
export const GET_JOINED_GAMES = 'GET_JOINED_GAMES';
export const GET_JOINED_GAMES_VIA_WS = 'GET_JOINED_GAMES_VIA_WS';
export const GET_PRACTICE_GAMES = 'GET_PRACTICE_GAMES';
export const GET_PRIVATE_REAL_GAMES = 'GET_PRIVATE_REAL_GAMES';
export const GET_PRIVATE_PRACTICE_GAMES = 'GET_PRIVATE_PRACTICE_GAMES';
export const GET_TOURNAMENTS = 'GET_TOURNAMENTS';
export const JOIN_TOURNAMENT = 'JOIN_TOURNAMENT';
export const WITHDRAW_TOURNAMENT = 'WITHDRAW_TOURNAMENT';
export const GET_TOURNAMENT_DETAILS = 'GET_TOURNAMENT_DETAILS';
export const GET_TOURNAMENT_FAQS = 'GET_TOURNAMENT_FAQS';
export const GET_USER_SUMMARY = 'GET_USER_SUMMARY';
export const GET_FREE_VARIANTS = 'GET_FREE_VARIANTS';
export const SUBMIT_LOCATION = 'SUBMIT_LOCATION';
export const CREATE_TABLE = 'CREATE_TABLE';
export const GET_PRIVATE_TABLE_DETAILS = 'GET_PRIVATE_TABLE_DETAILS';
export const AUTHORIZE_PARTNER = 'AUTHORIZE_PARTNER';
export const GET_VEXA_SDK_ACCESS_TOKEN = 'GET_VEXA_SDK_ACCESS_TOKEN';
export const GET_GAMEPLAY_CONFIG = 'GET_GAMEPLAY_CONFIG';
export const GET_APP_CONFIG = 'GET_APP_CONFIG';

export const SET_TOURNAMENTS_REMIND_ME_DETAILS = 'SET_TOURNAMENTS_REMIND_ME_DETAILS';
export const SET_RAPID_RUMMY_SELECTION_MAP = 'SET_RAPID_RUMMY_SELECTION_MAP';
export const UPDATE_LOADER = 'UPDATE_LOADER';
export const SET_PRACTICE_APP_RESTRICTION_MODAL_PROPERTIES =
  'SDK_SET_PRACTICE_APP_RESTRICTION_MODAL_PROPERTIES';

/** What the engine tells of each table. `tipsConfig` and `gameTableInfo` are REST actions. */
export const GAME_PLAY = {
  initializeTable: '@GAME_PLAY/INITIALIZE_TABLE',
  updateTable: '@GAME_PLAY/UPDATE_TABLE',
  currentTableId: '@GAME_PLAY/CURRENT_TABLE_ID',
  tipsConfig: '@GAME_PLAY/GET_GAME_TIPS',
  updateSplit: '@GAME_PLAY/UPDATE_SPLIT',
  updateHandDeck: '@GAME_PLAY/UPDATE_HAND_DECK',
  deleteTable: '@GAME_PLAY/DELETE_TABLE',
  gameTableInfo: '@GAME_PLAY/GAME_TABLE_INFO',
} as const;

export const GAME_PLAY_ROOM = {
  updateRoom: '@GAME_PLAY_ROOM/UPDATE_ROOM',
  setDoubleWindowVisibility: '@GAME_PLAY_ROOM/setDoubleWindowVisibility',
} as const;

/** What the table screens tell of their own view of a table. */
export const UI_GAME_PLAY = {
  ...groupedNamesOf('@UI_GAME_PLAY', [
    'initializeTable',
    'setMyCards',
    'setMyCardsObj',
    'setMyCardsProperties',
    'setMyCardsEntities',
    'updateMyCardProperties',
    'setSelectedCards',
    'setTableToken',
    'setPlayerMeAndRestPlayers',
    'setAlertMessage',
    'setTossWinnerAnnounced',
    'setPlayerCoordinates',
    'setPickCardSource',
    'setPickedCardId',
    'setScoreWindowVisibility',
    'setSplitScreenVisibility',
    'setUIGamePlayProperty',
    'setMySplitData',
    'setLeaveTableDialog',
    'setGameplaySystemSettings',
    'deleteDeadTables',
    'setScoreWindowInfoContent',
    'showPrivateTableInviteModal',
    'setShowHamburger',
    'setShowQuestModal',
  ]),
  setBrandModalInfo: '@UI_PLAYER_PROFILE/setBrandModalInfo',
} as const;

/** The flags of a table's view that `setUIGamePlayProperty` sets by name. */
export const UI_GAME_PLAY_PROPERTIES = namesOf([
  'isEliminatedFromPoolGame',
  'isShowModalVisible',
  'isCardMeldsVisible',
  'isPlayerMeOnTable',
  'isRejoinVisible',
  'rematchVisibility',
  'isRebuyVisible',
  'hasEveryoneDeclared',
  'isPrizeStructureVisible',
  'isTableHistoryVisible',
  'playerWinStatus',
  'isUpsellVisible',
  'isSplitControlVisible',
  'showLeaveTableMenu',
  'isRematchRequestExpired',
]);

/** The kinds of updates that the engine hands to the store. */
export const GAME_PLAY_UPDATE_TYPE = namesOf([
  'initializeTable',
  'updateRoom',
  'updateSplit',
  'updateTable',
  'updateHandDeck',
]);

export const GAME_ROOM_LOBBY_ACTIONS = groupedNamesOf('@GAME_ROOM_LOBBY_ACTIONS', [
  'SET_CURRENT_GAME',
  'SET_CURRENT_GAME_VARIANT',
  'SET_CURRENT_PRIVATE_TABLES_TAB',
  'SET_CURRENT_TOURNAMENT_FILTER',
  'SET_CURRENT_GAMES_SORT_ORDER',
  'SET_CURRENT_MAX_DEALS',
  'SET_INSUFFICIENT_BALANCE',
  'SET_INFORMATION_MODAL',
  'SET_VERIFY_KYC_MODAL_VISIBILITY',
]);

export const ADD_TABLE_MODAL_ACTIONS = groupedNamesOf('@ADD_TABLE_MODAL_ACTIONS', [
  'showAddTableModal',
  'hideAddTableModal',
]);

export const ADD_TABLE_BUTTON_ACTIONS = namesOf([
  'SET_ADD_TABLE_BUTTON_LAYOUT',
  'SET_SHOW_ADD_TABLE_BUTTON_ANIM',
]);

export const TOOLTIP_ACTIONS = groupedNamesOf('@SDK_TOOLTIP_ACTIONS', [
  'updateTooltip',
  'resetTooltip',
]);

/** What happens in the audio and video room of a private table. */
export const VEXA_SDK_ACTIONS = groupedNamesOf('@SDK_VEXA_SDK_ACTIONS', [
  'onConnecting',
  'onConnected',
  'onParticipantVideoTrackAdded',
  'onParticipantVideoTrackRemoved',
  'onParticipantAudioTrackAdded',
  'onParticipantAudioTrackRemoved',
  'onFailToConnect',
  'onDisconnect',
  'setUserAudioEnabledValue',
  'setUserVideoEnabledValue',
  'initialiseRoomDetails',
  'setLocalAudioEnabledValue',
  'setLocalVideoEnabledValue',
]);

export const HIDE_INFO_BEFORE_TOSS_ACTIONS = groupedNamesOf('@HIDE_INFO_BEFORE_TOSS_ACTIONS', [
  'setTableUiProperty',
  'setGameStartsLottie',
  'setDefaultGameStartsImageUri',
]);

export const NETWORK_STRENGTH_UPDATE_ACTIONS = { networkStrength: 'networkStrength' } as const;
