import type { Account } from './accounts';
import type { Variant } from './variants';

/** What the lists of the lobby, and the tester, ask the game servers. */
export interface GameServers {
  tablesOf(userId: number): JoinedTable[];
  playersAt(variantId: number): number;
  openPrivateTable(host: Account, variant: Variant, options: Record<string, unknown>): PrivateTable;
  /** Seats friends at a private table of the first of them, who may then begin. */
  seatFriends(friends: readonly Account[], variant: Variant): void;
  /** Seats bots, who play one game among themselves. */
  playAmongBots(variant: Variant, bots: readonly Bot[]): void;
  /** Plays a whole game between the player and bots, which is over when this returns. */
  playAtOnce(player: Account, variant: Variant): void;
  /** Finds a private table by its pin or its token. */
  findPrivateTable(code: string): PrivateTable | undefined;
  /**
   * The table's information sheet; nothing when the table is gone. The code of a private table is for
   * those who sit there.
   */
  describeTable(tableId: number, viewer: Account): TableInformation | undefined;
  /** Plays one table of a tournament's round, whether its players have come or not. */
  playRound(variant: Variant, seats: readonly RoundSeat[], round: RoundWatcher): void;
  /** Deals these cards next, however the game servers understand the description. */
  fixNextDeal(deal: Record<string, unknown>): void;
  /** Moves a player to another table between two Points games. */
  reallocate(player: Account): void;
  /**
   * Seats a player at a table where their turn begins, with these cards, as soon as they come. Scores,
   * the player's first, bring a Pool game so near its end that a drop ends the deal.
   */
  prepareTable(
    player: Account,
    variant: Variant,
    deal: Record<string, unknown>,
    scores?: readonly number[],
  ): void;
}

export interface Bot {
  id: number;
  name: string;
  /** After so many missed turns it is dropped. */
  missedLimit: number;
}

export interface TableInformation {
  /** Labels and values, in the order in which they are shown. */
  generalRules: Record<string, string>;
  isTurbo: boolean;
  speedVariant: 'normal' | 'turbo' | 'ultra';
}

export interface JoinedTable {
  tableId: number;
  variant: Variant;
}

export interface RoundSeat {
  id: number;
  name: string;
  /** The table of the round before, at which the player still sits. */
  from?: number;
}

export interface RoundWatcher {
  /** 1 for play at its usual speed, and less for what has to be over soon. */
  pace: number;
  /** Whoever leaves gives up. */
  onLeave(userId: number): void;
  onEnd(result: RoundResult): void;
  progress(): RoundProgress;
}

/** By the players' ids. */
export interface RoundResult {
  tableId: number;
  /** The best first. */
  ranking: readonly number[];
  qualified: readonly number[];
}

/** What players hear who wait for the next round. */
interface RoundProgress {
  round: number;
  tables: number;
  /** Those that still play. */
  remaining: number;
  /** When the next round is expected to begin. */
  nextStartsAt: number;
}

export interface PrivateTable extends JoinedTable {
  pin: string;
  token: string;
  host: Account;
}

/** As long as no game server runs, nobody plays. */
export const noGameServers: GameServers = {
  tablesOf: () => [],
  playersAt: () => 0,
  openPrivateTable: () => {
    throw new Error('No game server runs');
  },
  seatFriends: () => {},
  playAmongBots: () => {},
  playAtOnce: () => {},
  findPrivateTable: () => undefined,
  describeTable: () => undefined,
  playRound: () => {},
  fixNextDeal: () => {},
  reallocate: () => {},
  prepareTable: () => {},
};
