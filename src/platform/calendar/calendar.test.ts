import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { ExpoCalendar } from 'expo-calendar';
import { createEvent } from '.';

jest.mock('expo-calendar', () => ({ AlarmMethod: {}, ExpoCalendar: { get: jest.fn() } }));

/** The library's part for phones, which alone knows the sign, and has turned it round before. */
const phonePart = join(
  dirname(require.resolve('expo-calendar/package.json')),
  'android/src/main/java/expo/modules/calendar/next/mappers/ReminderMapper.kt',
);

it('calls the player before the start, not after it', async () => {
  const calendar = { createEvent: jest.fn(async () => ({ id: '1' })) };
  jest.mocked(ExpoCalendar.get).mockResolvedValue(calendar as never);
  const start = new Date('2026-01-05T20:00:00Z');
  const details = { title: 'Evening Cup', description: '', start, end: start };
  await createEvent('7', { ...details, alarmMinutesBefore: 5 });

  // A phone counts the minutes before the start.
  const isTurned = readFileSync(phonePart, 'utf8').includes('minutes = -relativeOffset');
  const alarm = expect.objectContaining({ relativeOffset: isTurned ? -5 : 5 });
  expect(calendar.createEvent).toHaveBeenCalledWith(expect.objectContaining({ alarms: [alarm] }));
});
