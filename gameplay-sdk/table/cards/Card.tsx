/*
 * Draws one playing card at a named size, and the same card with an optional tint over it. The
 * size name picks both the box and the set of pictures; CardOverlay hands its card on to Card and
 * lays the gradient above it. A card without a picture still takes up its place as an empty box.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { lookUp } from '@/foundation/lookUp';
import { Gradient } from '@/platform/gradient';
import { CardsImage, type ImageSource } from '../../foundation/assets';
import { CARD_SIZES, type CardSize } from '../../foundation/constants/layout';
import { CARD_OVERLAY_GRADIENT } from '../../foundation/constants/style';
import { cardName } from './cardName';

interface CardProps {
  /** A card's code, or "backface". */
  value: string;
  size: CardSize;
}

/** The three smallest sizes have no picture of a card's back. */
function pictureOf(value: string, size: CardSize): ImageSource | undefined {
  // Undefined where the set lacks the value. Card then leaves out the image but keeps the width
  // and height, so neighbours do not shift.
  return lookUp(CardsImage[CARD_SIZES[size].imageSize], value);
}

export const Card = memo(function Card({ value, size }: CardProps) {
  const { width, height } = CARD_SIZES[size];
  const picture = pictureOf(value, size);
  return (
    <View style={{ width, height }}>
      {picture && (
        <Image
          source={picture}
          accessibilityLabel={value === 'backface' ? undefined : cardName(value)}
          style={{ width, height }}
          fadeDuration={0}
        />
      )}
    </View>
  );
});

interface CardOverlayProps {
  card?: string;
  cardSize?: CardSize;
  showOverlay?: boolean;
}

/** A card that may be tinted, as jokers are in melds. */
export function CardOverlay({ card, cardSize = 'xxs', showOverlay = false }: CardOverlayProps) {
  // Without a card no box is left either, unlike a card whose picture is missing.
  if (!card) return null;
  return (
    <View>
      <Card value={card} size={cardSize} />
      {showOverlay && (
        <Gradient colors={CARD_OVERLAY_GRADIENT} style={styles.overlay} testID="tint" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    borderRadius: CARD_SIZES.sm.borderRadius,
    opacity: 0.5,
  },
});
