import { type ReactNode, type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';
import { windowSize } from '@/platform/screen';
import { useLater } from '@/utils/useLater';
import { TouchableView } from './TouchableView';
import { COLORS, SIZES, Z_INDEX } from './theme';

type Placement = 'top' | 'bottom';

interface BubbleProps {
  /** A function is given the way to close the bubble. */
  content: ReactNode | ((close: () => void) => ReactNode);
  placement?: Placement;
  /** Hangs to the left of the control, where its middle would cover something that players need. */
  leansLeft?: boolean;
  /** After this many milliseconds the bubble closes itself; without it, only a touch closes it. */
  displayDuration?: number;
  /** The free space between the control and the bubble. */
  gap?: number;
  /** Called once for each time the bubble was shown, however it went away. */
  onClose: () => void;
}

interface TooltipBubbleProps extends BubbleProps {
  isVisible: boolean;
  /** The control that the bubble points to. */
  children: ReactNode;
}

export function TooltipBubble({ isVisible, children, ...bubble }: TooltipBubbleProps) {
  const control = useRef<View>(null);
  return (
    <View ref={control} collapsable={false} style={isVisible && styles.raised}>
      {children}
      {isVisible ? <Bubble {...bubble} control={control} /> : null}
    </View>
  );
}

// The bubble keeps this distance from the sides of the screen.
const MARGIN = SIZES.s_8;
const ARROW = SIZES.s_8;
const FADE_MS = 150;
// A finger that is already on its way means what the bubble now hides.
const UNTOUCHED_MS = 400;

/**
 * The way to close a bubble, which also closes when its time is up or its owner drops it. Whichever
 * comes first is told, and nothing after it.
 */
function useCloseOnce(onClose: () => void, displayDuration?: number): () => void {
  const latest = useRef(onClose);
  useEffect(() => {
    latest.current = onClose;
  });
  const isClosed = useRef(false);
  const close = useCallback(() => {
    if (isClosed.current) return;
    isClosed.current = true;
    latest.current();
  }, []);
  useEffect(() => close, [close]);
  useEffect(() => {
    if (displayDuration === undefined) return;
    const timer = setTimeout(close, displayDuration);
    return () => clearTimeout(timer);
  }, [displayDuration, close]);
  return close;
}

function Bubble({
  control,
  content,
  placement = 'bottom',
  leansLeft = false,
  displayDuration,
  gap = 0,
  onClose,
}: BubbleProps & { control: RefObject<View | null> }) {
  const presence = useRef(new Animated.Value(0)).current;
  const [controlSpan, setControlSpan] = useState<{ x: number; width: number }>();
  const [bubbleWidth, setBubbleWidth] = useState<number>();

  const close = useCloseOnce(onClose, displayDuration);
  const [isTouchable, setIsTouchable] = useState(false);
  const later = useLater();
  useEffect(() => later(() => setIsTouchable(true), UNTOUCHED_MS), [later]);
  useEffect(() => {
    // A browser scales the table to its window, and the bubble with it: only places within count.
    control.current?.measure((_x, _y, width, _height, x) => setControlSpan({ x, width }));
  }, [control]);
  const isPlaced = controlSpan !== undefined && bubbleWidth !== undefined;
  useEffect(() => {
    if (!isPlaced) return;
    Animated.timing(presence, {
      toValue: 1,
      duration: FADE_MS,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [isPlaced, presence]);

  const { x, width } = controlSpan ?? { x: 0, width: 0 };
  const stageWidth = windowSize().width - 2 * MARGIN;
  const middle = x + width / 2 - MARGIN;
  const freeWidth = stageWidth - (bubbleWidth ?? 0);
  const rightOfMiddle = leansLeft ? 1.5 * ARROW : (bubbleWidth ?? 0) / 2;
  const left = Math.min(Math.max(middle + rightOfMiddle - (bubbleWidth ?? 0), 0), freeWidth);
  const isBelow = placement === 'bottom';
  return (
    <Animated.View
      pointerEvents={isTouchable ? 'box-none' : 'none'}
      style={[
        styles.stage,
        { left: MARGIN - x, width: stageWidth, opacity: presence },
        isBelow
          ? { top: '100%', paddingTop: gap + ARROW / 2 }
          : { bottom: '100%', paddingBottom: gap + ARROW / 2 },
      ]}
    >
      <TouchableView
        activeOpacity={1}
        accessibilityRole="alert"
        onLayout={({ nativeEvent }) => setBubbleWidth(nativeEvent.layout.width)}
        onPress={close}
        style={[styles.bubble, { left }]}
      >
        <View
          style={[
            styles.arrow,
            { left: middle - left - ARROW / 2 },
            isBelow ? { top: -ARROW / 2 } : { bottom: -ARROW / 2 },
          ]}
        />
        {typeof content === 'function' ? content(close) : content}
      </TouchableView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  raised: { zIndex: Z_INDEX.lg },
  stage: { position: 'absolute' },
  bubble: {
    alignSelf: 'flex-start',
    backgroundColor: COLORS.white,
    borderRadius: SIZES.s_8,
    paddingVertical: SIZES.s_8,
    paddingHorizontal: SIZES.s_10,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.32)',
  },
  arrow: {
    position: 'absolute',
    width: ARROW,
    height: ARROW,
    backgroundColor: COLORS.white,
    borderRadius: SIZES.s_1,
    transform: [{ rotate: '45deg' }],
  },
});
