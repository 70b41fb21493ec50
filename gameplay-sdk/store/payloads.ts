/*
 * Ties the name of each store action to the type of what it carries. `Payloads` serves plain
 * actions, through `promiseCreator` and `on`; `ApiData` serves requests, through `apiCreator` and
 * `onRequest`, which add the suffixes for progress, success and failure to the name. The types
 * exist for the compiler alone: the folds cast what arrives, so a wrong entry here shows up as a
 * wrong value in a slice and not as an error.
 */
import type { HandDeckStateData } from '../engine/records/handDeckState';
import type { RoomStateData } from '../engine/records/roomState';
import type { SplitStateData } from '../engine/records/splitState';
import type { TableStateData } from '../engine/records/tableState';
import type { GamePlayConfigChange } from '../foundation/config/gamePlayConfig';
import type { UserProfile } from '../foundation/config/initParams';
import type {
  ADD_TABLE_BUTTON_ACTIONS,
  ADD_TABLE_MODAL_ACTIONS,
  AUTHORIZE_PARTNER,
  CREATE_TABLE,
  GAME_PLAY,
  GAME_PLAY_ROOM,
  GAME_ROOM_LOBBY_ACTIONS,
  GET_FREE_VARIANTS,
  GET_GAMEPLAY_CONFIG,
  GET_JOINED_GAMES,
  GET_JOINED_GAMES_VIA_WS,
  GET_PRACTICE_GAMES,
  GET_PRIVATE_PRACTICE_GAMES,
  GET_PRIVATE_REAL_GAMES,
  GET_PRIVATE_TABLE_DETAILS,
  GET_REAL_GAMES,
  GET_REAL_GAMES_VIA_WS,
  GET_TOURNAMENT_DETAILS,
  GET_TOURNAMENT_FAQS,
  GET_TOURNAMENTS,
  GET_USER_SUMMARY,
  GET_VEXA_SDK_ACCESS_TOKEN,
  HIDE_INFO_BEFORE_TOSS_ACTIONS,
  JOIN_TOURNAMENT,
  NETWORK_STRENGTH_UPDATE_ACTIONS,
  SET_PRACTICE_APP_RESTRICTION_MODAL_PROPERTIES,
  SET_RAPID_RUMMY_SELECTION_MAP,
  SET_TOURNAMENTS_REMIND_ME_DETAILS,
  SUBMIT_LOCATION,
  TOOLTIP_ACTIONS,
  UI_GAME_PLAY,
  UPDATE_LOADER,
  VEXA_SDK_ACTIONS,
  WITHDRAW_TOURNAMENT,
} from '../foundation/constants/actionTypes';
import type { GamesSortOrder } from '../foundation/constants/display';
import type { NetworkStrength } from '../foundation/constants/network';
import type { VorozEzaraSelectionMap } from '../foundation/gameTypeVariants';
import type {
  GameList,
  JoinedGames,
  PrivateGameListEntry,
  PrivateTableInfo,
} from '../lobby/gameLists';
import type { CardProperties, UiHand } from './records/hand';
import type { PreTossTable, Tooltip } from './records/overlays';
import type {
  AlertMessage,
  BrandModalInfo,
  GameplaySystemSettings,
  LeaveTableDialog,
  PlayerMeAndRestPlayers,
  ScoreWindowInfo,
  UiTable,
  ViewCoordinates,
} from './records/table';
import type {
  TournamentDetailsRecord,
  TournamentFAQs,
  TournamentJoin,
  TournamentList,
  TournamentReminders,
  TournamentWithdrawal,
} from './records/tournaments';
import type { FreeVariants, LocationCheckResult, UserSummary } from './records/user';

/**
 * Intersecting with `unknown` changes nothing, so a bare `OfTable` is just `{ tableId: number }`.
 */
type OfTable<Fields = unknown> = { tableId: number } & Fields;
/**
 * The list may be missing or null, and an id may be a number or a text. Since 7 and '7' differ
 * under `===`, ids need one common form before they are compared.
 */
type AliveTables = { aliveTables?: readonly (number | string)[] | null };

type OfRoom<Fields = unknown> = { vexaRoomName: VexaRoomName } & Fields;
/** A room bears its table's id; the room service writes it as a text. */
export type VexaRoomName = number | string;
/**
 * A removal names the track alone, without the participant who owned it.
 */
