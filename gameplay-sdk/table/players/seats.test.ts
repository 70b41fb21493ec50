/*
 * Checks who is taken for me, in which order the others come, and where they land in pixels. The
 * order tests open a table first, since the number of seats, its privacy and its stage are read
 * from the store by table id.
 */
import { openTable, startStore } from '../../testing/store';
import { getRestPlayersWithCoordinates } from './seatPlaces';
import { separateMeAndRestPlayers } from './seats';

// Pins the screen to 800 by 360 without pixel rounding, as the expected coordinates are given for
// one size only.
jest.mock('@/platform/screen', () => ({
  screenSize: () => ({ width: 800, height: 360 }),
  windowSize: () => ({ width: 800, height: 360 }),
  pixelRound: (length: number) => length,
}));

const at = (...positions: number[]) =>
  positions.map((position) => ({ id: position * 10, position }));

beforeEach(startStore);

it.each([
  ['shows whom a private game waits for', 'PRIVATE', 'ready', [2, 5], 50, 50, [-3, -2, 20, 0, -5]],
  ['shows nobody else once it runs', 'PRIVATE', 'running', [2, 5], 50, 50, [20]],
  ['goes around the table', '', 'running', [1, 2, 3, 5, 6], 30, 30, [20, 10, 60, 50]],
  ['puts the highest seat first for a watcher', '', 'running', [1, 3, 4], 99, 40, [30, 10]],
] as const)(
  'the order of seats %s',
  (_rule, tableType, currentState, seats, userId, me, others) => {
    openTable({ currentState, common: { tableId: 7, maxPlayers: 6, tableType } });
    const [mine, rest] = separateMeAndRestPlayers(at(...seats), userId, 7);
    expect(mine?.id).toBe(me);
    expect(rest.map(({ id }) => id)).toEqual(others);
  },
);

it('seats nobody at an unknown table, and players without a position in turn', () => {
  expect(separateMeAndRestPlayers(at(1, 2), 10, 99)).toEqual([undefined, []]);
  openTable({ common: { tableId: 7, maxPlayers: 2 } });
  // Position 0 falls back to the place in the list, so user 2 sits at seat 2.
  const unplaced = [1, 2].map((id) => ({ id, position: 0 }));
  const [me, [other]] = separateMeAndRestPlayers(unplaced, 2, 7);
  expect([me?.id, other?.id]).toEqual([2, 1]);
});

it.each([
  [1, [[230, 0]]],
  [
    3,
    [
      [92, 4],
      [230, 0],
      [367, 4],
    ],
  ],
  [
    5,
    [
      [69, 14],
      [138, 0],
      [230, 0],
      [321, 0],
      [390, 14],
    ],
  ],
])('places %d others around the table', (count, expected) => {
  const others = getRestPlayersWithCoordinates(Array.from({ length: count }, () => ({ id: 1 })));
  expect(others.map(({ coordinates: { x, y } }) => [x, y])).toEqual(expected);
});
