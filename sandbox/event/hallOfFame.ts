import { type Paise, toRupees } from '@money';
import type { Account } from '../world/accounts';
import { type Booking, changeFor } from '../world/ledger';
import type { World } from '../world/world';
import { lastEvent } from './calendar';

const winnersShown = 50;
/** Up to this place players are told that they are on the top. */
const lastTopRank = 3;

interface Win {
  player: Account;
  feature: string;
  amount: Paise;
}

interface Row {
  rank: number;
  userId: number;
  name: string;
  amount: number;
}

/** Who has won what during the last event, by the rewards that were paid. */
export function hallOfFame(world: World, player: Account) {
  const { opensAt, endsAt } = lastEvent(world.clock.now());
  const wins = world.accounts.all().flatMap((account) => winsOf(world, account, opensAt, endsAt));
  const features = [...new Set(wins.map(({ feature }) => feature))].map(
    (feature) => [feature, rank(wins.filter((win) => win.feature === feature))] as const,
  );
  const winners = rank(wins);
  const [first, second, third] = winners.map(({ rank: _rank, ...winner }) => winner);
  return {
    metaData: {
      totalParticipants: winners.length,
      totalWinnings: toRupees(wins.reduce((sum, { amount }) => sum + amount, 0)),
      wowStartDate: opensAt,
      wowEndDate: endsAt - 1,
      participants: Object.fromEntries(winners.map(({ userId }) => [userId, { userId }])),
    },
    cumulativeLeaderboard: { first, second, third },
    ...Object.fromEntries(
      features.map(([feature, rows]) => [feature, { data: rows.slice(0, winnersShown) }]),
    ),
    userTopRanksData: {
      data: features
        .flatMap(([key, rows]) => rows.map((row) => ({ ...row, key })))
        .filter((row) => row.userId === player.userId && row.rank <= lastTopRank)
        .sort((a, b) => a.rank - b.rank || b.amount - a.amount),
    },
    allWinningsLeaderboard: { data: winners.slice(0, winnersShown) },
  };
}

function winsOf(world: World, player: Account, since: number, until: number): Win[] {
  return world.ledger
    .bookingsOf(player.userId)
    .filter(({ at }) => at >= since && at < until)
    .flatMap((booking) => {
      const feature = featureOf(booking);
      const amount = changeFor(player.userId, booking, ['deposits', 'winnings', 'bonus']);
      return feature && amount > 0 ? { player, feature, amount } : [];
    });
}

function featureOf({ about }: Booking): string | undefined {
  if (about?.kind === 'reward') return about.source;
  return about?.kind === 'tournament' && about.step === 'payout' ? 'tournament' : undefined;
}

/** One row for each player, the largest sum first. */
function rank(wins: readonly Win[]): Row[] {
  const sums = new Map<Account, Paise>();
  for (const { player, amount } of wins) sums.set(player, (sums.get(player) ?? 0) + amount);
  return [...sums]
    .sort(([, a], [, b]) => b - a)
    .map(([{ userId, displayName }, amount], index) => ({
      rank: index + 1,
      userId,
      name: displayName,
      amount: toRupees(amount),
    }));
}
