/*
 * Sorts bonuses and tickets into sections by their state and lays them out as one flat list of
 * cells for a grid of two columns. Small predicates decide the state from flags, amounts and
 * expiry, and one shared function turns sections into cells with titles and fillers. Separate
 * functions work out the date from which each kind of reward is shown, a month before a chosen
 * expiry. The lists passed in are left as they are, since filtering makes new arrays before
 * anything is reversed.
 */
import { dateFormats } from '@/constants/dates';
import { BONUS_HEADERS, LobbyConstants, TICKET_TYPE } from '@/constants/rewards';
import { REWARD_STATUS, TICKET_STATUS } from '@/constants/serverCodes';
import { DAYS_IN_MONTH, MILLISEC_IN_A_DAY } from '@/constants/timing';
import { serverNow } from '@/foundation/serverClock';
import { getTimeDiff, getTimeInMilliseconds, modifyToFormat } from '@/utils/time';
import type { InstantCash, UserBonus, UserTicket } from './rewardsRecords';

type Bonus = Pick<UserBonus, 'id' | 'isActive' | 'releasedAmount' | 'totalAmount' | 'expiry'>;

type Ticket = Pick<UserTicket, 'expiryDate' | 'status'> & { type?: number };

/** A section title, when it has a status, or an empty cell that fills up its row. */
interface GridMarker {
  header: string;
  status?: number;
}

/**
 * Describes one section before it becomes cells; besideTitle fills the cell next to the title, so
 * that the items begin in the left column.
 */
interface Section<Item> {
  title: string;
  status: number;
  items: Item[];
  besideTitle: string;
  /** Fills the last row when the items don't. The last section needs none. */
  besideLast?: string;
}

/** Lays sections out in two columns, so that each one starts on a row of its own. */
const toGrid = <Item>(sections: Section<Item>[]): (Item | GridMarker)[] =>
  sections.flatMap(({ title, status, items, besideTitle, besideLast }) => {
    // A section without items vanishes together with its title.
    if (items.length === 0) return [];
    const rows = [{ header: title, status }, { header: besideTitle }, ...items];
    // The title and its neighbour make a full row, so only the number of items matters: 3 items
    // make 5 cells and need a filler, 4 make 6 and don't.
    return besideLast && items.length % 2 === 1 ? [...rows, { header: besideLast }] : rows;
  });

/**
 * Goes by the title that getTimeDiff returns, so it relies on that function marking a past expiry
 * with exactly this constant.
 */
const hasExpired = (expiry?: string | null): boolean =>
  getTimeDiff('current', expiry).title === LobbyConstants.EXPIRED;

export const isTicketExpired = hasExpired;

/**
 * A bonus in use is not claimed yet, whatever has been released. Otherwise, with a total of 50, a
 * release of 50 counts at once and one of 20 only after the expiry.
 */
const isClaimed = (bonus: Bonus): boolean =>
  !bonus.isActive &&
  (bonus.releasedAmount === bonus.totalAmount ||
    (bonus.releasedAmount > 0 && hasExpired(bonus.expiry)));

/**
 * Ruling out claimed bonuses keeps the two sections apart: an inactive, expired bonus with a total
 * of 0 has 0 of 0 released and would otherwise be in both.
 */
const isMissed = (bonus: Bonus): boolean =>
  !isClaimed(bonus) && bonus.releasedAmount <= 0 && hasExpired(bonus.expiry);

export function SortedVQBonusArray<B extends Bonus>(
  bonusData?: { bonuses?: readonly B[] } | null,
): (B | GridMarker)[] {
  const bonuses = bonusData?.bonuses ?? [];
  const missed = bonuses.filter(isMissed);
  const claimed = bonuses.filter(isClaimed);
  // A bonus still flagged as active goes to the missed ones if it expired with nothing released.
  const active = bonuses.filter((bonus) => bonus.isActive && !isMissed(bonus));
  // Whatever is in none of the three lists becomes upcoming, such as an inactive bonus with 20 of
  // 50 released and time left. The match is by id, so ids must be unique.
  const placed = new Set([...missed, ...claimed, ...active].map((bonus) => bonus.id));
  return toGrid([
    {
      title: BONUS_HEADERS.active,
      status: REWARD_STATUS.active,
      items: active,
      besideTitle: BONUS_HEADERS.emptyActive,
      besideLast: BONUS_HEADERS.emptyActiveSecond,
    },
    {
      title: BONUS_HEADERS.upcoming,
      status: REWARD_STATUS.upcoming,
      items: bonuses.filter((bonus) => !placed.has(bonus.id)),
      besideTitle: BONUS_HEADERS.emptyUpcoming,
      besideLast: BONUS_HEADERS.emptyUpcomingSecond,
    },
    {
      title: BONUS_HEADERS.claimed,
      status: REWARD_STATUS.claimed,
      items: claimed.reverse(),
      besideTitle: BONUS_HEADERS.emptyClaimed,
      besideLast: BONUS_HEADERS.emptyClaimedSecond,
    },
    {
      title: BONUS_HEADERS.missed,
      status: REWARD_STATUS.expired,
      items: missed.reverse(),
      besideTitle: BONUS_HEADERS.emptyMissed,
    },
  ]);
}

