/*
 * Runs the reminders against the platform storage and a real store, with the clock held still, to
 * check which entries survive a refresh and that overlapping changes lose nothing.
 */
import { storage } from '@/platform/storage';
import { startStore } from '../testing/store';
import {
  getTournamentsRemindMeDetailsFromAsyncStorage,
  getAndRefreshTournamentsRemindMeDetailsFromStorage as refresh,
  setTournamentRemindMeClickedInStorage,
} from './tournamentReminders';

const key = 'TOURNAMENTS_REMIND_ME_DETAILS';
const stored = async () => JSON.parse((await storage.getItem(key)) ?? 'null');
const now = Date.now();
const reminder = (expiry: unknown) => ({ isRemindMeClicked: true, expiry });

beforeEach(async () => {
  jest.spyOn(Date, 'now').mockReturnValue(now);
  await storage.removeItem(key);
});

// In the last row, 1 expires exactly now and is kept, 2 is a millisecond late, 3 has no finite
// expiry and 4 is no reminder at all.
it.each([
  ['nothing stored', null, {}],
  ['an unreadable text', '{', {}],
  [
    'some that have passed',
    JSON.stringify({ 1: reminder(now), 2: reminder(now - 1), 3: reminder('soon'), 4: null }),
    { 1: reminder(now) },
  ],
])('keeps the reminders that are still to come: %s', async (_what, text, kept) => {
  if (text) await storage.setItem(key, text);
  expect(await refresh()).toEqual(kept);
  // Even an empty result is written back, so `{}` is expected here, not null.
  expect(await stored()).toEqual(kept);
});

it('saves choices that are made at once, in the store and on the device', async () => {
  let store = startStore();
  // Each call rewrites the whole map; unless they queue, one choice could overwrite the other.
  await Promise.all([
    setTournamentRemindMeClickedInStorage(1, true, now),
    refresh(),
    setTournamentRemindMeClickedInStorage(2, false, now),
  ]);
  const choices = { 1: reminder(now), 2: { isRemindMeClicked: false, expiry: now } };
  const inStore = () => store.getState().tournamentDetailsReducer.tournamentsRemindMeDetails;
  expect(inStore()).toEqual(choices);
  expect(await stored()).toEqual(choices);

  store = startStore();
  // `inStore` follows the reassigned `store`, so these choices must have come from the device.
  await getTournamentsRemindMeDetailsFromAsyncStorage();
  expect(inStore()).toEqual(choices);
});
