/*
 * Checks the two helpers that make an uneven connection usable: one hands pushes on in sequence,
 * the other shortens the durations in messages by the time lost on the way. The clock is faked, so
 * each delay is exact.
 */
import type { GamePush } from './messages';
import { Punctuality } from './Punctuality';
import { PushOrder } from './PushOrder';

/**
 * Only the number matters for the order, so the cast stands in for the rest of a push.
 */
const push = (sequence: number) => ({ sequence }) as GamePush;
const numbers = (pushes: GamePush[]) => pushes.map(({ sequence }) => sequence);

describe('the order of pushes', () => {
  it('is restored, and repeats are left out', () => {
    const order = new PushOrder();
    // Until `continueAfter` names a starting point, a push is held back and does not count as a
    // gap.
    expect(order.take(push(4))).toEqual([]);
    expect(order.hasGap).toBe(false);
    expect(numbers(order.continueAfter(3))).toEqual([4]);
    // 6 must wait because 5 is missing; the repeated 4 changes nothing, and 5 then releases both.
    expect(order.take(push(6))).toEqual([]);
    expect(order.hasGap).toBe(true);
    expect(order.take(push(4))).toEqual([]);
    expect(numbers(order.take(push(5)))).toEqual([5, 6]);
    expect(order.hasGap).toBe(false);
  });

  it('goes on after a table that contains what was lost', () => {
    const order = new PushOrder();
    order.continueAfter(1);
    order.take(push(4));
    order.take(push(6));
    // A table that contains everything up to 5 makes the held 4 needless and closes the gap,
    // though 2, 3 and 5 never came.
    expect(numbers(order.continueAfter(5))).toEqual([6]);
    expect(order.isAt(6)).toBe(true);
    expect(order.isPast(5)).toBe(true);
  });
});

describe('the time that is left', () => {
  const sentAt = 1_000_000;
  const arrive = (punctuality: Punctuality, trip: number, baseTime = 30_000) => {
    jest.setSystemTime(sentAt + trip);
    return punctuality.correct({ baseTime }, sentAt).baseTime;
  };
  beforeEach(() => jest.useFakeTimers());

  it('shrinks by what a message needed beyond the fastest one', () => {
    const punctuality = new Punctuality();
    expect(arrive(punctuality, 5100)).toBe(30_000);
    expect(arrive(punctuality, 5000)).toBe(30_000);
    // The fastest trip so far took 5000, so this one is 2000 late: 30,000 - 2000 = 28,000.
    expect(arrive(punctuality, 7000)).toBe(28_000);
    // No time at all would mean that nothing is waited for.
    expect(arrive(punctuality, 45_000)).toBe(1);
    expect(arrive(punctuality, 7000, 0)).toBe(0);
  });

  it('leaves the time that a move needs to reach the server', () => {
    const punctuality = new Punctuality();
    const answered = (askedAt: number, now: number) => {
      jest.setSystemTime(now);
      return punctuality.correct({ baseTime: 30_000 }, sentAt, askedAt).baseTime;
    };
    // Asked 900 before sending and answered 700 after it, the round trip is 1600, which leaves
    // 28,400.
    expect(answered(sentAt - 900, sentAt + 700)).toBe(28_400);
    // A quicker question shows that the way is shorter.
    expect(answered(sentAt - 700, sentAt + 700)).toBe(28_600);
    // A push has no question of its own, so the shortest round trip known, 1400, is taken off.
    expect(arrive(punctuality, 700)).toBe(28_600);
  });

  it('is the same until a moment that the server names, whatever the phone takes the time for', () => {
    const askedAt = sentAt - 60_000;
    jest.setSystemTime(askedAt);
    // The phone's clock runs a minute behind the server's here, so the named moment is moved onto
    // the phone's clock.
    const { startTime } = new Punctuality().correct(
      { startTime: sentAt + 15_000 },
      sentAt,
      askedAt,
    );
    expect(startTime - Date.now()).toBe(15_000);
  });

  it('is right again after the clock of the phone was put right', () => {
    const punctuality = new Punctuality();
    arrive(punctuality, 50);
    const askedAt = sentAt + 3_600_000;
    jest.setSystemTime(askedAt + 100);
    expect(punctuality.correct({ baseTime: 30_000 }, sentAt, askedAt).baseTime).toBe(29_900);
    // The clock now runs an hour ahead; after the question that took 100, this apparent trip no
    // longer counts as lateness.
    expect(arrive(punctuality, 3_600_000)).toBe(30_000);
  });
});
