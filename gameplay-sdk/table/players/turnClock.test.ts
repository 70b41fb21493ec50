/*
 * Checks when news starts a new clock, how long a full ring lasts and at whose seat the time
 * shows. The cases about news compare against one shared clock that ends at 100,000.
 */
import type { TimerType } from '../../engine/protocol/enums';
import { tableWith } from '../../testing/store';
import { isOnTurn, nextClock } from './turnClock';

const running = (timerType: TimerType, baseTime: number, currentTimerExpiry: number) =>
  tableWith({
    running: {
      currentPlayer: 7,
      currentTimer: { timerType, baseTime },
      currentTimerExpiry,
    },
  }).running;

const turn = nextClock(undefined, running('PLAYER_MOVE', 30_000, 100_000));

// Ends 500 ms apart are within the second allowed, so the first row keeps the clock and ignores
// its base time of 12,000; the last has the same type but ends 70,000 ms later.
it.each<[string, TimerType, number, number, boolean]>([
  ['the same turn, told again half a second late', 'PLAYER_MOVE', 12_000, 100_500, true],
  ['extra time', 'GRACE_MOVE', 15_000, 115_000, false],
  ['the next turn of the same player', 'PLAYER_MOVE', 30_000, 170_000, false],
])('%s', (_news, timerType, baseTime, endsAt, runsOn) => {
  const next = nextClock(turn, running(timerType, baseTime, endsAt));
  // Identity matters, as TurnTimer sets its state whenever it gets another object.
  if (runsOn) expect(next).toBe(turn);
  else expect(next).toEqual({ timerType, endsAt, duration: baseTime });
});

it('shows what is left of the whole turn to a player who comes back in its middle', () => {
  const currentTimer = { timerType: 'PLAYER_MOVE', baseTime: 8000, fullTime: 30_000 } as const;
  const { duration } = nextClock(undefined, { currentTimer, currentTimerExpiry: 100_000 });
  expect(duration).toBe(30_000);
});

it('shows the time at the seat on turn, and while all declare at the own seat', () => {
  const move = running('PLAYER_MOVE', 30_000, 100_000);
  const declare = running('DECLARE', 30_000, 100_000);
  // 7 is the seat on turn and 1 the own one.
  const seats = [7, 1];
  expect(seats.map((seat) => isOnTurn(move, seat, 1))).toEqual([true, false]);
  expect(seats.map((seat) => isOnTurn(declare, seat, 1))).toEqual([false, true]);
});
