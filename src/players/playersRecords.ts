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
