import { day, minute } from '../world/clock';

const hour = 60 * minute;
/** Indian clocks are ahead of the world's by so much. */
const india = 5.5 * hour;

/** A stretch of every day, in hours after midnight in India. */
export interface Hours {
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
export const dateOf = (now: number, hours: Hours): number =>
  Math.floor((now - hoursOn(0, hours).claimUntil) / day) + 1;

/** How many hours after midnight in India. */
export const hourOf = (moment: number): number => ((moment + india) % day) / hour;
