import type { CardEntity, MyCardsObj } from '../../store/records/hand';

/** The chosen cards become a group of their own. Whoever is left alone by that joins the single cards. */
export function groupCards(hand: MyCardsObj, chosenKeys: readonly string[]): MyCardsObj {
  const byKey = new Map(hand.flat().map((card) => [card.key, card]));
  const chosen = chosenKeys.flatMap((key): CardEntity[] => {
    const card = byKey.get(key);
    return card ? [card] : [];
  });
  const left = hand.map((group) => group.filter((card) => !chosen.includes(card)));
  const singles = left.filter(({ length }) => length === 1).flat();
  return [...left.filter(({ length }) => length > 1), chosen, singles].filter(
    ({ length }) => length > 0,
  );
}
