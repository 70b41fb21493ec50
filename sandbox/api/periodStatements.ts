/*
 * Lists a player's weekly account statements and makes the chosen one as a PDF. Nothing is stored
 * between the two requests: weeksOf works out the same weeks from the clock and the joining date
 * each time, and the file name is the key that links list and download. statementFor then fills
 * the week from the ledger.
 */
import { toRupees } from '@money';
import dayjs from 'dayjs';
import { signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { linkToDocument } from '../world/documents';
import { Refusal } from '../world/refusal';
import type { World } from '../world/world';
import { pdfOf } from './pdf';
import { cashChange } from './statement';

interface Week {
  monday: dayjs.Dayjs;
  sunday: dayjs.Dayjs;
  fileName: string;
}

interface Period {
  fileName: string;
  from: string;
  to: string;
}

const mostWeeks = 60;

export const periodStatementRoutes = signedIn({
  'GET /user/fetchStatements': ({ world, player }) => {
    // A map keeps the order of insertion, so months come out latest first, as the weeks do.
    const months = new Map<string, Period[]>();
    for (const { monday, sunday, fileName } of weeksOf(world, player)) {
      // A week belongs to the month of its Sunday: 29 January to 4 February 2024 stands under
      // FEB,2024.
      const month = sunday.format('MMM,YYYY').toUpperCase();
      const period = { fileName, from: monday.format(dayFormat), to: sunday.format(dayFormat) };
      months.set(month, [...(months.get(month) ?? []), period]);
    }
    return [...months].map(([month, statements]) => ({ month, statements }));
  },

  // The name only chooses among the player's own weeks; it never becomes a path.
  'GET /user/downloadStatement': ({ world, player, input }) => {
    const wanted = input.text('fileToDownload');
    const week = weeksOf(world, player).find(({ fileName }) => fileName === wanted);
    if (!week) throw new Refusal('404', 'There is no such statement');
    return linkToDocument(world, statementFor(world, player, week));
  },
});

const dayFormat = 'DD MMM YYYY';

/** The whole weeks since the player joined, latest first. */
function weeksOf(world: World, { createdAt }: Account): Week[] {
  const today = dayjs(world.clock.now()).startOf('day');
  // day() is 0 on Sunday, so the shift makes Monday the start: Wednesday (3) goes back 2 days,
  // Sunday (0) goes back 6.
  const thisMonday = today.subtract((today.day() + 6) % 7, 'day');
  // Starts from a fixed 60 weeks and drops those that ended before the player joined. The week of
  // joining stays, even if it is a partial one for them.
  return Array.from({ length: mostWeeks }, (_, index) => {
    // The index plus one leaves out the current week, which is not over yet.
    const monday = thisMonday.subtract(index + 1, 'week');
    const sunday = monday.add(6, 'day');
    return { monday, sunday, fileName: `statement-${monday.format('YYYY-MM-DD')}.pdf` };
  }).filter(({ sunday }) => sunday.endOf('day').valueOf() > createdAt);
}

function statementFor(world: World, player: Account, { monday, sunday }: Week): Buffer {
  // Both ends are inclusive, so Sunday has to run to its last millisecond.
  const [from, to] = [monday.valueOf(), sunday.endOf('day').valueOf()];
  // Bookings that leave the player's cash unchanged are dropped, so a week with nothing but those
  // reads as one without activity.
  const lines = world.ledger
    .bookingsOf(player.userId)
    .filter(({ at }) => at >= from && at <= to)
    .map((booking) => ({ booking, change: cashChange(player, booking) }))
    .filter(({ change }) => change !== 0)
    .map(({ booking, change }) => {
      const amount = toRupees(change).toFixed(2).padStart(12);
      return `${dayjs(booking.at).format('DD MMM YYYY HH:mm')}  ${amount}  ${booking.reason}`;
    });
  return pdfOf('Velquaron - Account statement (sample)', [
    `${player.displayName}, ${monday.format(dayFormat)} to ${sunday.format(dayFormat)}`,
    '',
    ...(lines.length > 0 ? lines : ['No account activity in this week']),
  ]);
}
