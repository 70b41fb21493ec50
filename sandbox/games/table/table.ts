import type { Paise } from '@money';
import type { Card } from '@rummy';
import type {
  CardGroups,
  HistoricalDeclareStatus,
  SplitStatus,
  TimerType,
  Toss,
  UserStatus,
} from '../../../gameplay-sdk/engine/connection/messages';
import type { Variant } from '../../world/variants';

/**
 * - waiting: for players, or for the host to begin
 * - countdown: to the next deal
 * - finish: a player has finished and must declare
 * - declare: everybody else lays down their hand
 * - settled: the results of a deal are out
 * - over: the whole game is decided and paid
 * - closed: nobody is left
 */
export type Phase =
  'waiting' | 'countdown' | 'toss' | 'turn' | 'finish' | 'declare' | 'settled' | 'over' | 'closed';

/** Everything about one table. Plain data, so that it can be copied and compared. */
export interface Table {
  id: number;
  variant: Variant;
  /** The player who opened a private table. */
  host?: number;
  phase: Phase;
  timer?: Timer;
  /** By position. */
  players: Player[];
  gameId: number;
  /** Deals begun in this game. */
  deals: number;
  isTieBreaker: boolean;
  /** The entry fees of this game. At Points tables the players' money lies with themselves. */
  pot: Paise;
  /** What the house kept of it when the game ended. */
  fee: Paise;
  dealer: number;
  toss?: Toss;
  joker: Card;
  /** The next card is the first. */
  closed: Card[];
  /** The card on top is the last. */
  open: Card[];
  turn: Turn;
  finish?: { player: number; card: Card };
  lastDeal?: DealResult;
  /** Points and running totals of every deal of this game. */
  scores: DealScores[];
  /** The answers of the players who may share the prize. */
  split?: Record<number, SplitStatus>;
  /** Who wants to play the same opponent again. */
  rematch: number[];
}

export interface Timer {
  type: TimerType;
  ms: number;
  endsAt: number;
}

export interface Turn {
  player: number;
  /** The card that was picked; none before that. */
  picked?: Card;
}

export interface Player {
  id: number;
  name: string;
  position: number;
  status: UserStatus;
  hand: CardGroups;
  /** Money at the table (Points), or what was paid to play this game. */
  money: Paise;
  /** How much of it the house gave for a free seat, and gets back unless it is lost. */
  given: Paise;
  /** Pool: the points so far. Deals: the chips. */
  score: number;
  /** What the whole game brought, once it is over. */
  won: Paise;
  /** Points that this deal costs, as soon as that is known. */
  lost?: number;
  /** What a better grouping of the declared hand would have saved. */
  couldSave: number;
  turns: number;
  missed: number;
  /** Turns missed in a row that lead to a drop; 0 for any number. */
  missedLimit: number;
  /** Has let the time for a turn or a declaration of this deal run out. */
  wasIdle: boolean;
  /** Sat down at the house's expense, and has brought no money since. */
  isGuest: boolean;
  /** Wishes to be dropped when the turn comes, and maybe to leave the table then. */
  dropsNext: boolean;
  leavesThen: boolean;
  isLastGame: boolean;
  /** Gone, but still part of the deal or game. */
  hasLeft: boolean;
  isConnected: boolean;
  /** After elimination from a pool game. */
  canRejoin: boolean;
}

interface DealResult {
  joker: Card;
  rows: ResultRow[];
  fee: Paise;
  notes: string[];
}

export interface ResultRow {
  player: number;
  name: string;
  cards: CardGroups;
  result: UserStatus;
  points: number;
  total: number;
  /** Money at Points tables, otherwise the total. */
  amount: number;
  declareStatus: HistoricalDeclareStatus;
  couldSave: number;
  /** The missed turns for which the player was dropped, or 0. */
  droppedAfter: number;
}

/** `rejoinedAt` holds the points with which an eliminated player came back after this deal, or 0. */
interface DealScores {
  scores: { player: number; name: string; points: number; total: number; rejoinedAt: number }[];
}

/** What a player brings into every deal. */
export const freshForDeal = {
  lost: undefined,
  couldSave: 0,
  turns: 0,
  missed: 0,
  wasIdle: false,
  dropsNext: false,
  leavesThen: false,
};

/** The players who are still in the deal. */
export const playing = (table: Table): Player[] =>
  table.players.filter(({ status }) => status === 'playing');

/** The players whom no deal has thrown out of the game yet. */
export const inGame = (table: Table): Player[] =>
  table.players.filter(({ status }) => status !== 'eliminated');

/** The players whose cards belong to the deal, whatever became of them. */
export const dealt = (table: Table): Player[] =>
  table.players.filter(({ hand }) => hand.length > 0);

export const present = (table: Table): Player[] => table.players.filter(({ hasLeft }) => !hasLeft);

export const seatOf = (table: Table, userId: number): Player | undefined =>
  table.players.find(({ id, hasLeft }) => id === userId && !hasLeft);

/** Somebody has to be able to begin: when the host goes, the next player is the host. */
export function replaceHost(table: Table, gone: readonly Player[]) {
  if (gone.some(({ id }) => id === table.host)) table.host = present(table)[0]?.id;
}

export const openCard = (table: Table): Card => table.open.at(-1) ?? '';

export const isInPlay = ({ phase }: Table): boolean =>
  phase === 'toss' || phase === 'turn' || phase === 'finish' || phase === 'declare';

export function openTable(id: number, variant: Variant, host?: number): Table {
  return {
    id,
    variant,
    host,
    phase: 'waiting',
    players: [],
    gameId: id * 1000,
    deals: 0,
    isTieBreaker: false,
    pot: 0,
    fee: 0,
    dealer: 0,
    joker: '',
    closed: [],
    open: [],
    turn: { player: 0 },
    scores: [],
    rematch: [],
  };
}
