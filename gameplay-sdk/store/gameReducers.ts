/*
 * Gathers the reducers of the SDK's slices into one object whose keys become the keys of the
 * state. `combineReducers` gives each reducer just the part under its own key, and the selectors
 * in the hooks read by the same names, for example `state.gamePlayReducer.currentTableId`. A key
 * is therefore part of the contract with every reader, not merely an import name.
 */
import { gamePlayRoomReducer, networkStrengthReducer } from './slices/connections';
import {
  joinedGamesReducer,
  practiceGamesReducer,
  privateGamesReducer,
  realGamesReducer,
  vorozEzaraReducer,
} from './slices/gameLists';
import { gamePlayHandDeckReducer, gamePlayReducer, gamePlaySplitReducer } from './slices/gamePlay';
import {
  addTableButtonAnimReducer,
  addTableButtonReducer,
  addTableModalReducer,
  gameRoomLobbyReducer,
  informationModalReducer,
  insufficientBalanceReducer,
  loaderReducer,
  practiceAppRestrictionModalReducer,
  sdkVerifyKYCModalReducer,
} from './slices/lobby';
import { hidingInfoBeforeTossReducer, tooltipReducer } from './slices/overlays';
import { gameTableInfoReducer, tipsReducer } from './slices/tableTexts';
import {
  tournamentDetailsReducer,
  tournamentFAQsReducer,
  tournamentReducer,
} from './slices/tournaments';
import { uiGamePlayReducer, uiHandDeckReducer, uiPlayerReducer } from './slices/uiTables';
import { freeVariantReducer, userSummaryReducer } from './slices/user';
import { vexaSdkReducer } from './slices/vexaRooms';

/** The SDK's part of the store. A host combines it with its own; where both have a key, this one wins. */
export const gameReducers = {
  gamePlayHandDeckReducer,
  uiGamePlayReducer,
  uiHandDeckReducer,
  uiPlayerReducer,
  gamePlaySplitReducer,
  gameTableInfoReducer,
  networkStrengthReducer,
  joinedGamesReducer,
  practiceGamesReducer,
  realGamesReducer,
  vorozEzaraReducer,
  gamePlayRoomReducer,
  gamePlayReducer,
  tipsReducer,
  gameRoomLobbyReducer,
  addTableModalReducer,
  loaderReducer,
  userSummaryReducer,
  freeVariantReducer,
  tooltipReducer,
  privateGamesReducer,
  vexaSdkReducer,
  tournamentDetailsReducer,
  tournamentReducer,
  tournamentFAQsReducer,
  insufficientBalanceReducer,
  informationModalReducer,
  sdkVerifyKYCModalReducer,
  practiceAppRestrictionModalReducer,
  addTableButtonReducer,
  addTableButtonAnimReducer,
  hidingInfoBeforeTossReducer,
};

/**
 * Derived from the object above, so a reducer added there appears here by itself, and a renamed
 * key makes typed selectors that use the old one fail to compile. Each part has the type its
 * reducer returns. Keys that a host adds are not in it.
 */
export type SdkState = {
  [Key in keyof typeof gameReducers]: ReturnType<(typeof gameReducers)[Key]>;
};
