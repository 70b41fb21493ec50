import { type Card, PRINTED_JOKER, rankOf, SUITS, suitOf } from '@rummy';
import { hasSameContent } from '@/foundation/keepEqual';
import { generateNanoId } from '@/platform/random/generateNanoId';
import type { CardEntity, MyCards, MyCardsObj } from '../../store/records/hand';

export { isJoker as isCardJoker } from '@rummy';

type Codes = readonly (readonly Card[])[];
type Entities = readonly (readonly CardEntity[])[];

/** The hand has no room for more. */
export const mostGroups = 6;

export const newCardEntity = (value: Card): CardEntity => ({ key: generateNanoId(), value });

const dropEmptyGroups = <Item>(groups: readonly (readonly Item[])[]): Item[][] =>
  groups.filter((group) => group.length > 0).map((group) => [...group]);

export const getCardsFromCardsObj = (cardsObj: Entities): MyCards =>
  cardsObj.map((group) => group.map(({ value }) => value));

export const hasCardGroupingDiverged = (a?: Codes | null, b?: Codes | null): boolean =>
  !hasSameContent(a ?? [], b ?? []);

export const removeCardIdFromCards = (key: string, cardsObj: Entities): MyCardsObj =>
  dropEmptyGroups(cardsObj.map((group) => group.filter((card) => card.key !== key)));

/** Cards that stand alone share one group at the end of the hand. */
export function getMyCardsObjWithSingleCardsAtEnd(cardsObj: Entities): MyCardsObj {
  const singles = cardsObj.filter((group) => group.length === 1).flat();
  return dropEmptyGroups([...cardsObj.filter((group) => group.length > 1), singles]);
}

/** The chosen cards become a group of their own. Whoever is left alone by that joins the single cards. */
export function groupCards(cardsObj: Entities, chosenKeys: readonly string[]): MyCardsObj {
  const byKey = new Map(cardsObj.flat().map((card) => [card.key, card]));
  const chosen = chosenKeys.flatMap((key) => byKey.get(key) ?? []);
  const left = cardsObj.map((group) => group.filter(({ key }) => !chosenKeys.includes(key)));
  return getMyCardsObjWithSingleCardsAtEnd([...left, chosen]);
}

/** The card leaves its group; it stands alone unless other single cards already wait at the end. */
export function getNewMyCardObjAfterUserTryToFormSingleCardGroup(
  cardsObj: Entities,
  key: string,
): MyCardsObj {
  const alone = cardsObj.flat().filter((card) => card.key === key);
  return getMyCardsObjWithSingleCardsAtEnd([...removeCardIdFromCards(key, cardsObj), alone]);
}

/** A picked card joins the last group. The new card is returned as well. */
export function getMyCardsObjWithPickedCardObj(
  cardsObj: Entities,
  card: Card,
): [MyCardsObj, CardEntity] {
  const picked = newCardEntity(card);
  const last = cardsObj.length - 1;
  return [cardsObj.map((group, i) => (i === last ? [...group, picked] : [...group])), picked];
}

/** The card to finish with: the one dragged onto the finish deck, or else the selected one. */
export function getShownCardAndIdForFinishRequest(
  drag: { isDragToFinish: boolean; shownCard: Card; id: string },
  selectedCard?: { value: Card; id: string } | null,
): [card: Card, key: string] | [null, null] {
  if (drag.isDragToFinish) return [drag.shownCard, drag.id];
  return selectedCard ? [selectedCard.value, selectedCard.id] : [null, null];
}

/** One group for each suit, by rank. Jokers go with the last suit, and single cards go together. */
export function sortCards(cardsObj: Entities): MyCardsObj {
  const cards = cardsObj.flat();
  const suits = SUITS.map((suit) =>
    cards
      .filter(({ value }) => suitOf(value) === suit)
      .sort((a, b) => rankOf(a.value) - rankOf(b.value)),
  );
  const jokers = cards.filter(({ value }) => value === PRINTED_JOKER);
  const withJokers = suits.findLast((suit) => suit.length > 0);
  withJokers?.push(...jokers);

  const sorted = new Set(suits.flat());
  const rest = cards.filter((card) => !sorted.has(card));
  const singles = suits.filter((suit) => suit.length === 1).flat();
  return dropEmptyGroups([...suits.filter((suit) => suit.length > 1), [...singles, ...rest]]);
}
