import { StyleSheet } from 'react-native';
import type { TableDeckType } from '../../engine/protocol/enums';
import {
  TABLE_DECK_CARD_SIZE,
  TABLE_DECK_CARDS_HIT_SLOP,
  TABLE_DECK_CONTAINER,
} from '../../foundation/constants/layout';

const { width, height, borderRadius } = TABLE_DECK_CARD_SIZE;
const { left: reach } = TABLE_DECK_CARDS_HIT_SLOP;

/** Left edges in the deck row, the reach around each deck included. */
export const deckLeft: Readonly<Record<TableDeckType, number>> = {
  close: width - reach,
  open: (TABLE_DECK_CONTAINER.width - width) / 2 - reach,
  finish: TABLE_DECK_CONTAINER.width - width - reach,
};

export const deckStyles = StyleSheet.create({
  /** Takes touches beside the card as well. */
  reach: {
    position: 'absolute',
    top: (TABLE_DECK_CONTAINER.height - height) / 2 - reach,
    padding: reach,
  },
  slot: { width, height, borderRadius, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
});
