import { dateFormats } from '@/constants/dates';
import { MILLISEC_IN_3_DAYS, MILLISEC_IN_AN_HOUR } from '@/constants/timing';
import { serverNow } from '@/foundation/serverClock';
import { modifyToFormat } from '@/utils/time';

const TWO_HOURS = 2 * MILLISEC_IN_AN_HOUR;

/** By when the money of a withdrawal that is on its way should be there; nothing once that is past. */
export function expectedTime(createdAt: string, twoHours: string): string | undefined {
  const placedAt = Date.parse(createdAt);
  const age = serverNow() - placedAt;
  if (age < TWO_HOURS)
    return `${modifyToFormat(placedAt + TWO_HOURS, dateFormats.LT)} (${twoHours})`;
  return age <= MILLISEC_IN_3_DAYS
    ? modifyToFormat(placedAt + MILLISEC_IN_3_DAYS, dateFormats.DDMMMLT)
    : undefined;
}
