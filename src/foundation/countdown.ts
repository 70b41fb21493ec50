import { serverNow } from './serverClock';

/** A second that has begun still counts, so that 0 means the end; an unreadable end has passed. */
export const secondsUntil = (end: number): number =>
  Math.max(0, Math.ceil((end - serverNow()) / 1000) || 0);

const SECONDS_IN = { day: 86_400, hour: 3600, minute: 60, second: 1 } as const;

type CountdownUnit = keyof typeof SECONDS_IN;

const UNIT_LABELS = {
  none: {},
  letters: { day: ['d', 'd'], hour: ['h', 'h'], minute: ['m', 'm'], second: ['s', 's'] },
  words: { day: [' day', ' days'], hour: [' hr', ' hrs'] },
} satisfies Record<string, Partial<Record<CountdownUnit, [one: string, many: string]>>>;

export interface CountdownFormat {
  /** From the largest to the smallest; the largest takes what lies above it. */
  units?: readonly CountdownUnit[];
  labels?: keyof typeof UNIT_LABELS;
}

/**
 * "05:12:09", "1 day : 05 hrs : 12 : 09" or whatever else a place shows of the time that is left. Where
 * words take up room, days and hours that are not there are left out.
 */
export function formatCountdown(
  seconds: number,
  { units = ['hour', 'minute', 'second'], labels = 'none' }: CountdownFormat = {},
): string {
  const unitLabels: Partial<Record<CountdownUnit, string[]>> = UNIT_LABELS[labels];
  let rest = seconds;
  const isShown = (unit: CountdownUnit) =>
    labels !== 'words' || !unitLabels[unit] || seconds >= SECONDS_IN[unit];
  const parts = units.filter(isShown).map((unit) => {
    const count = Math.floor(rest / SECONDS_IN[unit]);
    rest %= SECONDS_IN[unit];
    const [one = '', many = ''] = unitLabels[unit] ?? [];
    const digits = unit === 'day' ? `${count}` : `${count}`.padStart(2, '0');
    return digits + (count === 1 ? one : many);
  });
  return parts.join(labels === 'none' ? ':' : ' : ');
}
