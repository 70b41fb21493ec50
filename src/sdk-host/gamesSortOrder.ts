/*
 * Keeps the chosen order of the stakes in storage under a single key. Neither function rejects: a
 * read that fails or finds no known order gives NEUTRAL, and a write that fails is logged.
 */
import { GAMES_SORT_ORDER } from '@/constants/lobby';
import { Logger } from '@/core/logger';
import { storage } from '@/platform/storage';

const KEY = 'GAMES_SORT_ORDER_AS';

type GamesSortOrder = (typeof GAMES_SORT_ORDER)[keyof typeof GAMES_SORT_ORDER];

/**
 * Looks among the keys while the type names the values, so both must be spelt alike.
 */
const isOrder = (text: string | null): text is GamesSortOrder =>
  text !== null && Object.hasOwn(GAMES_SORT_ORDER, text);

/** In which order the player wants the stakes: the lobby and the game table share it. */
export async function getASCurrentGamesSortOrder(): Promise<GamesSortOrder> {
  try {
    const stored = await storage.getItem(KEY);
    return isOrder(stored) ? stored : GAMES_SORT_ORDER.NEUTRAL;
  } catch (error) {
    Logger.write('Sort order not read', error);
    return GAMES_SORT_ORDER.NEUTRAL;
  }
}

export async function setASCurrentGamesSortOrder(order: GamesSortOrder): Promise<void> {
  try {
    await storage.setItem(KEY, order);
  } catch (error) {
    Logger.write('Sort order not stored', error);
  }
}
