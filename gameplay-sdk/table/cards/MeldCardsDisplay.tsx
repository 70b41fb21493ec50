/*
 * Shows one player's cards in their groups, or only a word if that player has dropped. To a screen
 * reader a meld is one image, labelled with the names of its cards, while the eye sees overlapping
 * pictures. The same joker test decides the tint and the spoken mark, so the two agree.
 */
import type { Card } from '@rummy';
import { StyleSheet, View } from 'react-native';
import { USER_STATUS } from '../../engine/protocol/enums';
import { Text } from '../../foundation/components/Text';
import { CARD_SIZES, type CardSize } from '../../foundation/constants/layout';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { isCardJoker } from '../hand/cards';
import { CardOverlay } from './Card';
import { cardName } from './cardName';

interface MeldCardsDisplayProps {
  melds: readonly (readonly Card[])[];
  /** The player's status in the deal. */
  result?: string;
  cardSize?: CardSize;
  /** The card cut as the deal's joker. */
  joker?: Card;
}

/** A hand as its player has grouped it, in one row. */
export function MeldCardsDisplay({
  melds,
  result,
  cardSize = 'xxs',
  joker = '',
}: MeldCardsDisplayProps) {
  // This comes before the melds are looked at, so a dropped player's cards stay unseen even when
  // they are passed in.
  if (result === USER_STATUS.Dropped) {
    return (
      <View style={styles.row}>
        <Text weight="bold" style={styles.dropped}>
          {GamePlayMessages.playerOverlayState.dropped}
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.row}>
      {melds.map((meld, meldIndex) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: equal melds differ by their place alone.
          key={meldIndex}
          accessible
          accessibilityRole="image"
          accessibilityLabel={meld
            .map((card) => cardName(card, isCardJoker(card, joker)))
            .join('; ')}
          style={styles.meld}
        >
          {meld.map((card, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two packs hold each card twice.
            <View key={place} style={[styles.card, place > 0 && styles.covering]}>
              <CardOverlay card={card} cardSize={cardSize} showOverlay={isCardJoker(card, joker)} />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * Gaps and overlap count from the xs width, whatever cardSize is. If that were 40, each card after
 * the first would cover 10 of the one before, and neighbouring melds would stand 4 + 4 = 8 apart.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  meld: { flexDirection: 'row', marginHorizontal: 0.1 * CARD_SIZES.xs.width },
  card: { boxShadow: '0 0 1px #000000' },
  covering: { marginLeft: -0.25 * CARD_SIZES.xs.width },
  dropped: { color: '#FFFFFF80', letterSpacing: 3, textAlign: 'center' },
});
