import { toPaise, toRupees } from '@money';
import { entriesOf } from '@/foundation/entriesOf';
import type { GameFact } from '@/foundation/ui/games/GameRow';
import {
  GAME_TYPES_IDENTIFIER,
  POINTS_TO_MONEY_NEEDED_CONVERSION_FACTOR,
} from '../foundation/constants/gameTypes';
import { UNICODE_SYMBOLS } from '../foundation/locale/symbols';
import { roundFee } from '../foundation/utils/formats';
import type {
  GameListEntry,
  PrivateGameListEntry,
  PrivateTableInfo,
  StakeOptions,
} from './gameLists';

export interface Stake {
  /** Absent while no game server offers the stake. */
  variantId?: number;
  /** Rupees or chips: the value of a point, or the entry fee. */
  value: number;
  /** What a player must have to take a seat. */
  needed: number;
  online: number;
  deals?: number;
  /** Absent where no game is rapid. */
  isRapid?: boolean;
  badge?: string;
  /** Shows in place of the badge, where the app knows it. */
  priorityBadge?: string;
  label?: NonNullable<StakeOptions['label']>[string][number];
}

/** What a player must have to take a seat: a game for points may cost many of them. */
const moneyNeeded = (value: number, isPerPoint: boolean): number =>
  toRupees(toPaise(value) * (isPerPoint ? POINTS_TO_MONEY_NEEDED_CONVERSION_FACTOR : 1));

/** The stakes of a game for one number of players, in the server's order. */
export function stakesOf({ options }: GameListEntry, players: string): Stake[] {
  const stakes = options.pointValue ?? options.entryFee;
  return (stakes?.values?.[players] ?? []).flatMap((value: number | null, i) => {
    // Nobody is offered a game whose price is unknown.
    if (value === null) return [];
    return {
      variantId: stakes?.sdkParams?.[players]?.[i]?.variantId,
      value: Number(value),
      needed: moneyNeeded(Number(value), !!options.pointValue),
      online: stakes?.onlinePlayersCount?.[players]?.[i] ?? 0,
      deals: stakes?.maxDealsAllowed?.[players]?.[i],
      isRapid: stakes?.isRapidVariant?.[players]?.[i],
      badge: stakes?.badges?.[players]?.[i],
      priorityBadge: stakes?.priorityBadges?.[players]?.[i],
      label: stakes?.label?.[players]?.[i],
    };
  });
}

/** What friends play for is a fee or the value of a point; the other one is 0. */
export const hasPrice = (
  table: Partial<Pick<PrivateTableInfo, 'joiningFee' | 'pointDenom'>> | null | undefined,
): boolean => Number(table?.joiningFee) > 0 || Number(table?.pointDenom) > 0;

/** What friends play for at a private table. */
export function privateStakeOf(
  { joiningFee, pointDenom, maxDealsAllowed }: PrivateGameListEntry['variants'][number],
  gameType: number,
): Pick<Stake, 'value' | 'needed' | 'deals'> {
  const value = joiningFee > 0 ? joiningFee : pointDenom;
  return { value, needed: moneyNeeded(value, isPoints(gameType)), deals: maxDealsAllowed };
}

/** The same for a friend's table. */
export const friendsStakeOf = ({
  joiningFee,
  pointDenom,
}: PrivateTableInfo): Pick<Stake, 'value' | 'needed'> => {
  const isPerPoint = !(joiningFee > 0);
  const value = isPerPoint ? pointDenom : joiningFee;
  return { value, needed: moneyNeeded(value, isPerPoint) };
};

/** Tells the stakes of one list apart: the same amount is played rapidly, too, and for fewer deals. */
export const keyOf = ({ isRapid, value, deals }: Stake): string =>
  `${isRapid ? 'Rapid' : 'Normal'}${value}-${deals}`;

export const playerCountsOf = (entry: GameListEntry | undefined): readonly string[] =>
  entriesOf(entry?.options.playersPerTable?.values);

export const isPoints = (gameType: number): boolean => gameType === GAME_TYPES_IDENTIFIER.Points;

export const isDeals = (gameType: number): boolean => gameType === GAME_TYPES_IDENTIFIER.Deals;

/** Game cash pays up to a tenth of what a seat needs. */
export const gameCashFor = ({ needed }: Stake): number =>
  toRupees(Math.floor(toPaise(needed) / 10));

interface StakeAtTable {
  stake: Pick<Stake, 'needed' | 'deals'>;
  gameType: number;
  players: string;
  isInRupees: boolean;
  isFree: boolean;
}

/** What there is to know of a stake beside its amount, in the words of the place that shows it. */
export function factsOf(
  { stake, gameType, players, isInRupees, isFree }: StakeAtTable,
  words: { players: string; buyIn: string; deals: string },
): GameFact[] {
  const facts: GameFact[] = [{ caption: words.players, value: players }];
  if (isPoints(gameType)) {
    const rupee = isInRupees ? UNICODE_SYMBOLS.rupee : '';
    const value = `${rupee}${roundFee(stake.needed)}`;
    facts.push({ caption: words.buyIn, value, isWaived: isFree });
  }
  if (isDeals(gameType)) facts.push({ caption: words.deals, value: `${stake.deals}` });
  return facts;
}
