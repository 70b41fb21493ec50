/*
 * Decides from a stored day and a stored count whether an offer may be shown. A yes stores the day
 * at once, but the count rises only when the caller reports the showing through the increment, so
 * both calls are needed for the total limit to work.
 */
import { Logger } from '@/core/logger';
import { serverNow } from '@/foundation/serverClock';
import { storage } from '@/platform/storage';

const DATE_KEY = 'LAST_ADD_CASH_DROP_OFFER_SHOWN';
const COUNT_KEY = 'ADD_CASH_DROP_OFFER_SHOWN_COUNT';
const MOST_SHOWS = 5;

async function getLastAddCashDropOfferShownDate(): Promise<string> {
  try {
    return (await storage.getItem(DATE_KEY)) ?? '';
  } catch (error) {
    Logger.write('Error in get getLastAddCashDropOfferShownDate : ', error);
    return '';
  }
}

async function setLastAddCashDropOfferShownDate(date: string): Promise<void> {
  try {
    await storage.setItem(DATE_KEY, date);
  } catch (error) {
    Logger.write('Error in get setLastAddCashDropOfferShownDate : ', error);
  }
}

/**
 * Failures are left to the callers: the check then says no, and the increment writes nothing
 * instead of starting again from 1.
 */
const getAddCashDropOfferShownCountAS = async (): Promise<number> =>
  Number.parseInt((await storage.getItem(COUNT_KEY)) || '0', 10);

export async function incrementAddCashDropOfferShownCountAS(): Promise<void> {
  try {
    await storage.setItem(COUNT_KEY, String((await getAddCashDropOfferShownCountAS()) + 1));
  } catch (error) {
    Logger.write('Error in incrementAddCashDropOfferShownCountAS: ', error);
  }
}

/** Says yes once a day, and a few times in all. A yes uses up the day. */
export async function canShowAddCashDropOfferAS(): Promise<boolean> {
  try {
    // A count that does not parse is NaN, which fails this comparison too and so means no.
    if (!((await getAddCashDropOfferShownCountAS()) < MOST_SHOWS)) return false;
    // The ISO form is in UTC, so the day changes at midnight UTC and not at the player's own.
    const today = new Date(serverNow()).toISOString().slice(0, 'YYYY-MM-DD'.length);
    if ((await getLastAddCashDropOfferShownDate()) === today) return false;
    await setLastAddCashDropOfferShownDate(today);
    return true;
  } catch (error) {
    Logger.write('Error in canShowAddCashDropOffer: ', error);
    return false;
  }
}
