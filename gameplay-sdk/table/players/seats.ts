import { USER_STATUS } from '../../engine/protocol/enums';
import { TABLE_TYPE } from '../../foundation/constants/gameTypes';
import {
  ANIMATED_TIMER_SIZE_IN_NORMAL_TABLE,
  ANIMATED_TIMER_SIZE_IN_PRIVATE_TABLE,
  PLAYER_COORDINATES,
  TABLE_IMAGE_SCALED_DOWN,
  TABLE_IMAGE_SCALED_UP,
} from '../../foundation/constants/layout';
import { getTableMaxPlayers, isGameRunning, isPrivateTable } from '../../store/selectors/tables';

/** Anything that stands at a seat: a player, or the card that a player drew in the toss. */
interface AtSeat {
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
  idField: keyof Entry & string,
  tableId: number,
): [me: Entry | EmptySeat | undefined, others: (Entry | EmptySeat)[]] {
  const seats = inSeatOrder(entries, tableId);
  const isMe = (seat: Entry | EmptySeat) => (seat as Partial<Entry>)[idField] === myUserId;
  const mySeat = seats.findIndex(isMe);
  const before = seats.slice(0, mySeat === -1 ? undefined : mySeat).reverse();
  if (mySeat === -1) return [before[0], before.slice(1)];
  return [seats[mySeat], [...before, ...seats.slice(mySeat + 1).reverse()]];
}

type Point = { readonly x: number; readonly y: number };

const placeAround =
  (image: { width: number; height: number }) =>
  <Entry extends object>(others: readonly Entry[]): (Entry & { coordinates: Point })[] => {
    const points: readonly Point[] =
      PLAYER_COORDINATES[others.length as keyof typeof PLAYER_COORDINATES] ?? [];
    return points.flatMap(({ x, y }, i) => {
      const other = others[i];
      const coordinates = {
        x: Math.round((x * image.width) / 100),
        y: Math.round((y * image.height) / 100),
      };
      return other ? [{ ...other, coordinates }] : [];
    });
  };

export const getRestPlayersWithCoordinates = placeAround(TABLE_IMAGE_SCALED_UP);
export const getRestPlayerTossCardsWithCoordinates = placeAround(TABLE_IMAGE_SCALED_DOWN);

/** The ring of the turn timer is wider at private tables, where it runs around a video. */
export const getAnimatedCircularProgressTimerRadius = (tableType: string): number =>
  tableType === TABLE_TYPE.PRIVATE
    ? ANIMATED_TIMER_SIZE_IN_PRIVATE_TABLE
    : ANIMATED_TIMER_SIZE_IN_NORMAL_TABLE;
