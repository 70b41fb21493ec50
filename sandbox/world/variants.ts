import { type Paise, toPaise, toRupees, writeRupees } from '@money';
import { type Game, POINT_RULES } from '@rummy';
import { VARIANT_TYPE, type VariantType } from '../../gameplay-sdk/engine/connection/messages';
import type { Flavour } from '../../scripts/options';

export type Currency = 'cash' | 'practice';

/** One kind of table that a player can choose in the lobby. */
export interface Variant {
  variantId: number;
  game: Game;
  currency: Currency;
  isPrivate: boolean;
  players: 2 | 6;
  /** What a point is worth in Points games, the entry fee in all others. */
  stake: Paise;
  isRapid: boolean;
  /** Deals games only: 1 is the express game. */
  deals: number;
  mark?: Mark;
  tournament?: TournamentRound;
}

/** Every round of a tournament has tables of its own kind. */
export interface TournamentRound {
  tournamentId: number;
  name: string;
  /** From 1. */
  round: number;
  rounds: number;
  /** So many players of each table go on; nobody from the last one. */
  qualifying: number;
  /** For the first, the second and so on of the last table. */
  prizes: readonly { amount: Paise; ticket?: { code: string } }[];
  /** As the app shows it beside the player's other tables. */
  entry: { entryFee: number; entryFeeType: number; entryFeeString: string };
}

/** What the lobby says of a table: a badge that the app knows, or a label of the operator's own. */
interface Mark {
  badge?: string;
  label?: { text: string; color: string; width: number };
}

interface Row {
  game: Game;
  players: 2 | 6;
  stakes: Record<number, number>;
  deals?: number;
  isRapid?: boolean;
  mark?: Mark;
}

const forBeginners: Mark = { label: { text: 'FOR BEGINNERS', color: 'green', width: 300 } };
const isNew: Mark = { badge: 'newVariant' };

// Each stake, in rupees or chips, under the id of its variant.
const cash: Row[] = [
  { game: 'points', players: 2, mark: forBeginners, stakes: { 79: 0.25 } },
  { game: 'points', players: 2, stakes: { 80: 0.5, 81: 1, 82: 2, 83: 5, 84: 10 } },
  { game: 'points', players: 2, isRapid: true, stakes: { 85: 0.5, 86: 1 } },
  { game: 'points', players: 6, mark: forBeginners, stakes: { 40: 0.25 } },
  { game: 'points', players: 6, stakes: { 41: 0.5, 42: 1, 43: 2, 44: 5 } },
  { game: 'points', players: 6, isRapid: true, stakes: { 45: 1 } },
  { game: 'pool101', players: 2, stakes: { 12: 0.25, 13: 10, 14: 25, 15: 50, 16: 100 } },
  { game: 'pool101', players: 2, isRapid: true, stakes: { 17: 25 } },
  { game: 'pool101', players: 6, stakes: { 46: 25, 47: 50, 48: 100 } },
  { game: 'pool201', players: 2, stakes: { 20: 25, 21: 50, 22: 100 } },
  { game: 'pool201', players: 6, stakes: { 23: 25, 24: 50 } },
  { game: 'deals', players: 2, deals: 2, stakes: { 50: 10, 51: 25, 52: 50, 53: 100 } },
  { game: 'deals', players: 2, deals: 1, stakes: { 54: 10, 55: 25, 56: 50 } },
  { game: 'deals', players: 6, deals: 3, stakes: { 57: 25, 58: 50 } },
  { game: 'pool61', players: 2, mark: isNew, stakes: { 60: 5, 61: 10, 62: 25 } },
  { game: 'pool61', players: 6, mark: isNew, stakes: { 63: 10, 64: 25 } },
];

