/*
 * Checks reward sums, bonus details, offer expiry and the drop offer's audience against a clock
 * frozen at 21:05.
 */
import {
  getAddCashDropOfferVisibility,
  getIsPaymentModeOfferExpired,
  getPaymentModePromotionReward,
} from './paymentOffers';

/**
 * Starts on a whole minute, so the minute differences below come out exact.
 */
const now = new Date(2026, 11, 17, 21, 5);
const inMinutes = (minutes: number) => new Date(now.getTime() + minutes * 60_000).toISOString();

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const slab = (minAmount: number, maxAmount: number, ticketType: number) => ({
  minAmount,
  maxAmount,
  reward: {
    ticketList: [{ type: ticketType, ticketWorth: 25 }],
    bonusList: [{ bonusAmountPercent: 10, bonusAmountLimit: 40, bonusValidity: 7 }],
    instantCashList: [{ amountPercent: 5, amount: 20 }],
  },
});

// Type 1 tickets add nothing, type 2 tickets add 25. So 550 earns 25 + 40 (10% capped) + 20 (5%
// capped) = 85, and '299.99' counts as 299: 29 + 14 = 43. "constructor" guards against finding an
// inherited property.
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

// The threshold is 1, so a count of 1 still belongs to the new players and 2 is the first
// depositor count.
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
