import { USER_STATUS } from '../../engine/protocol/enums';
import { getTableMaxPlayers, isGameRunning, isPrivateTable } from '../../store/selectors/tables';

interface AtSeat {
  id: number;
  /** From 1; 0 or absent when the server names none. */
  position?: number;
}

const emptySeat = (position: number) => ({
  id: 1 - position,
  displayName: '',
  state: USER_STATUS.Empty,
  amount: 0,
  position,
});
type EmptySeat = ReturnType<typeof emptySeat>;

function inSeatOrder<Entry extends AtSeat>(
  entries: readonly Entry[],
  tableId: number,
): (Entry | EmptySeat)[] {
  const bySeat = new Map(entries.map((entry, i) => [entry.position || i + 1, entry]));
  // Before a private game starts its host sees whom to wait for.
  const showsEmptySeats = isPrivateTable(tableId) && !isGameRunning(tableId);
  return Array.from({ length: getTableMaxPlayers(tableId) }, (_, i) => i + 1).flatMap((seat) => {
    const entry = bySeat.get(seat) ?? (showsEmptySeats ? emptySeat(seat) : undefined);
    return entry ? [entry] : [];
  });
}

/**
 * The player's own seat, and the others in the order in which they sit around the table. Somebody
 * who only watches sees the highest seat in the place of their own.
 */
export function separateMeAndRestPlayers<Entry extends AtSeat>(
  entries: readonly Entry[],
  myUserId: number,
  tableId: number,
): [me: Entry | EmptySeat | undefined, others: (Entry | EmptySeat)[]] {
  const seats = inSeatOrder(entries, tableId);
  const mySeat = seats.findIndex(({ id }) => id === myUserId);
  const before = seats.slice(0, mySeat === -1 ? undefined : mySeat).reverse();
  if (mySeat === -1) return [before[0], before.slice(1)];
  return [seats[mySeat], [...before, ...seats.slice(mySeat + 1).reverse()]];
}
