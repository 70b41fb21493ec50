/*
 * Turns finger movements into strokes on a drawn cover and takes the cover away once enough of it
 * is gone. Each touch is converted to design units, joined to the stroke in `useRubbing`, drawn by
 * `ScratchCover` and counted as a share of the area. Reaching the threshold marks the cover as
 * done and fades it. It is unmounted only after the finger has lifted, and a screen reader's press
 * takes the same way out in one step.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SCRATCH_CARD_DEFAULT_CONFIG } from '@/constants/rewards';
import { SCRATCHVIEW_DEFAULT_TIMEOUT_DELAY } from '@/constants/timing';
import { serverNow } from '@/foundation/serverClock';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';
import { pressedByReader } from '@/foundation/ui/press';
import { ScratchCover } from '@/platform/scratchCover';
import type { ScratchCoverControls } from '@/platform/scratchCover/types';
import { COLORS } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { useLater } from '@/utils/useLater';
import { createRubbedArea, type Point } from './rubbedArea';
import { throttled } from './throttled';

const { BRUSH_SIZE, THRESHOLD, RESIZE_MODE } = SCRATCH_CARD_DEFAULT_CONFIG;
/** The side of a card in units of its design, in which the brush is measured too. */
const CARD_SIZE = 260;
/**
 * With moves arriving every 16 ms, about one in six is reported; the latest value held back still
 * follows.
 */
const PROGRESS_INTERVAL_MS = 100;
/**
 * Read once as the module loads, so the default id stays the same across renders and is shared by
 * covers that get none.
 */
const loadedAt = serverNow();

export interface ScratchEvents {
  onImageLoadFinished?: (event: { id: number; success: boolean }) => void;
  onTouchStateChanged?: (event: { id: number; touchState: boolean }) => void;
  /** In percent, several times a second at most. */
  onScratchProgressChanged?: (event: { id: number; value: number }) => void;
  onScratchDone?: (event: { id: number; isScratchDone: boolean }) => void;
}

