/*
 * Describes a player's profile with its games, and adds both profile actions to the Replies
 * interface by declaration merging, which types their replies. The records have string keys,
 * because object keys that are numbers become strings.
 */
import type { GET_PLAYER_MILESTONE, GET_PLAYER_PROFILE } from '@/core/actionTypes';

export interface PlayerLastGame {
  variantName: string;
  maxPlayers: number;
  entryFee: number;
  gameWon: boolean;
}

export interface PlayerProfileRecord {
  userName: string;
  isPanVerified: boolean;
  isBankVerified: boolean;
  /** Years since the player joined, while that is being celebrated. */
  mileStoneYear?: number;
  gamesWon: number;
  lastGames: PlayerLastGame[];
}

declare module '@/core/api/replies' {
  interface Replies {
    [GET_PLAYER_PROFILE]: { 'GET /playerProfile': Record<string, PlayerProfileRecord> };
    [GET_PLAYER_MILESTONE]: { 'GET /playerProfile': Record<string, PlayerProfileRecord> };
  }
}
