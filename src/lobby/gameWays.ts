import {
  chooseRapidGames,
  GAME_TYPES_IDENTIFIER,
  GAME_VARIANTS,
  GamesController,
} from '@gameplay-sdk';
import { EXPRESS_TABS, GAME_TYPES_BASE_VALUE, GAMES_TAB_INDEXES } from '@/constants/lobby';
import ResourceController from '@/locale';
import { store } from '@/store';
import { underLoader } from '@/utils/underLoader';
import { setCurrentGameType, setCurrentGameVariant, setCurrentMaxDeals } from './lobbyActions';
import { openGamesTab } from './lobbyWays';
import { findRapidGame } from './rapidGames';

const openGames = () => openGamesTab(GAMES_TAB_INDEXES.games);

export function openPool61Games(): void {
  void store.dispatch(setCurrentGameType(GAME_TYPES_IDENTIFIER.Pool61));
  openGames();
}

/** A game opens with the number of players that was stored for it last. */
async function chooseGame(gameType: number, players: string): Promise<void> {
  await GamesController.setGameTypeVariantInAsyncStorage(
    GAME_TYPES_BASE_VALUE.Real + gameType,
    players,
  );
  void store.dispatch(setCurrentGameType(gameType));
  void store.dispatch(setCurrentGameVariant(players));
}

/** Only Deals for two has games of one deal. */
export function openExpressGames(): Promise<void> {
  void store.dispatch(setCurrentMaxDeals(EXPRESS_TABS.deal1));
  openGames();
  return chooseGame(GAME_TYPES_IDENTIFIER.Deals, GAME_VARIANTS.twoPlayer);
}

/** Points for six: the games that the bonus hour counts. */
export function openBonusHourGames(): Promise<void> {
  openGames();
  return chooseGame(GAME_TYPES_IDENTIFIER.Points, GAME_VARIANTS.sixPlayer);
}

async function chooseRapidGame(): Promise<void> {
  const game = findRapidGame();
  if (!game) return;
  const { gameType, players } = game;
  await chooseGame(gameType, players);
  await chooseRapidGames(gameType, players, true);
}

/** Opens the first game that can be played rapidly, with the others filtered out. */
export const openRapidGames = (): Promise<void> =>
  underLoader(() => {
    openGames();
    return chooseRapidGame();
  }, ResourceController.get('Loader.Message.FilteringGames'));