interface ScratchViewProps extends ScratchEvents {
  imageUrl: string;
  id?: number;
  brushSize?: number;
  /** The share in percent at which the rest goes by itself. */
  threshold?: number;
  /**
   * When false, the end is reported at once and the cover stays mounted.
   */
  fadeOut?: boolean;
  placeholderColor?: string;
  resizeMode?: 'stretch' | 'cover' | 'contain';
  /** What a screen reader calls the cover, which it takes off with one press. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** A cover that the player rubs off with a finger. It lies over the whole of its parent. */
export function ScratchView({
  imageUrl,
  id = loadedAt,
  brushSize = BRUSH_SIZE,
  threshold = THRESHOLD,
  fadeOut = true,
  placeholderColor = COLORS.warning2,
  resizeMode = RESIZE_MODE,
  label,
  style,
  onImageLoadFinished = noop,
  onTouchStateChanged = noop,
  onScratchProgressChanged = noop,
  onScratchDone = noop,
}: ScratchViewProps) {
  const cover = useRef<ScratchCoverControls>(null);
  const width = useRef(CARD_SIZE);
  const opacity = useRef(new Animated.Value(1)).current;
  // A ref and not state, because the next move event may come before a render and must already see
  // it.
  const isDone = useRef(false);
  const [isVisible, setIsVisible] = useState(true);
  const later = useLater();

  // The throttled reporter outlives renders, so it reads the callback from here; a delayed report
  // then reaches the newest one.
  const latest = useRef(onScratchProgressChanged);
  useEffect(() => {
    latest.current = onScratchProgressChanged;
  });
  // A reporter made anew on each render would forget its wait and let every move through.
  const reportProgress = useMemo(
    () => throttled((value: number) => latest.current({ id, value }), PROGRESS_INTERVAL_MS),
    [id],
  );

  const finish = () => {
    // Set before the fade starts, or each further move past the threshold would finish the cover
    // again.
    isDone.current = true;
    const report = () => onScratchDone({ id, isScratchDone: true });
    if (!fadeOut) return report();
    Animated.timing(opacity, {
      toValue: 0,
      duration: SCRATCHVIEW_DEFAULT_TIMEOUT_DELAY,
      useNativeDriver: NATIVE_DRIVER,
    }).start(report);
  };

  // With a threshold of 50, the cover finishes when 338 of the area's 676 cells are rubbed, as 100
  // * 338 / 676 = 50.
  const finger = useRubbing(brushSize, (strokes, share) => {
    cover.current?.rubAway(strokes);
    reportProgress(share);
    if (share >= threshold && !isDone.current) finish();
  });
  // On a cover 320 wide, a touch at 160 becomes 160 / 320 * 260 = 130. Both axes are divided by
  // the width, which holds for a square cover.
  const pointOf = ({ nativeEvent }: GestureResponderEvent): Point => ({
    x: (nativeEvent.locationX / width.current) * CARD_SIZE,
    y: (nativeEvent.locationY / width.current) * CARD_SIZE,
  });
  // The cover goes only after the finger does, because unmounting it earlier would cut off the
  // gesture. The wait is as long as the fade, which may have begun just before.
  const lift = () => {
    onTouchStateChanged({ id, touchState: false });
    if (isDone.current && fadeOut)
      later(() => setIsVisible(false), SCRATCHVIEW_DEFAULT_TIMEOUT_DELAY);
  };

  const takeOff = () => {
    if (isDone.current) return;
    reportProgress(100);
    // Must come before `lift`, which removes the cover only if it is already done.
    finish();
    lift();
  };

  if (!isVisible) return null;
  return (
    <Animated.View
      accessible
      accessibilityLabel={label}
      accessibilityRole="button"
      {...pressedByReader(takeOff)}
      onLayout={({ nativeEvent }) => {
        // A width of 0 falls back to the design size, since `pointOf` divides by it.
        width.current = nativeEvent.layout.width || CARD_SIZE;
      }}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        onTouchStateChanged({ id, touchState: true });
        finger.touch(pointOf(event));
        // A phone's scroll view would take the finger away.
        return true;
      }}
      onResponderMove={(event) => finger.moveTo(pointOf(event))}
      onResponderRelease={lift}
      onResponderTerminate={lift}
      style={[styles.cover, style, { opacity }]}
      testID="scratch-view"
    >
      <View style={styles.picture}>
        <ScratchCover
          ref={cover}
          size={CARD_SIZE}
          brushSize={brushSize}
          imageUrl={imageUrl}
          resizeMode={resizeMode}
          placeholderColor={placeholderColor}
          onLoad={(success) => onImageLoadFinished({ id, success })}
        />
      </View>
    </Animated.View>
  );
}

/** Joins the places that a finger passes into strokes, and adds up what they have rubbed away. */
function useRubbing(brushSize: number, onRub: (strokes: string, share: number) => void) {
  const area = useMemo(() => createRubbedArea(CARD_SIZE, brushSize), [brushSize]);
  const strokes = useRef('');
  const last = useRef<Point>({ x: 0, y: 0 });
  const moveTo = (point: Point) => {
    // The path grows over all strokes, so the cover receives everything drawn so far and not just
    // the newest piece.
    strokes.current += `L${write(point)}`;
    const share = area.rub(last.current, point);
    last.current = point;
    onRub(strokes.current, share);
  };
  return {
    touch(point: Point) {
      // Moves the start here first; otherwise the area would count a line from where the last
      // stroke ended. A tap at 130, 130 writes `M130.0 130.0L130.0 130.0`, a line without length
      // that still rubs a spot.
      last.current = point;
      strokes.current += `M${write(point)}`;
      moveTo(point);
    },
    moveTo,
  };
}

const write = ({ x, y }: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;

/**
 * The picture ignores pointers, so touch positions are measured from the cover itself.
 */
const styles = StyleSheet.create({
  // A browser would scroll the page under the finger.
  cover: { ...StyleSheet.absoluteFill, touchAction: 'none' } as ViewStyle,
  picture: { flex: 1, pointerEvents: 'none' },
});
