/*
 * Keeps the start and end of the day's offer in the phone's storage as strings of milliseconds,
 * and decides whether the offer is open now. Storage errors are logged and not thrown, so a failed
 * write looks to the caller like a finished one.
 */
import { Logger } from '@/core/logger';
import { storage } from '@/platform/storage';
import { isDateAfter } from '@/utils/time';

async function readMoment(key: string, reader: string): Promise<number | undefined> {
  try {
    // A null from storage becomes 0, which keeps "nothing stored" apart from undefined, the sign
    // of a failed read.
    return Number(await storage.getItem(key));
  } catch (error) {
    Logger.write(`Error in ${reader}: `, error);
    return undefined;
  }
}

/** When the offer of the day began on this phone, in milliseconds since 1970; 0 without one. */
export const getAddCashUrgencyStartTimeAS = () =>
  readMoment('ADD_CASH_URGENCY_START_TIME', 'getAddCashUrgencyStartTime');

export const getAddCashUrgencyEndTimeAS = () =>
  readMoment('ADD_CASH_URGENCY_END_TIME', 'getAddCashUrgencyEndTime');

async function storeMoment(key: string, moment: number, writer: string): Promise<void> {
  try {
    await storage.setItem(key, `${moment}`);
  } catch (error) {
    Logger.write(`Error in ${writer}: `, error);
  }
}

export const setAddCashUrgencyStartTimeAS = (start: number) =>
  storeMoment('ADD_CASH_URGENCY_START_TIME', start, 'setAddCashUrgencyStartTime');

export const setAddCashUrgencyEndTimeAS = (end: number) =>
  storeMoment('ADD_CASH_URGENCY_END_TIME', end, 'setAddCashUrgencyEndTime');

export interface UrgencyWindow {
  start?: number;
  end?: number;
}

/** What this phone has stored of the offer of the day. */
export async function readUrgencyWindow(): Promise<UrgencyWindow> {
  const start = await getAddCashUrgencyStartTimeAS();
  return { start, end: await getAddCashUrgencyEndTimeAS() };
}

/**
 * Equal limits are ruled out first: that covers 0 and 0, with nothing stored, and two undefined
 * limits, which isDateAfter would otherwise take for the present moment.
 */
export const isWindowOpen = ({ start, end }: UrgencyWindow): boolean =>
  start !== end && isDateAfter(undefined, start) && isDateAfter(end);
