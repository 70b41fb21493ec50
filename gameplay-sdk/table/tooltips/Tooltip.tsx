/*
 * Draws the hint held in the store's tooltip slice as a bubble with a small arrow. Where it goes
 * depends on its own size, so it first renders transparent at 0, 0; the layout event then stores
 * the size, and the next render places the bubble and adds the arrow. The place comes from the
 * control's rectangle, which travels in the record. The timer and the close button both end the
 * hint by resetting the slice, after which nothing is rendered.
 */
import { useEffect, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { Text } from '../../foundation/components/Text';
import { GAME_SCREEN_DIMENSIONS } from '../../foundation/constants/layout';
import { readable, SIZES } from '../../foundation/constants/style';
import { useSdkSelector } from '../../store/hooks';
import type { Tooltip as TooltipRecord } from '../../store/records/overlays';
import { resetTooltipState } from '../../store/tooltipActions';
import { CloseButton } from '../components/CloseButton';
import { SparklingWords } from '../components/SparklingWords';
import { TOOLTIP_ARROW_HEIGHT, TOOLTIP_ARROW_WIDTH } from './tooltipConstants';
import { arrowOf, getUpdatedTooltipCoordinates } from './tooltipPlace';

/** The one hint that the table shows at a time. */
export function Tooltip() {
  const tooltip = useSdkSelector((state) => state.tooltipReducer);
  return tooltip.showTooltip ? <Bubble tooltip={tooltip} /> : null;
}

/**
 * Three colours even where they are equal, because the arrow picks one by index to match the edge
 * it stands on: under a control a warning's arrow takes the first, above it the last.
 */
const COLOURS: Record<TooltipRecord['theme'], readonly [string, string, string]> = {
  warning: ['#FFE84C', '#FFE84C', '#FFAA00'],
  success: ['green', 'green', 'green'],
  danger: ['red', 'red', 'red'],
  info: ['#FFFFFF', '#FFFFFF', '#FFFFFF'],
};

function Bubble({ tooltip }: { tooltip: TooltipRecord }) {
  const { imageProperties, message, showCloseIcon } = tooltip;
  // Undefined until the first layout event, and written again whenever the layout changes, so a
  // bubble that grows with its message is placed anew.
  const [size, setSize] = useState<{ width: number; height: number }>();
  useEffect(() => {
    // A duration of 0 or none leaves the hint up until something else resets it. The effect hangs
    // on the whole record, so a following hint clears the old timer and gets its full time.
    if (!tooltip.duration) return;
    const timer = setTimeout(resetTooltipState, tooltip.duration);
    return () => clearTimeout(timer);
  }, [tooltip]);

  const colours = COLOURS[tooltip.theme];
  const { x, y } = size ? placeOf(tooltip, size) : { x: 0, y: 0 };
  return (
    <View
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[styles.bubble, { left: x, top: y }, !size && styles.unplaced]}
    >
      {size && <ArrowHead tooltip={tooltip} frame={{ ...size, x }} colours={colours} />}
      <Gradient colors={colours} style={styles.content}>
        {imageProperties && (
          <Image
            source={imageProperties.imageUrl as ImageSourcePropType}
            style={[
              styles.image,
              { width: imageProperties.imageWidth, height: imageProperties.imageHeight },
            ]}
          />
        )}
        <Text style={styles.message}>
          <SparklingWords words={message} />
        </Text>
        {showCloseIcon && (
          <View style={styles.close}>
            <CloseButton showBlackIcon onPress={resetTooltipState} />
          </View>
        )}
      </Gradient>
    </View>
  );
}

/**
 * All these arguments are plain numbers in a fixed order, so the compiler won't notice two that
 * are swapped.
 */
const placeOf = (tooltip: TooltipRecord, { width, height }: { width: number; height: number }) =>
  getUpdatedTooltipCoordinates(
    tooltip.direction,
    tooltip.parentXCoordinate,
    tooltip.parentYCoordinate,
    width,
    height,
    tooltip.parentWidth,
    tooltip.parentHeight,
    GAME_SCREEN_DIMENSIONS.width,
    GAME_SCREEN_DIMENSIONS.height,
  );

interface ArrowHeadProps {
  tooltip: TooltipRecord;
  /**
   * The bubble's left edge on the screen is needed because the arrow is positioned inside the
   * bubble, while the control's coordinates are the screen's.
   */
  frame: { x: number; width: number; height: number };
  colours: readonly string[];
}

/**
 * Rendered before the gradient, so the inner half of the turned square lies beneath the content
 * and just the outer corner shows.
 */
function ArrowHead({ tooltip, frame, colours }: ArrowHeadProps) {
  const { translateX, translateY, rotation, stop } = arrowOf(tooltip, frame);
  return (
    <View
      style={[
        styles.arrow,
        {
          backgroundColor: colours[stop],
          transform: [{ translateX }, { translateY }, { rotate: rotation }],
        },
      ]}
    />
  );
}

// Only the cross takes a touch: the cards and buttons under a hint stay within reach.
const styles = StyleSheet.create({
  bubble: { position: 'absolute', borderRadius: SIZES.s_18, pointerEvents: 'box-none' },
  unplaced: { opacity: 0 },
  arrow: {
    pointerEvents: 'none',
    position: 'absolute',
    left: 0,
    top: 0,
    width: TOOLTIP_ARROW_WIDTH,
    height: TOOLTIP_ARROW_HEIGHT,
    borderRadius: SIZES.s_2,
  },
  content: {
    pointerEvents: 'box-none',
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: SIZES.s_6,
    paddingHorizontal: SIZES.s_8,
    borderRadius: SIZES.s_18,
  },
  image: { pointerEvents: 'none', marginLeft: SIZES.s_6, marginRight: SIZES.s_3 },
  message: {
    pointerEvents: 'none',
    fontSize: readable(SIZES.s_10),
    marginLeft: SIZES.s_3,
    marginRight: SIZES.s_6,
  },
  close: {
    alignSelf: 'flex-start',
    padding: SIZES.s_2,
    borderRadius: SIZES.s_16,
    backgroundColor: 'rgba(223, 224, 226, 1)',
  },
});
