/*
 * Works out what a player can win on a board, whether it is won or claimed, and pays it. The
 * amount depends on the rank in the standings, the player's league and the group's share of the
 * full prizes. No claim is stored apart from the ledger: a booking under the board's and player's
 * reference is what makes a prize claimed. Amounts are in rupees for display and in paise for
 * booking.
 */
import { type Paise, toPaise, toRupees } from '@money';
import type { Account } from '../world/accounts';
import { minute } from '../world/clock';
import { isKycComplete } from '../world/kyc';
import { purseOf } from '../world/ledger';
import { playedCashGames } from '../world/playedGames';
import { Refusal } from '../world/refusal';
import type { World } from '../world/world';
import { pointsIn, standingsOf } from './standings';
import type { Board, Group } from './timetable';

const codes = { notYours: '7020', kycRequired: '7001' };

/** Up to which rank each amount is paid, in rupees: five lakhs in all. */
const fullPrizes = [
  [1, 50_000],
  [2, 30_000],
  [3, 20_000],
  [10, 10_000],
  [50, 4000],
  [100, 2000],
  [170, 1000],
] as const;

interface League {
  /** The name by which the app knows it. */
  cohort: string;
  /** What its players have scored just before the group opened. */
  from: number;
  prizeFactor: number;
}

const firstLeague: League = { cohort: 'lvp_leaderboard', from: 0, prizeFactor: 1 };
/**
 * Has to stay in rising order of from, because leagueOf takes the last one that the points reach.
 */
const leagues: readonly League[] = [
  firstLeague,
  { cohort: 'mvp_leaderboard', from: 1000, prizeFactor: 1.5 },
  { cohort: 'hvp_leaderboard', from: 5000, prizeFactor: 2 },
];
const leagueWindow = 120 * minute;

export function leagueOf(world: World, { userId }: Account, { opensAt }: Group): League {
  // Counts games from the two hours before the group opens, on a board or not. Later games don't
  // change the league, so prizes stay fixed while the group runs. 1250 points give the second
  // league, 5000 the third.
  const points = playedCashGames(world, opensAt - leagueWindow, opensAt)
    .filter(({ results }) => results.has(userId))
    .reduce((sum, game) => sum + pointsIn(game), 0);
  return leagues.findLast(({ from }) => toRupees(points) >= from) ?? firstLeague;
}

/** What a player can win in a group, rank by rank. */
export function prizesFor(world: World, player: Account, group: Group) {
  // Each band starts one rank after the previous one ends, so the row for 10 covers ranks 4 to 10.
  const { prizeFactor } = leagueOf(world, player, group);
  return fullPrizes.map(([end, amount], index) => ({
    start: (fullPrizes[index - 1]?.[0] ?? 0) + 1,
    end,
    amount: toRupees(toPaise(amount * prizeFactor * group.prizeShare)),
  }));
}

function prizeOf(world: World, player: Account, board: Board): Paise {
  // Counts from zero, and is -1 for a player without a score. No band starts at rank 0, so that
  // gives no prize, and neither does a rank beyond 170.
  const place = standingsOf(world, board).findIndex((entry) => entry.player === player.userId);
  const band = prizesFor(world, player, board.group).find(
    ({ start, end }) => start <= place + 1 && place < end,
  );
  return toPaise(band?.amount ?? 0);
}

/**
 * Must stay the same for a board and player, since finding it in the ledger is what prevents a
 * second payment.
 */
const referenceOf = (board: Board, { userId }: Account) => `leaderboard ${board.id} of ${userId}`;

export function rewardStatusOf(world: World, player: Account, board: Board): string {
  // Checked first, so a paid prize stays 'CLAIMED'. 'UNCLAIMED' does not look at claimUntil;
  // callers have to.
  if (world.ledger.find(referenceOf(board, player))) return 'CLAIMED';
  const isWon = board.endsAt <= world.clock.now() && prizeOf(world, player, board) > 0;
  return isWon ? 'UNCLAIMED' : 'NA';
}

/** Above this, players prove who they are and pay tax. */
const freeOfTax = toPaise(10_000);
const taxPercent = 30;

/** Pays once. A claim whose answer was lost can be repeated, also when its time is over. */
export function claimPrize(world: World, player: Account, board: Board) {
  const { ledger, clock } = world;
  const reference = referenceOf(board, player);
  // Comes before the checks on time and KYC, so a repeated claim succeeds even after the hour is
  // over.
  if (ledger.find(reference)) return;
  const prize = prizeOf(world, player, board);
  const isOpen = board.endsAt <= clock.now() && clock.now() < board.claimUntil;
  if (!isOpen || prize === 0) throw new Refusal(codes.notYours, 'There is no prize to claim');
  // A prize of exactly 10,000 rupees is still free of tax and needs no KYC.
  const isTaxed = prize > freeOfTax;
  if (isTaxed && !isKycComplete(player.kyc)) {
    throw new Refusal(codes.kycRequired, 'Please verify your KYC to claim this prize');
  }
  const winnings = purseOf(player.userId, 'winnings');
  ledger.book({
    reference,
    reason: 'Leaderboard prize',
    moves: [{ from: 'house/rewards', to: winnings, amount: prize }],
    about: { kind: 'reward', title: 'Leaderboard prize', source: 'leaderboard' },
  });
  if (!isTaxed) return;
  // The whole prize is booked first, then the tax leaves the same purse: of 50,000 rupees 15,000
  // go, and 35,000 remain.
  ledger.book({
    reference: `tax on ${reference}`,
    reason: 'Tax on a leaderboard prize',
    moves: [{ from: winnings, to: 'outside/tax', amount: (prize * taxPercent) / 100 }],
    about: { kind: 'adjustment', title: 'Tax on leaderboard prize' },
  });
}
