const ONE_TURN = 360;

/** Degrees, clockwise from the pointer, to the middle of a segment. */
export const turnOf = (index: number, count: number): number => (index * ONE_TURN) / count;

/** Degrees that a wheel turns until a segment lies under the pointer: a whole turn each second, and one more. */
export const restingAngle = (winner: number, count: number, durationMs: number): number =>
  ONE_TURN - turnOf(winner, count) + (ONE_TURN * durationMs) / 1000;

/** A segment of a wheel whose radius is 1, around the middle at 0, 0. */
export function sectorPath(index: number, count: number): string {
  if (count === 1) return 'M0 -1A1 1 0 1 1 0 1A1 1 0 1 1 0 -1';
  const edge = (place: number) => {
    const radians = (turnOf(place, count) * Math.PI) / 180;
    return `${Math.sin(radians).toFixed(4)} ${(-Math.cos(radians)).toFixed(4)}`;
  };
  return `M0 0L${edge(index - 0.5)}A1 1 0 0 1 ${edge(index + 0.5)}Z`;
}
