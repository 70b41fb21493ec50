import { dateFormats } from '@/constants/dates';
import { type Moment, nameDay } from '@/utils/time';
import { ResourceControllerClasssHC } from '../texts/ResourceControllerClasssHC';

/** Names the day of a moment as the help center speaks of it. */
export const getTimeString = (time: Moment, format: string = dateFormats.DDMMMYYYY): string =>
  nameDay(time, {
    today: ResourceControllerClasssHC.get('Global.Today'),
    yesterday: ResourceControllerClasssHC.get('Global.Yesterday'),
    format,
  });
