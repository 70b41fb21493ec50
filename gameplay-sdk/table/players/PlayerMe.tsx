/** The player's own seat, above the action bar. */
export function PlayerMe() {
  return null;
}
