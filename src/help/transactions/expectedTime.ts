import { dateFormats } from '@/constants/dates';
import { MILLISEC_IN_3_DAYS, MILLISEC_IN_A_MIN, MILLISEC_IN_AN_HOUR } from '@/constants/timing';
import { modifyToFormat } from '@/utils/time';

const TWO_HOURS = 2 * MILLISEC_IN_AN_HOUR;

/** By when a withdrawal of this age should have arrived; nothing at its very start and once that is past. */
export function expectedTime(createdAt: string, age: number, twoHours: string): string | undefined {
  if (!(age > MILLISEC_IN_A_MIN && age <= MILLISEC_IN_3_DAYS)) return undefined;
  const placedAt = Date.parse(createdAt);
  return age < TWO_HOURS
    ? `${modifyToFormat(placedAt + TWO_HOURS, dateFormats.LT)} (${twoHours})`
    : modifyToFormat(placedAt + MILLISEC_IN_3_DAYS, dateFormats.DDMMMLT);
}
