/*
 * Draws a card face in a box of a chosen size, with a translucent gradient over it for a joker.
 * The face is found by the card's code, but the box is drawn either way, so a place without a face
 * keeps its size.
 */
import { cardName } from '@gameplay-sdk';
import { Image, StyleSheet, View } from 'react-native';
import { lookUp } from '@/foundation/lookUp';
import { Gradient } from '@/platform/gradient';
import { CardsImage } from '@/ui/images/cardFaces';
import { CARD_OVERLAY_GRADIENT } from '@/ui/theme/gradients';
import { CARD_STYLE } from './myGamesConstants';

interface CardProps {
  /** The card's code; any other leaves the place empty. */
  value: string;
  /**
   * Names the entry of `CARD_STYLE` that is applied to the box.
   */
  cardSize?: keyof typeof CARD_STYLE;
  /** Marks the card as a joker. */
  showOverlay?: boolean;
}

/** A small face of a card. */
export const Card = ({ value, cardSize = 'md', showOverlay = false }: CardProps) => {
  const face = lookUp(CardsImage.minSm, value);
  return (
    <View style={[styles.card, CARD_STYLE[cardSize]]}>
      {face ? (
        <Image
          source={face}
          accessibilityLabel={cardName(value, showOverlay)}
          style={styles.fill}
        />
      ) : null}
      {showOverlay ? (
        <Gradient colors={CARD_OVERLAY_GRADIENT} style={[styles.fill, styles.overlay]} />
      ) : null}
    </View>
  );
};

/**
 * `fill` pins face and gradient to the same edges; the gradient is rendered later and so lies on
 * top.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  overlay: { opacity: 0.6 },
});
