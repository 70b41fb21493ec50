/** Everything that lies on the felt: seats, decks, timers and messages. */
export function TableDeckWrapper() {
  return null;
}
