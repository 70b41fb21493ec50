import { type Route, signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { type Booking, changeFor, type Subject } from '../world/ledger';
import { type Paise, toRupees } from '../world/money';
import type { World } from '../world/world';

type OfKind<Kind extends Subject['kind']> = Extract<Subject, { kind: Kind }>;

interface Line {
  booking: Booking;
  /** What came into the player's cash, below zero what went out. */
  change: Paise;
}

const tableTitles = { points: 'Points Table', pool: 'Pool Table', deals: 'Deals Table' };
const transactionTypes = {
  buyIn: 1,
  tournamentJoin: 6,
  deposit: 10,
  withdrawal: 20,
  tournamentWinning: 24,
  reward: 30,
  adjustment: 31,
};

export const statementRoutes: Route[] = signedIn({
  'GET /chips/statement/mini': ({ world, player }) => statementOf(world, player),
});

/** All that changed a player's cash, newest first; everything at one table stands in one entry. */
function statementOf(world: World, { userId }: Account) {
  const entries = new Map<string, Line[]>();
  for (const booking of world.ledger.bookingsOf(userId)) {
    const change = changeFor(userId, booking, ['deposits', 'winnings']);
    if (change === 0) continue;
    const key = keyOf(booking);
    // An entry stands where its latest booking stands.
    const lines = [...(entries.get(key) ?? []), { booking, change }];
    entries.delete(key);
    entries.set(key, lines);
  }
  return [...entries].reverse().map(([id, lines]) => ({ id, ...describe(lines) }));
}

function keyOf({ about, reference }: Booking): string {
  if (about?.kind === 'table') return `table ${about.tableId}`;
  if (about?.kind === 'tournament') return `tournament ${about.tournamentId}`;
  return reference;
}

function describe(lines: Line[]) {
  const [{ booking, change }] = lines.slice(-1) as [Line];
  const date = new Date(booking.at).toISOString();
  const { about } = booking;
  if (about?.kind === 'table') return { date, ...describeTable(about, lines) };
  if (about?.kind === 'tournament') return { date, ...describeTournament(about, lines) };
  const title = about?.title ?? booking.reason;
  return {
    date,
    title,
    modalTitle: title,
    amount: toRupees(change),
    transactionType: [transactionTypes[about?.kind ?? 'adjustment']],
  };
}

function describeTable(table: OfKind<'table'>, lines: Line[]) {
  const title = tableTitles[table.game];
  const sum = sumByStep(lines);
  return {
    title,
    modalTitle: title,
    transactionType: [transactionTypes.buyIn],
    isGameTxn: true,
    isPointsGame: table.game === 'points',
    isRapidVariant: table.isRapidVariant ?? false,
    tableId: table.tableId,
    variantId: table.variantId,
    amountIn: -sum('join'),
    amountReJoin: -sum('rejoin'),
    amountReBuy: -sum('rebuy'),
    amountOut: -(sum('join') + sum('rejoin') + sum('rebuy')),
    finalAmount: sum('payout'),
    refundAmount: sum('refund'),
    isCancelled: sum('refund') > 0,
    gameDetails: gamesAt(lines),
  };
}

function describeTournament({ tournamentId }: OfKind<'tournament'>, lines: Line[]) {
  const sum = sumByStep(lines);
  const hasWon = sum('payout') > 0;
  return {
    title: 'Tournament Game',
    modalTitle: 'Tournament Game',
    transactionType: [
      transactionTypes.tournamentJoin,
      ...(hasWon ? [transactionTypes.tournamentWinning] : []),
    ],
    isTournamentTxn: true,
    tournamentId,
    amountIn: -sum('join'),
    amountOut: -sum('join'),
    finalAmount: sum('payout'),
    refundAmount: sum('refund'),
    isCancelled: sum('refund') > 0,
  };
}

function sumByStep(lines: Line[]) {
  return (step: string): number => {
    const ofStep = lines.filter(
      ({ booking: { about } }) => about && 'step' in about && about.step === step,
    );
    return toRupees(ofStep.reduce((sum, { change }) => sum + change, 0));
  };
}

function gamesAt(lines: Line[]) {
  const games = new Map<number, Paise>();
  for (const { booking, change } of lines) {
    const gameId = booking.about?.kind === 'table' ? booking.about.gameId : undefined;
    if (gameId !== undefined) games.set(gameId, (games.get(gameId) ?? 0) + change);
  }
  return [...games].map(([gameId, total]) => ({
    gameId,
    totalAmount: toRupees(total),
    discountAmount: 0,
  }));
}
