import { memo, type ReactNode, useState } from 'react';
import {
  Animated,
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Backdrop } from '@/foundation/ui/Backdrop';
import { HastyTapShield } from '@/foundation/ui/HastyTapShield';
import { ModalWindow } from '@/platform/modalWindow';
import { AboveKeyboard } from '@/platform/safeArea';
import { isTyping, keepsKeyboard } from '@/platform/textFields';
import { SIZES } from '../theme';
import { useTableCalls } from './tableCalls';
import { type SheetAnimation, useSheetMotion } from './useSheetMotion';
import { useSwipeDown } from './useSwipeDown';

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
  /** The player has typed or chosen something in it, or answers by closing it: no table's call does that. */
  isFilledIn?: boolean;
  /** Places the content on the screen; centred unless told otherwise. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface ModalSheetProps extends ModalSheetOptions {
  isVisible: boolean;
  children: ReactNode;
}

/** A sheet that leaves less above it has the way to a table where the screens have it. */
const ROOM_FOR_WAY = SIZES.s_70;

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
  animationIn,
  animationOut,
  backdropColor = 'black',
  backdropOpacity = 0.7,
  onBackdropPress,
  onBackButtonPress,
  swipeDirection = [],
  swipeThreshold = 100,
  onSwipeComplete,
  canStartSwipe,
  isFilledIn = false,
  style,
  testID,
}: ModalSheetProps & { onGone: () => void }) {
  const [{ height, y: top = 0 }, setLayout] = useState<Partial<LayoutRectangle>>({});
  const motion = useSheetMotion({ isVisible, height, animationIn, animationOut, onGone });
  const swipe = useSwipeDown({
    enabled: isVisible && swipeDirection.length > 0,
    canStart: canStartSwipe,
    // A finger has less way to go on a low sheet than the full distance.
    threshold: Math.min(swipeThreshold, (height ?? Infinity) / 2),
    onComplete: onSwipeComplete,
  });
  const wayToTable = useTableCalls(() => {
    if (isVisible && !isFilledIn && !isTyping()) onBackdropPress?.();
  });

  return (
    <ModalWindow onBack={onBackButtonPress} isLeaving={!isVisible}>
      <View style={styles.fill}>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            {
              backgroundColor: backdropColor,
              opacity: Animated.multiply(motion.presence, backdropOpacity),
            },
          ]}
        >
          <Backdrop isStanding={motion.isStanding} onPress={onBackdropPress} />
        </Animated.View>
        <AboveKeyboard pointerEvents="box-none" style={[styles.fill, styles.centred, style]}>
          <Animated.View
            {...swipe.panHandlers}
            aria-hidden={!isVisible}
            onLayout={({ nativeEvent }) => setLayout(nativeEvent.layout)}
            pointerEvents={isVisible ? 'auto' : 'none'}
            style={[
              styles.content,
              {
                opacity: motion.opacity,
                transform: [
                  { translateY: Animated.add(motion.sunk, swipe.offset) },
                  { scale: motion.scale },
                ],
              },
            ]}
            testID={testID}
          >
            <Still isStill={!isVisible}>{children}</Still>
          </Animated.View>
        </AboveKeyboard>
        {isVisible && !motion.isStanding && (
          // While rows move, a finger hits another one than it was meant for.
          <View {...keepsKeyboard} style={StyleSheet.absoluteFill} testID="modal-shield" />
        )}
        {isVisible && <HastyTapShield />}
        {isVisible && wayToTable && (
          // Above the sheet it covers neither text nor buttons.
          <View style={[styles.wayToTable, top > ROOM_FOR_WAY && { height: top }]}>
            {wayToTable}
          </View>
        )}
      </View>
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
  wayToTable: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
