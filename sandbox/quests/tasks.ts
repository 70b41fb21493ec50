/*
 * Works out how far a player has come towards a task in a period. The task's measure selects a
 * counting function, which reads finished or running games, ledger bookings or the KYC record and
 * returns one number. No progress is stored here, so each call counts afresh, and the caller
 * compares the result with the target.
 */
import { type Paise, toRupees } from '@money';
import type { Account } from '../world/accounts';
import { minute } from '../world/clock';
import { isKycComplete } from '../world/kyc';
import { changeFor } from '../world/ledger';
import { gamesOf, type PlayedGame, runningGamesOf } from '../world/playedGames';
import { buyInOf, type Currency, type Variant } from '../world/variants';
import type { World } from '../world/world';

/** What is asked of a player, as a number to reach. */
export interface Task {
  measure: Measure;
  target: number;
  games?: GameRule;
}

/** The games that count. */
export interface GameRule {
  currency: Currency;
  family?: 'points' | 'pool' | 'deals';
  players?: Variant['players'];
  leastStake?: Paise;
}

/**
 * Both ends belong to the period: a game or deposit exactly at `since` or `until` counts.
 */
interface Period {
  since: number;
  until: number;
}

type Measure = keyof typeof measures;
type Count = (
  world: World,
  player: Account,
  period: Period,
  rule: GameRule | undefined,
  target: number,
) => number;

const measures = {
  /** To be there is enough. */
  login: () => 0,

  games: (world, player, period, rule) => gamesIn(world, player, period, rule).length,

  /** Games won in a row. A lost one ends the row, unless it was long enough already. */
  streak: (world, player, period, rule, target) =>
    gamesIn(world, player, period, rule).reduceRight((wins, { results }) => {
      // Reading starts at the end of the list. With a target of 3, win, win, loss gives 1, 2, 0;
      // with a target of 2 the loss changes nothing, because the row is already long enough.
      if (wins >= target) return wins;
      return (results.get(player.userId) ?? 0) > 0 ? wins + 1 : 0;
    }, 0),

  /** Rupees brought to tables. */
  stakes: (world, player, period, rule) =>
    toRupees(
      gamesIn(world, player, period, rule).reduce((sum, { variant }) => sum + buyInOf(variant), 0),
    ),

  /** Full minutes at tables, also of games that still run or reach beyond the period. */
  minutes: (world, { userId }, { since, until }, rule) => {
    // Each game is cut to the period, so one that began 10 minutes before `since` and ended 5
    // minutes after it adds 5. A game wholly outside gives a negative length, which the sum takes
    // as 0.
    const played = [...gamesOf(world, userId), ...runningGamesOf(world, userId)]
      .filter(({ variant }) => doesCount(variant, rule))
      .map(({ startedAt, endedAt }) => Math.min(endedAt, until) - Math.max(startedAt, since))
      .reduce((sum, ms) => sum + Math.max(0, ms), 0);
    // Rounding comes after adding up: two games of 90 seconds make 3 minutes, not 2.
    return Math.floor(played / minute);
  },

  /** Rupees added. */
  deposits: (world, { userId }, { since, until }) =>
    toRupees(
      world.ledger
        .bookingsOf(userId)
        .filter(({ about, at }) => about?.kind === 'deposit' && at >= since && at <= until)
        .reduce((sum, booking) => sum + changeFor(userId, booking, ['deposits']), 0),
    ),

  kyc: (_world, { kyc }) => (isKycComplete(kyc) ? 1 : 0),
} satisfies Record<string, Count>;

export const progressIn = (
  world: World,
  player: Account,
  { measure, games, target }: Task,
  period: Period,
): number => (measures[measure] as Count)(world, player, period, games, target);

const gamesIn = (
  world: World,
  { userId }: Account,
  { since, until }: Period,
  rule?: GameRule,
): PlayedGame[] =>
  gamesOf(world, userId).filter(
    ({ variant, endedAt }) => endedAt >= since && endedAt <= until && doesCount(variant, rule),
  );

/**
 * Without a rule every variant counts. With one, the currency must match, `family` is compared
 * with the start of `game`, and a left-out `players` is compared with the variant's own, so it
 * excludes nothing.
 */
export const doesCount = ({ currency, game, players, stake }: Variant, rule?: GameRule): boolean =>
  !rule ||
  (currency === rule.currency &&
    game.startsWith(rule.family ?? '') &&
    players === (rule.players ?? players) &&
    stake >= (rule.leastStake ?? 0));
