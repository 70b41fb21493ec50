import type { CardGroups, MeldsResult } from '../connection/messages';

/** The player's hand as the server last stated it, and how it was last judged. */
export interface HandDeckStateData {
  myCards: CardGroups;
  cardsToMelds: MeldsResult;
}

export const initialHandDeckState = (): HandDeckStateData => ({
  myCards: [],
  cardsToMelds: { points: 0, melds: [] },
});

/** A group that lost all its cards is none. */
export const removeEmptyGroupsFromCards = (cards: CardGroups): CardGroups =>
  cards.map((group) => group.filter(Boolean)).filter((group) => group.length > 0);
