/*
 * Checks how a stored choice and the phone's permission combine, and that the profile's summary
 * names two preferences.
 */
import { getPreferencesMapUpdated, getPreferencesTabDetailsText } from './preferenceDetails';

/**
 * The mocked checks read this when they are called, so each case can change a permission. Jest
 * lets a hoisted factory refer to it because of the `mock` prefix.
 */
const mockGranted = { read: true, write: true };

jest.mock('@/utils/permissions', () => ({
  CalendarReadPermissionCheck: async () => mockGranted.read,
  CalendarWritePermissionCheck: async () => mockGranted.write,
}));

it.each([
  ['never set', {}, true, true],
  ['switched off', { calendarPreference: false }, true, false],
  ['switched on', { calendarPreference: true }, true, true],
  ['switched on, but not permitted', { calendarPreference: true }, false, false],
])('calendar reminders %s', async (_state, stored, isWriteGranted, expected) => {
  mockGranted.write = isWriteGranted;
  expect(await getPreferencesMapUpdated(stored)).toEqual({ calendarPreference: expected });
});

it('the profile names what can be set', () => {
  expect(getPreferencesTabDetailsText().split(', ')).toHaveLength(2);
});