type TrackRemoved = OfRoom<{ track: { trackSid: string } }>;
type TrackAdded = TrackRemoved & { participant: { sid: string; identity: string } };

/** What every plain action of the store carries, by its type. */
export interface Payloads {
  [GAME_PLAY.initializeTable]: TableStateData;
  /**
   * Parts may be left out, but `common` must come with every update.
   */
  [GAME_PLAY.updateTable]: Partial<TableStateData> & Pick<TableStateData, 'common'>;
  /**
   * The bare id, without an object around it; `useShownTable` falls back on it where no screen
   * provides a table.
   */
  [GAME_PLAY.currentTableId]: number;
  /**
   * The record lies under `data`, so its fields cannot collide with `tableId`.
   */
  [GAME_PLAY.updateSplit]: OfTable<{ data: SplitStateData }>;
  [GAME_PLAY.updateHandDeck]: OfTable<{ data: HandDeckStateData }>;
  [GAME_PLAY.deleteTable]: AliveTables;
  [GAME_PLAY_ROOM.updateRoom]: RoomStateData;
  [GAME_PLAY_ROOM.setDoubleWindowVisibility]: boolean;
  [NETWORK_STRENGTH_UPDATE_ACTIONS.networkStrength]: NetworkStrength;

  [UI_GAME_PLAY.initializeTable]: OfTable;
  [UI_GAME_PLAY.deleteDeadTables]: AliveTables;
  /**
   * `Pick` takes name and type from `UiHand`, so this is `{ tableId, myCards }` and follows any
   * change made there.
   */
  [UI_GAME_PLAY.setMyCards]: OfTable<Pick<UiHand, 'myCards'>>;
  [UI_GAME_PLAY.setMyCardsObj]: OfTable<Pick<UiHand, 'myCardsObj'>>;
  [UI_GAME_PLAY.setMyCardsProperties]: OfTable<Pick<UiHand, 'myCardsProperties'>>;
  /**
   * Up to three views of the same hand in one action. Sent together, they spare subscribers a
   * state in which `myCards` has a card that `myCardsProperties` still lacks.
   */
  [UI_GAME_PLAY.setMyCardsEntities]: OfTable<{
    allEntities: Partial<Pick<UiHand, 'myCards' | 'myCardsObj' | 'myCardsProperties'>>;
  }>;
  /**
   * Two cards of a hand may share a code, so a single card is addressed by id and not by its
   * value.
   */
  [UI_GAME_PLAY.updateMyCardProperties]: OfTable<{
    cardId: string;
    cardProperties: Partial<CardProperties>;
  }>;
  [UI_GAME_PLAY.setSelectedCards]: OfTable<Pick<UiHand, 'selectedCards'>>;
  [UI_GAME_PLAY.setPickedCardId]: OfTable<Pick<UiHand, 'pickedCardId'>>;
  [UI_GAME_PLAY.setPlayerMeAndRestPlayers]: OfTable<{
    playerMeAndRestPlayers: PlayerMeAndRestPlayers;
  }>;
  [UI_GAME_PLAY.setAlertMessage]: OfTable<{ alertMessage: AlertMessage }>;
  /**
   * Carries no flag: the action itself is the news.
   */
  [UI_GAME_PLAY.setTossWinnerAnnounced]: OfTable;
  [UI_GAME_PLAY.setPickCardSource]: OfTable<Pick<UiTable, 'pickCardSource'>>;
  /**
   * The id is a number here, while `playerViewCoordinates` has text keys; as a property key, 42
   * becomes '42'.
   */
  [UI_GAME_PLAY.setPlayerCoordinates]: OfTable<{ userId: number; coordinates: ViewCoordinates }>;
  [UI_GAME_PLAY.setScoreWindowVisibility]: OfTable<Pick<UiTable, 'scoreWindowVisibility'>>;
  [UI_GAME_PLAY.setSplitScreenVisibility]: OfTable<Pick<UiTable, 'splitScreenVisibility'>>;
  /**
   * The two fields are typed independently, so the compiler accepts a value that belongs to
   * another property. The sender has to match them.
   */
  [UI_GAME_PLAY.setUIGamePlayProperty]: OfTable<{
    property: keyof UiTable;
    value: UiTable[keyof UiTable];
  }>;
  /**
   * Both fields are required, so a share is never sent without saying whether the split was
   * rejected.
   */
  [UI_GAME_PLAY.setMySplitData]: OfTable<Pick<UiTable, 'mySplitData' | 'isSplitRejected'>>;
  [UI_GAME_PLAY.setLeaveTableDialog]: OfTable<{ leaveTableDialog: LeaveTableDialog }>;
  [UI_GAME_PLAY.setShowHamburger]: OfTable<Pick<UiTable, 'showHamburger'>>;
  /**
   * The payload says `showQuest`, the table's field is `showQuests`; a fold has to map one to the
   * other.
   */
  [UI_GAME_PLAY.setShowQuestModal]: OfTable<{ showQuest: boolean }>;
  /**
   * In `UiTable` the token and the invite flag lie one level down, in `privateTable`, so a fold
   * must keep the one while it sets the other.
   */
  [UI_GAME_PLAY.setTableToken]: OfTable<{ tableToken: string }>;
  [UI_GAME_PLAY.showPrivateTableInviteModal]: OfTable<{ showInviteModal: boolean }>;
  [UI_GAME_PLAY.setScoreWindowInfoContent]: OfTable<{ scoreWindowInfoContent: ScoreWindowInfo }>;
  /**
   * This and the next payload have no `tableId`; they do not belong to a single table.
   */
  [UI_GAME_PLAY.setGameplaySystemSettings]: GameplaySystemSettings;
  [UI_GAME_PLAY.setBrandModalInfo]: BrandModalInfo;

