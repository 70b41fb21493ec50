/*
 * Checks rewards, expiry, the bonus-hour button, the sorting of free games and the drop offer at
 * their boundaries. Every time is counted in minutes from one fixed `now`, to which the fake clock
 * is set before each test, so results do not depend on when the tests run.
 */
import {
  getAddCashDropOfferVisibility,
  getIsPaymentModeOfferExpired,
  getMapsForExtraFreeVariant,
  getPaymentModePromotionReward,
  modifyBonusHourWidget,
} from './offers';

const now = new Date(2026, 11, 17, 21, 5);
const minute = 60_000;
/**
 * Counts from the constant and not from the clock, because the tables below are built before
 * `beforeEach` sets the fake time.
 */
const inMinutes = (minutes: number) => new Date(now.getTime() + minutes * minute).toISOString();

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

/**
 * Slabs differ only in range and ticket type, so a difference in the total comes from the amount,
 * the caps or the ticket.
 */
const slab = (minAmount: number, maxAmount: number, ticketType: number) => ({
  minAmount,
  maxAmount,
  reward: {
    ticketList: [{ type: ticketType, ticketWorth: 25 }],
    bonusList: [{ bonusAmountPercent: 10, bonusAmountLimit: 40, bonusValidity: 7 }],
    instantCashList: [{ amountPercent: 5, amount: 20 }],
  },
});

// 300 earns 30 of bonus and 15 of cash; its ticket is of a type that does not count. 299.99 is
// read as 299 and earns 29 + 14. At 500 both caps hold, 40 + 20, and at 550 the second slab adds
// its ticket of 25.
it.each([
  [300, 'upiIntent', 45],
  ['299.99', 'upiIntent', 43],
  [500, 'upiIntent', 60],
  [550, 'upiIntent', 85],
  [1000, 'upiIntent', 0],
  [300, 'wallet', 0],
  [300, 'constructor', 0],
])('a deposit of %p by %s earns %p rupees', (amount, mode, total) => {
  const promotions = { upiIntent: [slab(100, 500, 1), slab(501, 600, 2)] };
  expect(getPaymentModePromotionReward(amount, promotions, mode).totalAmount).toBe(total);
});

it('a bonus says what it gives and until when', () => {
  const { bonus } = getPaymentModePromotionReward(300, { card: [slab(100, 500, 1)] }, 'card');
  expect(bonus).toMatchObject({ bonusBenefitAmount: 30, expiry: inMinutes(7 * 24 * 60) });
});

it.each([
  [3, false],
  [1, true],
  [-5, true],
])('an offer that ends in %p minutes is over: %p', (minutes, expected) => {
  expect(getIsPaymentModeOfferExpired(inMinutes(minutes))).toBe(expected);
});

/**
 * A quest lasts an hour, so one that started 70 minutes ago ended 10 minutes ago.
 */
const quest = (status: number, startsIn: number, progress = 0) => ({
  status,
  activationTime: inMinutes(startsIn),
  expiryTime: inMinutes(startsIn + 60),
  progress: { value: progress },
});

it.each([
  ['Go To Lobby', 'that is not there', undefined, '35'],
  ['Play Now', 'in half an hour', quest(1, 30), '34'],
  ['Go To Lobby', 'in two hours', quest(1, 120), '35'],
  ['Play Now', 'running', quest(3, -10), '34'],
  ['Claim Now', 'earned', quest(4, -70, 12), '36'],
  ['Go To Lobby', 'ended without earnings', quest(4, -70), '35'],
  ['Go To Lobby', 'claimed', quest(5, -70, 12), '35'],
])('"%s" for a bonus hour %s', (ctaText, _when, current, ctaLink) => {
  expect(modifyBonusHourWidget({ id: 7 }, current)).toMatchObject({ id: 7, ctaText, ctaLink });
});

it('extra free games are sorted by what they do now', () => {
  const at = (minutes: number) => now.getTime() + minutes * minute;
  const variant = (variantId: number, pre: number, start: number, end: number) => ({
    variantId,
    preStartTime: at(pre),
    startTime: at(start),
    endTime: at(end),
  });
  const upcoming = variant(1, -5, 5, 65);
  const running = variant(2, -65, 0, 60);
  // Two variants sit exactly on a boundary: the one that starts now is running, and the one that
  // ends now is over. The third has not reached its `preStartTime` and is in neither map.
  const maps = getMapsForExtraFreeVariant([
    upcoming,
    running,
    variant(3, 5, 10, 70),
    variant(4, -65, -60, 0),
  ]);
  expect(maps.tempExtraFreeVariantsIdsDataBeforeTimeRange).toEqual({ 1: upcoming });
  expect(maps.tempExtraFreeVariantsIdsDataInTimeRange).toEqual({ 2: running });
});

// With a threshold of 1, a player with one deposit still counts as new; the second deposit makes a
// depositor.
it.each([
  [0, true, false, true],
  [1, true, false, true],
  [2, true, false, false],
  [2, false, true, true],
  [1, false, true, false],
])(
  'drop offer after %p deposits, for new players %p, for depositors %p: %p',
  (count, forNew, forOld, shown) => {
    expect(getAddCashDropOfferVisibility(true, count, 1, forNew, forOld)).toBe(shown);
  },
);
