/** Cards on their way between seats, decks and the hand. Belongs over the table and the hand. */
export function CardFlights() {
  return null;
}
