import { withoutNulls } from './withoutNulls';

it.each([
  [{ quests: [null, { id: 1, tnc: null }], next: null }, { quests: [{ id: 1 }] }],
  [{ quests: [{ id: null, reward: { bonus: null } }], total: 0 }, { total: 0 }],
  [
    { quests: [], reward: {}, text: '', isOver: false },
    { quests: [], reward: {}, text: '', isOver: false },
  ],
  [[null], []],
  [{ id: null }, {}],
  [null, null],
])('%j says %j', (reply, said) => {
  expect(withoutNulls(reply)).toEqual(said);
});

it('gives back the very same reply where nothing is null', () => {
  const reply = { quests: [{ id: 0, tnc: '' }], next: {} };
  expect(withoutNulls(reply)).toBe(reply);
});

it('keeps the places of lists that belong together', () => {
  const stakes = { values: [null, 5], sdkParams: [{ url: null }, { url: 'games' }], badges: null };
  expect(withoutNulls(stakes, { keepsPlaces: true })).toEqual({
    values: [null, 5],
    sdkParams: [null, { url: 'games' }],
  });
});
