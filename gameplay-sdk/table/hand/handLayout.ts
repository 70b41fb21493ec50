/*
 * Works out where the cards of the hand and the bars under them lie. Cards and bars start from the
 * same centred left edge and advance by the same floored widths, so a bar stays under its group as
 * long as the melds come in the order and sizes of the groups. A card's x counts from the screen's
 * left edge, its y from topOfHand.
 */
import type { Card } from '@rummy';
import {
  CONTROLS_HEIGHT,
  GAME_SCREEN_DIMENSIONS,
  HAND_DECK_CARD_SHIFT_PERCENTAGE,
  HAND_DECK_CARD_SIZE,
  HAND_DECK_GAP_WIDTH,
} from '../../foundation/constants/layout';
import { MELD_GRADIENT_COLORS, MELD_THEME_COLORS, SIZES } from '../../foundation/constants/style';
import type { CardEntity, MyCardsObj, MyCardsProperties } from '../../store/records/hand';
import { newCardEntity } from './cards';

// Of a card that the next one covers, only a sliver shows.
const sliver = Math.floor(HAND_DECK_CARD_SIZE.width * (1 - HAND_DECK_CARD_SHIFT_PERCENTAGE));
const covered = Math.floor(HAND_DECK_CARD_SIZE.width * HAND_DECK_CARD_SHIFT_PERCENTAGE);
const gap = Math.floor(HAND_DECK_GAP_WIDTH);

/** On the screen, of a card that rests in the hand. */
export const topOfHand =
  GAME_SCREEN_DIMENSIONS.height - CONTROLS_HEIGHT - HAND_DECK_CARD_SIZE.height;

/**
 * Each group shows one card in full and a sliver of each other one. Four groups of 13 cards take 3
 * * 7 + 4 * 65 + 9 * 26 = 515.
 */
export function getHandDeckWidth(groups: readonly (readonly unknown[])[]): number {
  const cardCount = groups.flat().length;
  return (
    (groups.length - 1) * gap +
    groups.length * (covered + sliver) +
    (cardCount - groups.length) * sliver
  );
}

export const getMeldWidth = (cards: readonly unknown[]): number =>
  HAND_DECK_CARD_SIZE.width + (cards.length - 1) * sliver;

const leftOfHand = (groups: readonly (readonly unknown[])[]): number =>
  Math.floor((GAME_SCREEN_DIMENSIONS.width - getHandDeckWidth(groups)) / 2);

/** Lays the hand out anew, centred on the screen. Every card comes back unselected. */
export function getUpdatedMyCardsPropertiesCoordinates(
  cardsObj: readonly (readonly CardEntity[])[],
): MyCardsProperties {
  const properties: MyCardsProperties = {};
  let x = leftOfHand(cardsObj);
  let zIndex = 2;
  cardsObj.forEach((group, groupIndex) => {
    group.forEach(({ key, value }, cardIndex) => {
      const isFirstCard = cardIndex === 0;
      const isLastCard = cardIndex === group.length - 1;
      // Made anew on each call, since keepHand writes the selection into these objects. Keys must
      // be unique, or a later card replaces an earlier one.
      properties[key] = {
        id: key,
        value,
        selected: false,
        highlight: false,
        coordinates: { x, y: 0 },
        zIndex,
        isVeryFirstCard: isFirstCard && groupIndex === 0,
        isFirstCard,
        isLastCard,
        isVeryLastCard: isLastCard && groupIndex === cardsObj.length - 1,
      };
      x += sliver;
      // Steps of two leave a number free between neighbours. A card dragged between those at 2 and
      // 4 gets 3 from orderWhileDragged.
      zIndex += 2;
    });
    // The last card has already moved x on by a sliver, so only its remainder and the gap are
    // added: 210 + 39 + 7 = 256.
    x += covered + gap;
  });
  return properties;
}

/** Puts the server's grouping on the screen. */
export function makeMyCardsObj(
  cards: readonly (readonly Card[])[] = [],
): [MyCardsObj, MyCardsProperties] {
  const cardsObj = cards.map((group) => group.map(newCardEntity));
  return [cardsObj, getUpdatedMyCardsPropertiesCoordinates(cardsObj)];
}

/** The bars under the groups, which tell whether each is a valid meld. */
export function getHandDeckCardMeldsStyles(
  melds: readonly { cards: readonly Card[]; valid: boolean }[],
) {
  let left = leftOfHand(melds.map(({ cards }) => cards));
  return melds.map(({ cards, valid }) => {
    const verdict = valid ? 'valid' : 'invalid';
    const style = {
      width: getMeldWidth(cards),
      left,
      opacity: 1,
      color: MELD_THEME_COLORS[verdict][0],
      gradientColors: MELD_GRADIENT_COLORS[verdict],
      borderBottomLeftRadius: SIZES.s_3,
      borderBottomRightRadius: SIZES.s_3,
    };
    // Uses the floored group width, as the cards do: 132 + 7 + 117 = 256. The bar's own width,
    // 117.268, would let later bars drift to the right.
    left += gap + getHandDeckWidth([cards]);
    return style;
  });
}
