/*
 * Checks the way from a claimed prize to its segment and on to the angle at which the wheel rests.
 */
import { winnerIn } from './segments';
import { restingAngle } from './wheelGeometry';

/**
 * Prize 3 is there twice, at 2 and 4, and the first is expected.
 */
const pool = [1, 2, 3, 4, 3, 5].map((rewardId) => ({ reward: { rewardId, reward: 10 } }));
const claimOf = (rewardId: number) => ({
  rewardState: 3,
  allocatedReward: { rewardId, reward: 10 },
});

// Six segments are 60 degrees each and 5000 ms add 1800, so segment 3 rests at 360 - 180 + 1800 =
// 1980.
test.each([
  [1, 0, 2160],
  [4, 3, 1980],
  [3, 2, 2040],
  [5, 5, 1860],
])('the wheel stops on prize %i', (rewardId, segment, degrees) => {
  const winner = winnerIn(pool, claimOf(rewardId));
  expect(winner).toBe(segment);
  expect(restingAngle(winner, pool.length, 5000)).toBe(degrees);
});

test('a prize that is not on the wheel cannot be shown', () => {
  expect(() => winnerIn(pool, claimOf(9))).toThrow('index is getting set as null or index is -1');
});