const practice: Row[] = [
  { game: 'points', players: 2, stakes: { 200: 1, 201: 5 } },
  { game: 'points', players: 6, stakes: { 202: 1, 203: 5 } },
  { game: 'pool101', players: 2, stakes: { 210: 100 } },
  { game: 'pool101', players: 6, stakes: { 211: 100 } },
  { game: 'pool201', players: 2, stakes: { 220: 200 } },
  { game: 'pool201', players: 6, stakes: { 221: 200 } },
  { game: 'deals', players: 2, deals: 2, stakes: { 230: 100 } },
  { game: 'deals', players: 2, deals: 1, stakes: { 231: 100 } },
  { game: 'deals', players: 6, deals: 3, stakes: { 232: 100 } },
  { game: 'pool61', players: 2, stakes: { 240: 50 } },
  { game: 'pool61', players: 6, stakes: { 241: 50 } },
];

const privateCash: Row[] = [
  { game: 'points', players: 2, stakes: { 300: 0.5, 301: 1, 302: 2 } },
  { game: 'points', players: 6, stakes: { 303: 0.5, 304: 1, 305: 2 } },
  { game: 'pool101', players: 2, stakes: { 310: 10, 311: 25 } },
  { game: 'pool101', players: 6, stakes: { 312: 10, 313: 25 } },
  { game: 'pool201', players: 2, stakes: { 320: 25 } },
  { game: 'pool201', players: 6, stakes: { 321: 25 } },
  { game: 'deals', players: 2, deals: 2, stakes: { 330: 10, 331: 25 } },
];

const privatePractice: Row[] = [
  { game: 'points', players: 2, stakes: { 400: 1 } },
  { game: 'points', players: 6, stakes: { 401: 1 } },
  { game: 'pool101', players: 2, stakes: { 410: 100 } },
  { game: 'pool101', players: 6, stakes: { 411: 100 } },
  { game: 'pool201', players: 6, stakes: { 420: 200 } },
  { game: 'deals', players: 2, deals: 2, stakes: { 430: 100 } },
];

export const variants: readonly Variant[] = [
  ...read(cash, 'cash', false),
  ...read(practice, 'practice', false),
  ...read(privateCash, 'cash', true),
  ...read(privatePractice, 'practice', true),
];

const byId = new Map(variants.map((variant) => [variant.variantId, variant]));
export const findVariant = (variantId: number): Variant | undefined => byId.get(variantId);

function read(rows: Row[], currency: Currency, isPrivate: boolean): Variant[] {
  return rows.flatMap(({ game, players, stakes, mark, deals = 0, isRapid = false }) =>
    Object.entries(stakes).map(([id, stake]) => ({
      variantId: Number(id),
      stake: toPaise(stake),
      game,
      currency,
      isPrivate,
      players,
      isRapid,
      deals,
      mark,
    })),
  );
}

/** What the game servers' messages call the games. */
export const variantTypes: Record<Game, VariantType> = {
  points: VARIANT_TYPE.Points,
  pool101: VARIANT_TYPE.Pool101,
  pool201: VARIANT_TYPE.Pool201,
  pool61: VARIANT_TYPE.Pool61,
  deals: VARIANT_TYPE.Deals,
};

/** The ids under which the app lists the kinds of games. */
export function listIdOf({ game, currency, isPrivate }: Variant): number {
  const family = isPrivate ? { cash: 3000, practice: 4000 } : { cash: 1000, practice: 2000 };
  const kinds = { points: 1, pool101: 2, pool201: 3, deals: 4, pool61: 5 };
  return family[currency] + kinds[game];
}

/** What a player brings to the table: in Points games enough for the dearest hand. */
export const buyInOf = ({ game, stake }: Variant): Paise =>
  game === 'points' ? POINT_RULES.points.limit * stake : stake;

/**
 * An amount as players read it at a table: "₹12.50" or "120 chips". Where one app plays for rupees, the
 * practice app does for DuverAredu.
 */
export function inWords(currency: Currency, amount: Paise, flavour: Flavour = 'cash'): string {
  const text = writeRupees(toRupees(amount));
  if (currency === 'practice') return `${text} chips`;
  return flavour === 'cash' ? `₹${text}` : `${text} DuverAredu`;
}
