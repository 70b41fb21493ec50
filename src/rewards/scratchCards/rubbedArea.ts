/**
 * Estimates the rubbed share of a square by marking cells of a 26 by 26 grid whose centres lie
 * within half a brush of a line. The cells are kept in a set, so going over a place twice adds
 * nothing.
 */
export interface Point {
  x: number;
  y: number;
}

const CELLS_PER_SIDE = 26;

/** Keeps count of how much of a square a brush has rubbed away. */
export function createRubbedArea(size: number, brushSize: number) {
  const cell = size / CELLS_PER_SIDE;
  const reach = brushSize / 2;
  const rubbed = new Set<number>();

  // Limits the search to cells the brush could reach and clamps it to the grid, so points outside
  // the square are allowed.
  const cellsNear = (low: number, high: number) => ({
    first: Math.max(0, Math.floor((low - reach) / cell)),
    last: Math.min(CELLS_PER_SIDE - 1, Math.floor((high + reach) / cell)),
  });

  return {
    /** Rubs along a line and returns the share that is gone, in percent. */
    rub(from: Point, to: Point): number {
      const columns = cellsNear(Math.min(from.x, to.x), Math.max(from.x, to.x));
      const rows = cellsNear(Math.min(from.y, to.y), Math.max(from.y, to.y));
      for (let row = rows.first; row <= rows.last; row++) {
        for (let column = columns.first; column <= columns.last; column++) {
          const centre = { x: (column + 0.5) * cell, y: (row + 0.5) * cell };
          if (distanceToLine(centre, from, to) <= reach) rubbed.add(row * CELLS_PER_SIDE + column);
        }
      }
      return (100 * rubbed.size) / CELLS_PER_SIDE ** 2;
    },
  };
}

function distanceToLine(point: Point, from: Point, to: Point): number {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const length = dx * dx + dy * dy;
  // The length is squared. For a tap it is 0, which skips the division and leaves the start as
  // nearest point.
  const along = length && ((point.x - from.x) * dx + (point.y - from.y) * dy) / length;
  const nearest = Math.max(0, Math.min(1, along));
  return Math.hypot(from.x + nearest * dx - point.x, from.y + nearest * dy - point.y);
}
