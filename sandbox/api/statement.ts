/*
 * Turns the ledger's bookings into the statement that the app shows. Bookings that moved the
 * player's cash are grouped by table, tournament or their own reference, and each group is then
 * described according to the subject of its first booking. For tables and tournaments the single
 * steps, such as joining, refund and payout, are added up into what was paid and what came back.
 * Sums are signed paise from the player's side until they are put into the answer.
 */
import { toRupees } from '@money';
import { signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { type Booking, changeFor, type Subject } from '../world/ledger';
import { cashGamesOf } from '../world/playedGames';
import { findVariant } from '../world/variants';
import type { World } from '../world/world';
import { nameOfGame } from './games';

type TableSubject = Extract<Subject, { kind: 'table' }>;

/**
 * Outside tables and tournaments, the kind of a booking's subject is looked up here by name, so
 * these keys have to match the kinds in the ledger.
 */
const transactionTypes = {
  buyIn: 1,
  tournamentJoin: 6,
  deposit: 10,
  withdrawal: 20,
  tournamentWinning: 24,
  reward: 30,
  adjustment: 31,
};

export const statementRoutes = signedIn({
  'GET /chips/statement/mini': ({ world, player }) => statementOf(world, player),
});

/** All that changed a player's cash, newest first; everything at one table stands in one entry. */
export function statementOf(world: World, player: Account) {
  const entries = new Map<string, Booking[]>();
  for (const booking of world.ledger.bookingsOf(player.userId)) {
    // A booking that touches only the bonus leaves no entry. The purse of bonuses is not part of
    // the cash change.
    if (cashChange(player, booking) === 0) continue;
    const key = keyOf(booking);
    // An entry stands where its latest booking stands.
    const bookings = [...(entries.get(key) ?? []), booking];
    // A map keeps a key in its first place when it is set again, so the key has to go first.
    // Bookings at tables A, B and A end up as B, A, and reversed as A, B.
    entries.delete(key);
    entries.set(key, bookings);
  }
  return [...entries.values()].reverse().map((bookings) => {
    // Id and date are those of the latest booking, so they change while a game goes on.
    const { id, at } = bookings.at(-1) as Booking;
    return { id, date: new Date(at).toISOString(), ...describe(world, player, bookings) };
  });
}

export const cashChange = ({ userId }: Account, booking: Booking) =>
  changeFor(userId, booking, ['deposits', 'winnings']);

function keyOf({ about, reference }: Booking): string {
  // The words in front keep table 7 and tournament 7 apart.
  if (about?.kind === 'table') return `table ${about.tableId}`;
  if (about?.kind === 'tournament') return `tournament ${about.tournamentId}`;
  return reference;
}

function describe(world: World, player: Account, bookings: Booking[]) {
  // The key has put only bookings of one subject together, so the first can speak for all.
  const [first] = bookings as [Booking];
  const { about } = first;
  if (about?.kind === 'table') return describeTable(world, player, about, bookings);
  if (about?.kind === 'tournament') {
    const amounts = amountsOf(player, bookings);
    const winning = amounts.finalAmount > 0 ? [transactionTypes.tournamentWinning] : [];
    return {
      title: 'Tournament Game',
      modalTitle: 'Tournament Game',
      transactionType: [transactionTypes.tournamentJoin, ...winning],
      isTournamentTxn: true,
      tournamentId: about.tournamentId,
      ...amounts,
    };
  }
  // A booking without a subject is titled by its reason and counted as an adjustment.
  const title = about?.title ?? first.reason;
  return {
    title,
    modalTitle: title,
    amount: toRupees(cashChange(player, first)),
    transactionType: [transactionTypes[about?.kind ?? 'adjustment']],
  };
}

function describeTable(world: World, player: Account, table: TableSubject, bookings: Booking[]) {
  const { tableId, variantId } = table;
  const variant = findVariant(variantId);
  const isPoints = variant?.game === 'points';
  const title = isPoints
    ? 'Points Table'
    : variant?.game === 'deals'
      ? 'Deals Table'
      : 'Pool Table';
  return {
    title,
    modalTitle: variant ? `${nameOfGame(variant)} - ${variant.players} Players` : title,
    transactionType: [transactionTypes.buyIn],
    isGameTxn: true,
    isPointsGame: isPoints,
    isRapidVariant: variant?.isRapid ?? false,
    tableId,
    variantId,
    ...amountsOf(player, bookings),
    gameDetails: cashGamesOf(world, player.userId)
      .filter((game) => game.tableId === tableId)
      .map(({ gameId, results }) => ({
        gameId,
        totalAmount: toRupees(results.get(player.userId) ?? 0),
        discountAmount: 0,
      })),
  };
}

/** What a table or tournament took and gave back. */
function amountsOf(player: Account, bookings: readonly Booking[]) {
  // What the player pays is negative here, which is why the sums of joining, rejoining and
  // rebuying are negated below. Not every subject has a step, hence the test for one.
  const sum = (step: string): number =>
    bookings
      .filter(({ about }) => about && 'step' in about && about.step === step)
      .reduce((total, booking) => total + cashChange(player, booking), 0);
  const later = -sum('rejoin') - sum('rebuy');
  const refund = sum('refund');
  const won = sum('payout');
  // Cancelled means that nothing was won and all that was paid came back. Paying 25 to join and 25
  // to rejoin makes 50, so a refund of 50 cancels the game and one of 25 does not.
  const isCancelled = won === 0 && refund > 0 && refund === later - sum('join');
  // Who got an entry fee back and came again has paid once.
  const joined = -sum('join') - (isCancelled ? 0 : refund);
  // Two joins at 25 and one refund of 25 give 25 in and 25 out, with no refund shown. In a
  // cancelled game the full price stays, and the refund stands beside it.
  return {
    amountIn: toRupees(joined),
    amountReJoin: toRupees(-sum('rejoin')),
    amountReBuy: toRupees(-sum('rebuy')),
    amountOut: toRupees(joined + later),
    finalAmount: toRupees(won),
    bonusAmount: toRupees(sum('bonus')),
    refundAmount: isCancelled ? toRupees(refund) : 0,
    isCancelled,
  };
}
