import {
  GAME_TYPES_IDENTIFIER,
  GamesController,
  setVorozEzaraSelectionMapInStateAndAS,
  setVorozEzaraSelectionMapInStateFromAS,
} from '@gameplay-sdk';
import { EXPRESS_TABS, GAME_TYPES_BASE_VALUE, GAMES_TAB_INDEXES } from '@/constants/lobby';
import { showLoading } from '@/core/api/apiCreator';
import ResourceController from '@/locale';
import { store } from '@/store';
import { setCurrentGameType, setCurrentGameVariant, setCurrentMaxDeals } from './lobbyActions';
import { openGamesTab } from './lobbyWays';
import { getUpdatedDataOnRummyPromotionBannerClick } from './rapidChoice';

const openGames = () => openGamesTab(GAMES_TAB_INDEXES.games);

export function openPool61Games(): void {
  void store.dispatch(setCurrentGameType(GAME_TYPES_IDENTIFIER.Pool61));
  openGames();
}

export function openExpressGames(): void {
  void store.dispatch(setCurrentGameType(GAME_TYPES_IDENTIFIER.Deals));
  void store.dispatch(setCurrentMaxDeals(EXPRESS_TABS.deal1));
  openGames();
}

async function chooseRapidGames(): Promise<void> {
  // What was chosen for other games must be there before it is written back.
  await setVorozEzaraSelectionMapInStateFromAS();
  const { gameType, gameVariant, vorozEzaraSelectionMap } =
    getUpdatedDataOnRummyPromotionBannerClick();
  if (!gameType || !gameVariant) return;
  // A game opens with the number of players that was stored for it last.
  await GamesController.setGameTypeVariantInAsyncStorage(
    GAME_TYPES_BASE_VALUE.Real + gameType,
    `${gameVariant}`,
  );
  void store.dispatch(setCurrentGameType(gameType));
  void store.dispatch(setCurrentGameVariant(`${gameVariant}`));
  await setVorozEzaraSelectionMapInStateAndAS(vorozEzaraSelectionMap);
}

/** Opens the first game that can be played rapidly, with the others filtered out. */
export async function openRapidGames(): Promise<void> {
  const text = ResourceController.get('Loader.Message.FilteringGames');
  void store.dispatch(showLoading(true, text));
  openGames();
  try {
    await chooseRapidGames();
  } finally {
    void store.dispatch(showLoading(false));
  }
}
