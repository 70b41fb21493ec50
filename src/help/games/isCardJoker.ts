const PRINTED_JOKER = 'j';
const ACE = '1';

/** A card code is the rank followed by the letter of the suit. */
const rankOf = (card: string): string => card.slice(0, -1);

/** All cards of the joker's rank are jokers; when the deal's joker is a printed one, the aces are. */
export function isCardJoker(card: string, joker: string): boolean {
  if (card === PRINTED_JOKER) return true;
  if (joker === PRINTED_JOKER) return rankOf(card) === ACE;
  return joker !== '' && rankOf(card) === rankOf(joker);
}
