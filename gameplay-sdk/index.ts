/*
 * Forms the public face of the SDK: what a host imports from the package root comes through here,
 * from constants and lobby helpers to hooks, components and the store. Loading it also has an
 * effect, since its last statements register two root components. Those two are imported but not
 * exported again, so through this entry they are reached by registered name and not by import.
 * Exports marked `type` leave nothing at run time, while the others load the modules behind them,
 * and those modules run before the registrations do.
 */
import { registerComponent } from '@/platform/registry';
import { GamePlayApp } from './standalone/GamePlayApp';
import { GamePlaySDK } from './standalone/GamePlaySDK';

export { GamesController } from './engine/GamesController';
export {
  DISPLAY_STATES,
  GAME_TABLE_STATES,
  GAME_TYPE,
  TIMER_TYPE,
  USER_STATUS,
  VARIANT_TYPE,
} from './engine/protocol/enums';
export { RUMMY_SDK_IMAGE_TYPES } from './foundation/assets/imageTypes';
export { SDK_ERROR_CODES } from './foundation/constants/errors';
export {
  GAME_TYPE_NAME_MAP,
  GAME_TYPES_IDENTIFIER,
  GAME_VARIANTS,
  PRACTICE_GAME_TYPES,
  PRIVATE_PRACTICE_GAME_TYPES,
  PRIVATE_REAL_GAME_TYPES_MAP,
  REAL_GAME_TYPES,
  REAL_GAME_TYPES_MAP,
  TABLE_TYPE,
} from './foundation/constants/gameTypes';
export {
  HIDING_INFO_BEFORE_TOSS_TABLE_STATES,
  NAVIGATION_ROUTES,
} from './foundation/constants/host';
export { TOURNAMENT_REFRESH_INTERVAL } from './foundation/constants/limits';
export {
  TARQUEL_ERROR_CODES,
  TOURNAMENT_JOIN_ERROR_CODES,
} from './foundation/constants/serverCodes';
export {
  TOURNAMENT_CALENDAR_EVENTS_TYPES,
  TOURNAMENT_ENTRY_FEE_TYPE,
  TOURNAMENT_PRIZE_TYPE,
  TOURNAMENT_ROUND_NAME,
  TOURNAMENT_STATUS_MAP,
} from './foundation/constants/tournaments';
export { SdkSentryEvents } from './foundation/crashReports';
export type { SDKCallbacks } from './foundation/hostCallbacks';
export { HostTexts } from './foundation/locale/hostTexts';
export { type Refusal, readRefusal, toOutcome } from './foundation/refusal';
export { UserInfo } from './foundation/UserInfo';
export { getDefaultVibrationSetting } from './foundation/vibrationSetting';
export type { Answer } from './host/answers';
export { RummyGameSDK } from './host/RummyGameSDK';
export {
  forgetTournamentReminders,
  setTournamentRemindMeClickedInStorage,
} from './host/tournamentReminders';
export {
  type GameListEntry,
  getNormalisedGameType,
  getNumberOfJoinedPrivateGames,
  type PrivateGameListEntry,
  type PrivateTableInfo,
} from './lobby/gameLists';
export {
  areRapidGamesChosen,
  areRapidGamesOffered,
  chooseRapidGames,
  getGameTypeToVorozEzaraVariantsPresentMap,
  isExpressGamesPresent,
  setVorozEzaraSelectionMapInStateAndAS,
  setVorozEzaraSelectionMapInStateFromAS,
} from './lobby/rapidGames';
export {
  factsOf,
  friendsStakeOf,
  gameCashFor,
  isDeals,
  isPoints,
  keyOf,
  privateStakeOf,
  type Stake,
  stakesOf,
} from './lobby/stakes';
export { CardFrame } from './lobby/tournament/CardFrame';
export { DetailsBody } from './lobby/tournament/DetailsBody';
export { FilterBar } from './lobby/tournament/FilterBar';
export { PrizeHeader } from './lobby/tournament/PrizeHeader';
export { StepRow } from './lobby/tournament/StepRow';
export { TournamentConfettiCard } from './lobby/tournament/TournamentConfettiCard';
export { TournamentInfo } from './lobby/tournament/TournamentInfo';
export { changeEntry, findOwnTable } from './lobby/tournamentEntry';
export { beginErrand, isOnErrand } from './lobby/tournamentErrands';
export {
  commissionText,
  entryOf,
  entryText,
  faqKindOf,
  isWaitingForFree,
  stepOf,
} from './lobby/tournamentRules';
export {
  getEmptyTournamentFilterDescriptionAndAction,
  getImageAndMessageFromFooterMessage,
  getSitAndGoTimeContainerStrings,
  getTournamentsOrderedByFilter,
} from './lobby/tournaments';
export { type FreeGame, isFreeNow, useFreeGames } from './lobby/useFreeGames';
export {
  type Game,
  type GameSelection,
  useGameChoice,
  usePracticeChoice,
} from './lobby/useGameChoice';
export { reloadGames, useGameLists } from './lobby/useGameLists';
export { type PrivateGame, reloadPrivateGames, usePrivateGames } from './lobby/usePrivateGames';
export { areExpressGamesOffered, useStakeFilter } from './lobby/useStakeFilter';
export { gameReducers, type SdkState } from './store/gameReducers';
export type { TournamentRecord, TournamentWin } from './store/records/tournaments';
export { GamePlayReduxStore } from './store/storeHolder';
export { GamePlay, prepareGamePlay } from './table';
export { forgetMediaChoice } from './table/audioVideo/mediaChoice';
export { cardName } from './table/cards/cardName';
export { JoinedTable } from './table/switcher/JoinedTable';
export { nameOfTable } from './table/switcher/nameOfTable';
export { TablesFromLobby } from './table/switcher/TablesFromLobby';
export { useCallingTables } from './table/switcher/useTablesOnTurn';

// A native host starts the SDK by these names.
registerComponent('GamePlaySDK', GamePlaySDK);
// The string and the component are bound only by this call. The component may be renamed or moved
// freely as long as the string stays, because a native host looks up the string and no type check
// covers that side. Changing the string needs the same change in the host, or the host finds
// nothing under the old name. Both calls stand at the top level, so importing even a single
// constant from this entry registers both components; moved into a function, they would wait for
// someone to call it.
registerComponent('GamePlayApp', GamePlayApp);