  [GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_GAME]: number | null;
  [GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_GAME_VARIANT]: string;
  [GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_PRIVATE_TABLES_TAB]: number;
  [GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_TOURNAMENT_FILTER]: number;
  [GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_GAMES_SORT_ORDER]: GamesSortOrder;
  [GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_MAX_DEALS]: number;
  [GAME_ROOM_LOBBY_ACTIONS.SET_INFORMATION_MODAL]: {
    isInformationModalVisible: boolean;
    informationModalMessage: string;
    informationModalTitle: string;
  };
  [GAME_ROOM_LOBBY_ACTIONS.SET_INSUFFICIENT_BALANCE]: {
    isInsufficientBalanceVisible: boolean;
    insufficientBalanceMessage: string;
    balanceType: string;
    /** How many rupees are missing; 0 where that is not known. */
    minAmount: number;
  };
  [GAME_ROOM_LOBBY_ACTIONS.SET_VERIFY_KYC_MODAL_VISIBILITY]: {
    isVisible: boolean;
    message: string;
  };
  /**
   * `promiseCreator` still wants the key here, as `payload: undefined`.
   */
  [ADD_TABLE_MODAL_ACTIONS.showAddTableModal]: undefined;
  [ADD_TABLE_MODAL_ACTIONS.hideAddTableModal]: undefined;
  [ADD_TABLE_BUTTON_ACTIONS.SET_ADD_TABLE_BUTTON_LAYOUT]: Partial<
    Pick<ViewCoordinates, 'x' | 'y' | 'width' | 'height'>
  >;
  [ADD_TABLE_BUTTON_ACTIONS.SET_SHOW_ADD_TABLE_BUTTON_ANIM]: boolean;
  [UPDATE_LOADER]: { isLoading: boolean; message: string };
  [SET_PRACTICE_APP_RESTRICTION_MODAL_PROPERTIES]: {
    isVisible: boolean;
    modalTitle: string;
    detailsText: string;
  };
  [SET_RAPID_RUMMY_SELECTION_MAP]: VorozEzaraSelectionMap;
  [SET_TOURNAMENTS_REMIND_ME_DETAILS]: TournamentReminders;

  [TOOLTIP_ACTIONS.updateTooltip]: Partial<Tooltip>;
  [TOOLTIP_ACTIONS.resetTooltip]: undefined;
  /**
   * Even the payload may be absent, so a fold has to check for the table id before it uses it.
   */
  [HIDE_INFO_BEFORE_TOSS_ACTIONS.setTableUiProperty]:
    | { tableId?: number; data?: Partial<PreTossTable> }
    | undefined;
  [HIDE_INFO_BEFORE_TOSS_ACTIONS.setGameStartsLottie]: { lottie?: object | null };
  [HIDE_INFO_BEFORE_TOSS_ACTIONS.setDefaultGameStartsImageUri]: { imageUri: string | null };

