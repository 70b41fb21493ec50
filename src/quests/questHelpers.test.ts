/*
 * Checks how quests are matched to a game table, how they are listed and counted, and two smaller
 * helpers for times and a remote setting. The conditions are built by `asks` and the tables by
 * `at`, so each case names only the fields it is about. Single operators come first, then whole
 * lists of conditions, then the order of quests that results from them.
 */
import { firebaseService } from '@/core/services/firebaseService';
import {
  type CurrentTableDetails,
  checkQuestCondition,
  getFormattedTimesForBonusHour,
  getGamePlayQuestsCountMap,
  getIsIplQuestEnabled,
  getQuestNumber,
  getTopMostQuest,
  getVisibleQuests,
  showPlayingButtonOnQuestCard,
} from './questHelpers';
import type { Quest, QuestCondition } from './questsRecords';

/**
 * The hole skips operator 5, which no case here uses.
 */
const [less, more, equal, atLeast, , different, oneOf] = [1, 2, 3, 4, 5, 6, 7];
/**
 * Asks for equality unless told otherwise, and equality is strict about types.
 */
const asks = (field: string, value: string | number, operator = equal): QuestCondition => ({
  field,
  operator: operator as number,
  value,
});
const forCash = asks('winType', 'Cash');
const forPractice = asks('winType', 'Practice');

const at = (
  currentGameInfo: CurrentTableDetails['currentGameInfo'],
  isPracticeGame = false,
): CurrentTableDetails => ({ currentGameInfo, isPracticeGame });
const points = at({ shortName: 'Points', pointValue: 0.07 });
const pool = at({ shortName: 'Pool 101', entryFee: 100 });

// Order comparisons convert and equality does not: '6' is at least 6 but does not equal it. Two
// words compare alphabetically, so 'Pool' is more than 'Deals'. An unknown table value fails "at
// least" but passes "different", and "one of" refuses a plain number.
it.each<[number | undefined, string | number | undefined, string | number, boolean]>([
  [less, 5, 6, true],
  [more, 'Pool', 'Deals', true],
  [equal, '6', 6, false],
  [atLeast, '6', 6, true],
  [atLeast, undefined, 0, false],
  [different, undefined, 0, true],
  [oneOf, 6, 6, false],
])('operator %s, table %p, asked %p: %p', (operator, table, asked, expected) => {
  expect(checkQuestCondition(operator as number, table, asked)).toBe(expected);
});

// The asked 5.6 is 80 times the point value of 0.07, a product that floating point gives as
// 5.6000000000000005, so strict equality needs it rounded. An empty list of conditions applies to
// an ordinary table but not to a tournament.
it.each<[string, QuestCondition[], CurrentTableDetails, boolean]>([
  ['no conditions', [], points, true],
  ['no conditions in a tournament', [], at({ tournamentId: 7 }), false],
  ['every pool game is a pool game', [asks('gameVariant', 'Pool')], pool, true],
  ['its own name is none', [asks('gameVariant', 'Pool 101')], pool, false],
  ['the stake is exact to the paisa', [asks('entryFee', 5.6)], points, true],
  ['practice costs nothing', [asks('entryFee', 0)], at({ entryFee: 100 }, true), true],
  ['a condition that fails', [forCash, asks('maxPlayers', 6)], at({ playersPerTable: 2 }), false],
])('a task applies to a table: %s', (_why, conditions, table, expected) => {
  expect(showPlayingButtonOnQuestCard({ conditions }, table)).toBe(expected);
});

test('a table lists its own quests, those that are being played first', () => {
  const quest = (questId: number, status: number, ...conditions: QuestCondition[]) =>
    ({ questId, status, conditions }) as Quest;
  // Quest 1 differs from quest 4 in status alone, which shows that matching conditions are not
  // enough to be moved to the front.
  const quests = [
    quest(1, 2, forCash),
    quest(2, 3, asks('gameVariant', 'Pool')),
    quest(3, 3, forPractice),
    quest(4, 3, forCash),
  ];
  const ids = (list: Quest[]) => list.map(({ questId }) => questId);
  // The practice quest is dropped at a cash table. Quest 4 leads, having both status 3 and a
  // condition that fits; quest 2 has the status but asks for Pool.
  expect(ids(getVisibleQuests(quests, points))).toEqual([4, 1, 2]);
  // A practice table keeps the cash quests and merely puts its own first.
  expect(ids(getVisibleQuests(quests, at({}, true)))).toEqual([3, 1, 2, 4]);
  // The given order stays, even though quest 2 fits this table.
  expect(ids(getTopMostQuest(quests, pool))).toEqual([1, 2, 4]);
  // A quest that names no winType, like quest 2, counts as cash.
  expect(getGamePlayQuestsCountMap(quests)).toEqual({ cashQuestCount: 3, practiceQuestCount: 1 });
  expect([9, 10].map(getQuestNumber)).toEqual(['9', '9+']);
});

test('the bonus hour names its times by the clock on the wall', () => {
  // Without a zone these strings are read as local time, so the expected clock times do not depend
  // on where the test runs.
  const times = { activationTime: '2026-01-01T00:00', expiryTime: '2026-01-01T21:05' };
  // Midnight and noon are the edge cases of a 12-hour clock: both read 12:00, apart only in AM and
  // PM.
  expect(getFormattedTimesForBonusHour({ ...times, claimTime: '2026-01-01T12:00' })).toEqual({
    activationTimeFormatted: '12:00 AM',
    expiryTimeFormatted: '09:05 PM',
    claimTimeFormatted: '12:00 PM',
  });
});

it.each([
  ['{"ipl_threshold_bundle_version":455}', false],
  ['{}', false],
  ['', true],
])('IPL quests under the setting %j: %p', (text, expected) => {
  const value = { text, number: 0, boolean: false, source: 'remote' } as const;
  // Gives the same value for whatever key is asked, so the case does not check the name of the
  // setting.
  jest.spyOn(firebaseService, 'remoteConfigGetValue').mockReturnValue(value);
  expect(getIsIplQuestEnabled()).toBe(expected);
});
