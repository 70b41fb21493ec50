import { chooseFeature } from './chooseFeature';

const now = 1000;
const feature = (key: string, changes = {}) => ({
  key,
  isEnabled: true,
  type: 'generic',
  priority: 1,
  startTime: 0,
  endTime: 2000,
  maxPlayCount: 3,
  ...changes,
});
const counts = { first: 0, second: 0, played: 3 };

it.each([
  ['the more important one', [feature('first'), feature('second', { priority: 2 })], 'second'],
  ['the earlier of equals', [feature('first', { startTime: 9 }), feature('second')], 'second'],
  ['none that has played out', [feature('played', { priority: 9 }), feature('first')], 'first'],
  ['none whose plays nobody counts', [feature('unknown')], undefined],
  ['none that is over', [feature('first', { endTime: now })], undefined],
  ['none for rewards without rewards', [feature('first', { type: 'rewards' })], undefined],
])('plays %s', (_which, features, expected) => {
  expect(chooseFeature(features, counts, false, now)?.key).toBe(expected);
});
