/*
 * Describes the game history reply, from the list through its games and their deals down to each
 * player's score row, and ties it to its action.
 */
import type { GET_MY_GAMES } from '@/core/actionTypes';

export interface MyGamesScoreRow {
  userId: number | string;
  displayName: string;
  state: 'Won' | 'Lost' | 'Dropped';
  /** Groups are divided by ":", the cards of a group by ",". */
  cards: string;
  score: number;
  finalScore?: number;
  amount?: number;
}

export interface MyGamesDeal {
  joker?: string;
  orderedScoreList: MyGamesScoreRow[];
}

export interface MyGamesItem {
  gameId: number | string;
  tableId: number | string;
  variantType: number;
  endTime: number;
  entryFee: number;
  numberOfDeals: number;
  maxPlayers: number;
  winAmount: number;
  gameCancelled: boolean;
  users: unknown;
  deals: MyGamesDeal[];
}

export interface MyGamesData {
  myGamesListLimit?: { daysLimit: number; gamesLimit: number };
  myGamesList?: MyGamesItem[] | null;
}

/**
 * Merges the reply type into the shared interface. The key pairs method and path, so it has to
 * follow the request when either changes.
 */
declare module '@/core/api/replies' {
  interface Replies {
    [GET_MY_GAMES]: { 'GET /game/history': MyGamesData };
  }
}
