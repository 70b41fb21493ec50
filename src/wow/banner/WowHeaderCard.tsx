/*
 * Lays out the event's banner: a heading above a gradient strip that holds a counter and, after
 * it, a pill. The card decides nothing about the event, as texts, colours, counter and pill all
 * come in as props. A pill without a press handler is disabled and has no button role. When the
 * card is lit, Light measures the strip first and then sends an image across it.
 */
import { type ReactNode, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type LayoutRectangle,
  StyleSheet,
  View,
} from 'react-native';
import { WOW_HEADER_ANIMATION_TIME } from '@/constants/timing';
import { Gradient } from '@/platform/gradient';
import { eventImages } from '@/ui/images/eventImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { Drift } from '../frame/Drift';

interface WowHeaderCardProps {
  heading: string;
  /**
   * Run across the strip from one side to the other, since the gradient's start and end differ in
   * x alone.
   */
  colors: readonly string[];
  counterHeading: string;
  /** A countdown, or a text in its place. */
  counter: ReactNode;
  /** Whether a light passes over the card. */
  isLit: boolean;
  pill: {
    image: ImageSourcePropType;
    /**
     * Gives the image s_26 by s_13 in place of the s_16 square.
     */
    isWide?: boolean;
    text: string;
    /**
     * An empty text counts as none and takes up no line.
     */
    subText?: string;
    /** Without it the pill only tells. */
    onPress?: () => void;
  };
}

/** The event's times, with a counter and a pill beside it. */
export const WowHeaderCard = ({
  heading,
  colors,
  counterHeading,
  counter,
  isLit,
  pill,
}: WowHeaderCardProps) => (
  <View style={styles.card}>
    <Text weight="bold" style={styles.heading}>
      {heading}
    </Text>
    <Gradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.body}>
      {isLit ? <Light /> : null}
      <View style={styles.counter}>
        <Text style={styles.counterHeading}>{counterHeading}</Text>
        <Text weight="bold" style={styles.digits}>
          {counter}
        </Text>
      </View>
      <TouchableView
        accessibilityRole={pill.onPress ? 'button' : undefined}
        disabled={!pill.onPress}
        hitSlop={SIZES.s_6}
        onPress={pill.onPress}
        style={styles.pill}
      >
        <Image source={pill.image} style={[styles.image, pill.isWide && styles.wide]} />
        <View>
          <Text weight="bold" style={styles.pillText}>
            {pill.text}
          </Text>
          {pill.subText ? <Text style={styles.subText}>{pill.subText}</Text> : null}
        </View>
      </TouchableView>
    </Gradient>
  </View>
);

/**
 * Being the strip's first child, it lies behind the counter and the pill, and it lets touches
 * through. The image starts s_40 before the edge and goes as far as the strip is wide; the strip's
 * hidden overflow cuts off what sticks out.
 */
function Light() {
  // Undefined until the first layout, so nothing drifts on the first render: the distance and the
  // image's height both come from the measured strip.
  const [body, setBody] = useState<LayoutRectangle>();
  return (
    <View
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => setBody(nativeEvent.layout)}
    >
      {body ? (
        <Drift duration={WOW_HEADER_ANIMATION_TIME} from={-SIZES.s_40} to={body.width}>
          <Image
            source={eventImages.wowAnimationLine}
            style={{ width: SIZES.s_48, height: body.height }}
          />
        </Drift>
      ) : null}
    </View>
  );
}

/**
 * The counter's digits all have one width, so the text does not jump as the seconds change.
 */
const styles = StyleSheet.create({
  card: { gap: SIZES.s_8, paddingHorizontal: SIZES.s_16, paddingVertical: SIZES.s_8 },
  heading: {
    color: COLORS.white,
    fontSize: SIZES.s_12,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  body: {
    overflow: 'hidden',
    minHeight: SIZES.s_56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SIZES.s_8,
    paddingVertical: SIZES.s_8,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_12,
  },
  counter: { flexShrink: 1 },
  counterHeading: { color: COLORS.white, fontSize: SIZES.s_12 },
  digits: { color: COLORS.white, fontSize: SIZES.s_16, fontVariant: ['tabular-nums'] },
  pill: {
    minHeight: SIZES.s_36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_6,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_18,
    backgroundColor: COLORS.blackWithOpacity32,
  },
  image: { width: SIZES.s_16, height: SIZES.s_16, resizeMode: 'contain' },
  wide: { width: SIZES.s_26, height: SIZES.s_13 },
  pillText: { color: COLORS.white, fontSize: SIZES.s_12 },
  subText: { color: COLORS.whiteAccentWithOpacity80, fontSize: readable(SIZES.s_10) },
});
