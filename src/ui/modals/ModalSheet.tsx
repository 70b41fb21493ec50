import { memo, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  KeyboardAvoidingView,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { ModalWindow } from '@/platform/modalWindow';
import { windowSize } from '@/platform/screen';
import { NATIVE_DRIVER } from '../motion';
import { useSwipeDown } from './useSwipeDown';

interface Pose {
  opacity?: number;
  scale?: number;
  /** How far down the sheet stands, in its own heights. */
  sunk?: number;
}

interface SheetAnimation {
  from: Pose;
  to: Pose;
}

const SLIDE_IN: SheetAnimation = { from: { sunk: 1 }, to: { sunk: 0 } };
const SLIDE_OUT: SheetAnimation = { from: { sunk: 0 }, to: { sunk: 1 } };

const ENTER = { toValue: 1, duration: 280, easing: Easing.out(Easing.cubic) };
const LEAVE = { toValue: 0, duration: 200, easing: Easing.in(Easing.quad) };

export interface ModalSheetOptions {
  animationIn?: SheetAnimation;
  animationOut?: SheetAnimation;
  backdropColor?: string;
  backdropOpacity?: number;
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  /** An empty list switches swiping off. */
  swipeDirection?: 'down' | readonly 'down'[];
  swipeThreshold?: number;
  onSwipeComplete?: () => void;
  canStartSwipe?: () => boolean;
  /** Places the content on the screen; centred unless told otherwise. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface ModalSheetProps extends ModalSheetOptions {
  isVisible: boolean;
  children: ReactNode;
}

/** Content over a dimmed screen, kept until it has moved out of sight. */
export function ModalSheet({ isVisible, ...rest }: ModalSheetProps) {
  const [isPresent, setIsPresent] = useState(isVisible);
  if (isVisible && !isPresent) setIsPresent(true);
  if (!isPresent) return null;
  return <PresentSheet {...rest} isVisible={isVisible} onGone={() => setIsPresent(false)} />;
}

function PresentSheet({
  isVisible,
  onGone,
  children,
  animationIn = SLIDE_IN,
  animationOut = SLIDE_OUT,
  backdropColor = 'black',
  backdropOpacity = 0.7,
  onBackdropPress,
  onBackButtonPress,
  swipeDirection = [],
  swipeThreshold = 100,
  onSwipeComplete,
  canStartSwipe,
  style,
  testID,
}: ModalSheetProps & { onGone: () => void }) {
  const presence = useRef(new Animated.Value(0)).current;
  // Far enough to be out of sight until the sheet's own height is known.
  const height = useRef(new Animated.Value(windowSize().height)).current;
  const [ownHeight, setOwnHeight] = useState<number>();
  const isMeasured = ownHeight !== undefined;

  const leave = useEffectEvent(onGone);
  useEffect(() => {
    if (isVisible && !isMeasured) return;
    const motion = Animated.timing(presence, {
      ...(isVisible ? ENTER : LEAVE),
      useNativeDriver: NATIVE_DRIVER,
    });
    motion.start(({ finished }) => {
      if (finished && !isVisible) leave();
    });
    return () => motion.stop();
  }, [presence, isVisible, isMeasured]);

  const swipe = useSwipeDown({
    enabled: isVisible && swipeDirection.length > 0,
    canStart: canStartSwipe,
    // A finger has less way to go on a low sheet than the full distance.
    threshold: Math.min(swipeThreshold, (ownHeight ?? Infinity) / 2),
    onComplete: onSwipeComplete,
  });

  const hidden = isVisible ? animationIn.from : animationOut.to;
  const shown = isVisible ? animationIn.to : animationOut.from;
  const between = (from = 1, to = 1) =>
    presence.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const sunk = Animated.multiply(height, between(hidden.sunk ?? 0, shown.sunk ?? 0));

  return (
    <ModalWindow onBack={() => isVisible && onBackButtonPress?.()}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: backdropColor, opacity: between(0, backdropOpacity) },
        ]}
      >
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={() => isVisible && onBackdropPress?.()}
          style={styles.fill}
          testID="modal-backdrop"
        />
      </Animated.View>
      <KeyboardAvoidingView
        behavior="padding"
        pointerEvents="box-none"
        style={[styles.fill, styles.centred, style]}
      >
        <Animated.View
          {...swipe.panHandlers}
          onLayout={({ nativeEvent }) => {
            height.setValue(nativeEvent.layout.height);
            setOwnHeight(nativeEvent.layout.height);
          }}
          pointerEvents={isVisible ? 'auto' : 'none'}
          style={[
            styles.content,
            {
              opacity: between(hidden.opacity, shown.opacity),
              transform: [
                { translateY: Animated.add(sunk, swipe.offset) },
                { scale: between(hidden.scale, shown.scale) },
              ],
            },
          ]}
          testID={testID}
        >
          <Still isStill={!isVisible}>{children}</Still>
        </Animated.View>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
}

/** Owners often drop the content together with the flag: it stays as it was until it is gone. */
const Still = memo(
  ({ children }: { isStill: boolean; children: ReactNode }) => children,
  (_before, { isStill }) => isStill,
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  centred: { justifyContent: 'center' },
  content: { flexShrink: 1 },
});
