import { day, hour } from './clock';

/** Indian clocks are ahead of the world's by so much. */
const india = 5.5 * hour;

export const weekdays = { sunday: 0, friday: 5, saturday: 6 } as const;
/** The clock begins on a Thursday. */
const firstWeekday = 4;

/** A stretch of every day, in hours after midnight in India. */
export interface Hours {
  /** Where it is not every day: those on which it begins. */
  on?: readonly number[];
  from: number;
  lasts: number;
  /** How long a reward can still be claimed afterwards. */
  claim: number;
}

export const wholeDay: Hours = { from: 0, lasts: 24, claim: 0 };

/** The stretch on one day, counted from the beginning of the clock. */
export function hoursOn(date: number, { from, lasts, claim }: Hours) {
  const opensAt = date * day - india + from * hour;
  const endsAt = opensAt + lasts * hour;
  return { opensAt, endsAt, claimUntil: endsAt + claim * hour };
}

/** The day whose stretch still runs or can be claimed, or else comes next. */
export function dateOf(now: number, hours: Hours): number {
  let date = Math.floor((now - hoursOn(0, hours).claimUntil) / day) + 1;
  while (hours.on && !hours.on.includes((date + firstWeekday) % 7)) date++;
  return date;
}

/** How many hours after midnight in India. */
export const hourOf = (moment: number): number => ((moment + india) % day) / hour;
