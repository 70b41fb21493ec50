/*
 * Tests that tournament reminders are written to the device calendar, removed from it, and
 * withheld without consent or permission. Calendar, permissions and alerts are mocked, while the
 * store and the preference functions are the real imports. An array stands in for the calendar:
 * the mocked `createEvent` fills it and `listEvents` returns it. Each test begins with emptied
 * storage, an empty calendar, permission granted and tournament 12 listed.
 */
import { MILLISEC_IN_3_DAYS } from '@/constants/timing';
import { showAlert } from '@/platform/alert';
import {
  type CalendarEvent,
  createCalendar,
  createEvent,
  type EventDetails,
  listCalendars,
  listEvents,
  removeEvent,
} from '@/platform/calendar';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { storage } from '@/platform/storage';
import { getASPreferencesMap, setASPreferencesMap } from '@/profile/preferencesStorage';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import {
  removeTournamentEventFromCalendar,
  setTournamentEventInCalendar,
} from './tournamentCalendar';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn(async () => 'proceed') }));
jest.mock('@/platform/calendar');
jest.mock('@/platform/permissions');

/**
 * The Z fixes the times to UTC, so the results don't depend on the time zone of the machine.
 */
const at = (time: string) => new Date(`2026-01-05T${time}:00Z`);
let events: (CalendarEvent & EventDetails)[];

/**
 * Registration opens at 10:00 and the game starts at 20:00 for each tournament; only the closing
 * time varies, 14:00 unless a test gives another.
 */
const list = (tournaments: Record<number, { closes?: string }>) =>
  store.dispatch({
    type: 'GET_TOURNAMENTS_SUCCEEDED',
    payload: {
      tournaments: Object.fromEntries(
        Object.entries(tournaments).map(([id, { closes = '14:00' }]) => [
          id,
          {
            displayName: 'Evening_Cup',
            registrationStartsAt: at('10:00').getTime(),
            registrationEndsAt: at(closes).getTime(),
            startsAt: at('20:00').getTime(),
          },
        ]),
      ),
    },
  });
const permit = (state: 'granted' | 'denied') =>
  jest.mocked(checkPermission).mockResolvedValue(state);

beforeAll(addGameSlices);
beforeEach(async () => {
  // Forgets the recorded calls but keeps the implementations, so `showAlert` goes on answering
  // 'proceed'.
  jest.clearAllMocks();
  await storage.multiRemove(await storage.getAllKeys());
  events = [];
  permit('granted');
  list({ 12: {} });
  jest
    .mocked(listCalendars)
    .mockResolvedValue([{ id: 'own', title: 'Velquaron Tournaments', accountName: 'Velquaron' }]);
  // The id is taken before the push and the returned value after it, so they agree: the first
  // event is '1' both times.
  jest.mocked(createEvent).mockImplementation(async (_calendar, event) => {
    events.push({ id: `${events.length + 1}`, ...event });
    return `${events.length}`;
  });
  jest.mocked(listEvents).mockImplementation(async () => events);
});

// A game at 20:00 gets 15 minutes and an alarm 5 minutes ahead. A registration event starts at
// 10:02, two minutes after opening, and lasts an hour if it can. Closing at 10:30 cuts it to
// 10:25, five minutes before the close. Closing at 10:05 would by that rule end it at 10:00,
// before its start, so it gets a single minute, until 10:03.
it.each([
  ['a game', 'tournamentGameStarts', '14:00', '20:00', '20:15', 5],
  ['a registration', 'tournamentRegStarts', '14:00', '10:02', '11:02', 0],
  ['one that ends soon', 'tournamentRegStarts', '10:30', '10:02', '10:25', 0],
  ['one that ends at once', 'tournamentRegStarts', '10:05', '10:02', '10:03', 0],
] as const)('writes down %s', async (_what, type, closes, start, end, alarmMinutesBefore) => {
  list({ 12: { closes } });
  expect(await setTournamentEventInCalendar(12, type)).toBe('1');
  expect(events[0]).toMatchObject({ start: at(start), end: at(end), alarmMinutesBefore });
  expect(events[0]?.description).toContain('Tournament ID: 24');
  // The mocked device already has the app's own calendar, so no second one may be made.
  expect(createCalendar).not.toHaveBeenCalled();
});

it('removes the event of this tournament, and of none whose number only begins alike', async () => {
  // 12 is the beginning of 123, so a search by bare prefix would find the wrong event.
  list({ 12: {}, 123: {} });
  await setTournamentEventInCalendar(123, 'tournamentGameStarts');
  await removeTournamentEventFromCalendar(12, 'tournamentGameStarts');
  expect(removeEvent).not.toHaveBeenCalled();
  await setTournamentEventInCalendar(12, 'tournamentGameStarts');
  await removeTournamentEventFromCalendar(12, 'tournamentGameStarts');
  // The event of 123 was written first as '1', so '2' proves that the one for 12 was chosen.
  expect(removeEvent).toHaveBeenCalledWith('2');
});

it('writes nothing for who has switched reminders off', async () => {
  await setASPreferencesMap({ calendarPreference: false, deleteSavedCard: true });
  expect(await setTournamentEventInCalendar(12, 'tournamentGameStarts')).toBeNull();
  expect(events).toEqual([]);
});

it('asks for the calendar three times at most, days apart, and keeps a yes', async () => {
  // A stored record that can't be parsed must count as no earlier request and not stop the first
  // one.
  await storage.setItem('TOURNAMENT_CALENDAR_PERMISSION_REQUEST_DETAILS', 'unreadable');
  // The calendar preference is left unset, not false, since a stored refusal would end the attempt
  // before any question.
  await setASPreferencesMap({ deleteSavedCard: true });
  permit('denied');
  jest.mocked(requestPermission).mockResolvedValue('denied');
  const clock = jest.spyOn(Date, 'now');
  let now = at('10:00').getTime();
  // The attempts fall on days 0, 1.8, 3.6, 7.2 and 10.8. The second comes less than three days
  // after the first and stays silent, the third and fourth ask again, and the fifth is silent
  // because three requests are the limit.
  for (const asked of [1, 1, 2, 3, 3]) {
    clock.mockReturnValue(now);
    expect(await setTournamentEventInCalendar(12, 'tournamentGameStarts')).toBeNull();
    expect(showAlert).toHaveBeenCalledTimes(asked);
    now += 0.6 * MILLISEC_IN_3_DAYS * (asked === 1 ? 1 : 2);
  }
  clock.mockRestore();

  // Clears the count of three requests, which would otherwise prevent the question that is now to
  // be answered with yes.
  await storage.removeItem('TOURNAMENT_CALENDAR_PERMISSION_REQUEST_DETAILS');
  jest.mocked(requestPermission).mockResolvedValue('granted');
  expect(await setTournamentEventInCalendar(12, 'tournamentGameStarts')).toBe('1');
  // The yes is added to the stored preferences, and the unrelated one set earlier must survive.
  expect(await getASPreferencesMap()).toEqual({ deleteSavedCard: true, calendarPreference: true });
});