/**
 * Drops empty entries and other kinds of ticket; one without a type counts as a tournament ticket.
 */
const tournamentTickets = <T extends Ticket>(tickets?: readonly (T | null | undefined)[] | null) =>
  (tickets ?? []).filter(
    (ticket): ticket is T => !!ticket && (!ticket.type || ticket.type === TICKET_TYPE.Tournament),
  );

/** Tournament tickets that can be used now, the last one first. */
export const getActiveTickets = <T extends Ticket>(
  tickets?: readonly (T | null | undefined)[] | null,
): T[] =>
  tournamentTickets(tickets)
    .filter(({ status, expiryDate }) => status === TICKET_STATUS.Active && !hasExpired(expiryDate))
    .reverse();

/**
 * A used ticket counts as claimed even after its expiry, and an unused one as missed once it has
 * expired, whatever its status says. Tickets that fit none of the three sections are left out.
 * Only the active ones are reversed.
 */
export const sortedTicketsArray = <T extends Ticket>(
  tickets?: readonly (T | null | undefined)[] | null,
): (T | GridMarker)[] =>
  toGrid([
    {
      title: BONUS_HEADERS.active,
      status: TICKET_STATUS.Active,
      items: getActiveTickets(tickets),
      besideTitle: BONUS_HEADERS.emptyActive,
      besideLast: BONUS_HEADERS.emptyUpcomingSecond,
    },
    {
      title: BONUS_HEADERS.claimed,
      status: TICKET_STATUS.Used,
      items: tournamentTickets(tickets).filter((ticket) => ticket.status === TICKET_STATUS.Used),
      besideTitle: BONUS_HEADERS.emptyClaimed,
      besideLast: BONUS_HEADERS.emptyClaimedSecond,
    },
    {
      title: BONUS_HEADERS.missed,
      status: TICKET_STATUS.Missed,
      items: tournamentTickets(tickets).filter(
        ({ status, expiryDate }) => status !== TICKET_STATUS.Used && hasExpired(expiryDate),
      ),
      besideTitle: BONUS_HEADERS.emptyMissed,
    },
  ]);

const aMonthBefore = (milliseconds: number): string =>
  modifyToFormat(milliseconds - DAYS_IN_MONTH * MILLISEC_IN_A_DAY, dateFormats.DDMMMYYYY);

/** What has no end counts as ending now. */
const aMonthBeforeLast = (expiries: readonly (string | null | undefined)[]): string => {
  if (expiries.length === 0) return '';
  const last = expiries.at(-1);
  return aMonthBefore(last ? getTimeInMilliseconds(last) : serverNow());
};

export function getOldestBonusRewardDate(
  bonusData?: { bonuses?: readonly Pick<Bonus, 'expiry'>[] } | null,
): string {
  const bonuses = bonusData?.bonuses;
  // An empty list gives no date, but a list that is absent goes on and gives a month before now.
  if (bonuses?.length === 0) return '';
  const expiries = (bonuses ?? []).map(({ expiry }) => getTimeInMilliseconds(expiry));
  // Taking the server's present time into the minimum means that bonuses ending in the future
  // can't move the date forward.
  return aMonthBefore(Math.min(serverNow(), ...expiries));
}

/** The server lists the oldest last. */
export const getOldestExtraCashRewardDate = (
  entries?: readonly Pick<InstantCash, 'expiry'>[] | null,
): string => aMonthBeforeLast((entries ?? []).map(({ expiry }) => expiry));

export const getOldestTicketRewardDate = (
  tickets?: readonly Pick<Ticket, 'expiryDate'>[] | null,
): string => aMonthBeforeLast((tickets ?? []).map(({ expiryDate }) => expiryDate));