  [VEXA_SDK_ACTIONS.initialiseRoomDetails]: OfRoom;
  [VEXA_SDK_ACTIONS.onConnecting]: OfRoom;
  [VEXA_SDK_ACTIONS.onConnected]: OfRoom;
  [VEXA_SDK_ACTIONS.onFailToConnect]: OfRoom;
  [VEXA_SDK_ACTIONS.onDisconnect]: OfRoom;
  /**
   * Video and audio share one shape; only the action's type tells which kind of track it is.
   */
  [VEXA_SDK_ACTIONS.onParticipantVideoTrackAdded]: TrackAdded;
  [VEXA_SDK_ACTIONS.onParticipantAudioTrackAdded]: TrackAdded;
  [VEXA_SDK_ACTIONS.onParticipantVideoTrackRemoved]: TrackRemoved;
  [VEXA_SDK_ACTIONS.onParticipantAudioTrackRemoved]: TrackRemoved;
  [VEXA_SDK_ACTIONS.setUserAudioEnabledValue]: OfRoom<{ userId: number; isAudioEnabled: boolean }>;
  [VEXA_SDK_ACTIONS.setUserVideoEnabledValue]: OfRoom<{ userId: number; isVideoEnabled: boolean }>;
  /**
   * Neither room nor user is named for the player's own microphone and camera.
   */
  [VEXA_SDK_ACTIONS.setLocalAudioEnabledValue]: { isAudioEnabled: boolean };
  [VEXA_SDK_ACTIONS.setLocalVideoEnabledValue]: { isVideoEnabled: boolean };
}

/** The `data` of every REST reply that passes through the store, by the name of its action. */
export interface ApiData {
  [GET_REAL_GAMES]: GameList;
  [GET_PRACTICE_GAMES]: GameList;
  /**
   * `onRequest` passes an empty object on when a success has no payload, so `games` can be
   * missing; `useJoinedCount` then counts 0 if the slice stores nothing.
   */
  [GET_JOINED_GAMES]: { games?: JoinedGames };
  [GET_PRIVATE_REAL_GAMES]: GameList<PrivateGameListEntry>;
  [GET_PRIVATE_PRACTICE_GAMES]: GameList<PrivateGameListEntry>;
  // The lobby feed sends the next two; they only ever succeed.
  [GET_REAL_GAMES_VIA_WS]: GameList;
  /**
   * The feed's field is `joinedGames`, while the REST reply above calls it `games`, so the two
   * need separate reading.
   */
  [GET_JOINED_GAMES_VIA_WS]: { joinedGames?: JoinedGames };
  [GET_USER_SUMMARY]: UserSummary;
  [GET_FREE_VARIANTS]: FreeVariants;
  [GET_TOURNAMENTS]: TournamentList;
  [JOIN_TOURNAMENT]: TournamentJoin;
  [WITHDRAW_TOURNAMENT]: TournamentWithdrawal;
  [GET_TOURNAMENT_DETAILS]: { tournament?: TournamentDetailsRecord };
  [GET_TOURNAMENT_FAQS]: TournamentFAQs;
  [SUBMIT_LOCATION]: LocationCheckResult;
  [CREATE_TABLE]: { tableId: number; tablePin: string; tableToken: string };
  [GET_PRIVATE_TABLE_DETAILS]: PrivateTableInfo;
  [AUTHORIZE_PARTNER]: UserProfile;
  [GET_GAMEPLAY_CONFIG]: GamePlayConfigChange;
  [GET_VEXA_SDK_ACCESS_TOKEN]: { token?: string };
  /** Texts by topic. */
  [GAME_PLAY.tipsConfig]: Record<string, string[]>;
  [GAME_PLAY.gameTableInfo]: {
    /** Labels with their values. */
    generalRules?: Record<string, string | number>;
    isTurbo?: boolean;
    speedVariant?: string;
  };
}
