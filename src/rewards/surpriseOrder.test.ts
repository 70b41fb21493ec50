/*
 * Pins down the two orders of surprises: how they are listed and in which order they are opened.
 * The names given as ids spell out the expected order.
 */
import { arrangeRewardsInOrder, openingOrder } from './surpriseOrder';

/**
 * These numbers must agree with the constants that the sorting compares against.
 */
const [claimed, active, missed, locked] = [0, 1, 2, 3];
const [daily, earned] = [1, 2];
/**
 * Whole hours apart, so the moments that pass during a test can't change the order.
 */
const at = (hour: number) => new Date(Date.now() + hour * 3_600_000).toISOString();
const reward = (allocationId: string, state: number, details = {}) => ({
  allocationId,
  configId: 1,
  allocationType: earned,
  state,
  ...details,
});
const idsOf = (rewards: { allocationId: number | string }[]) =>
  rewards.map(({ allocationId }) => allocationId).join(' ');

test('missed cards keep their places, the others are sorted around them', () => {
  const rewards = [
    reward('old', claimed, { claimedAt: at(-9) }),
    reward('missed', missed),
    reward('new', claimed, { claimedAt: at(-1) }),
    reward('locked', locked),
    reward('undated', claimed),
    reward('open', active),
  ];
  // `undated` counts as claimed now, ahead of `new` at one hour ago.
  expect(idsOf(arrangeRewardsInOrder(rewards))).toBe('open locked missed undated new old');
});

test('what comes by the clock is opened first, then what ends first', () => {
  const rewards = [
    reward('earned, soon', active, { expiresAt: at(1) }),
    reward('daily, late', active, { allocationType: daily, expiresAt: at(9) }),
    reward('claimed', claimed),
    reward('daily', active, { allocationType: daily, expiresAt: at(5) }),
    reward('earned, undated', active),
  ];
  // Without an end, a reward counts as ending now, before the one that ends in an hour.
  expect(idsOf(openingOrder(rewards))).toBe('daily daily, late earned, undated earned, soon');
});
