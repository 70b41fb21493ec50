import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';
import { windowSize } from '@/platform/screen';

interface Pose {
  opacity?: number;
  scale?: number;
  /** How far down the sheet stands, in its own heights. */
  sunk?: number;
}

export interface SheetAnimation {
  from: Pose;
  to: Pose;
}

const SLIDE_IN: SheetAnimation = { from: { sunk: 1 }, to: { sunk: 0 } };
const SLIDE_OUT: SheetAnimation = { from: { sunk: 0 }, to: { sunk: 1 } };

// Short, for the sheet takes no touch before it stands, and nothing beneath it does until it has gone.
const ENTER = { toValue: 1, duration: 220, easing: Easing.out(Easing.cubic) };
const LEAVE = { toValue: 0, duration: 120, easing: Easing.in(Easing.quad) };

interface SheetMotion {
  isVisible: boolean;
  /** Unknown until the sheet is laid out; it waits out of sight for that. */
  height: number | undefined;
  animationIn?: SheetAnimation;
  animationOut?: SheetAnimation;
  onGone: () => void;
}

/** Moves a sheet in and out, and says how it stands on the way. */
export function useSheetMotion({
  isVisible,
  height,
  animationIn = SLIDE_IN,
  animationOut = SLIDE_OUT,
  onGone,
}: SheetMotion) {
  const presence = useRef(new Animated.Value(0)).current;
  const [isStanding, setIsStanding] = useState(false);
  const isMeasured = height !== undefined;
  const leave = useEffectEvent(onGone);
  useEffect(() => {
    if (isVisible && !isMeasured) return;
    const motion = Animated.timing(presence, {
      ...(isVisible ? ENTER : LEAVE),
      useNativeDriver: NATIVE_DRIVER,
    });
    motion.start(({ finished }) => {
      if (!finished) return;
      if (isVisible) setIsStanding(true);
      else leave();
    });
    return () => {
      motion.stop();
      setIsStanding(false);
    };
  }, [presence, isVisible, isMeasured]);

  const hidden = isVisible ? animationIn.from : animationOut.to;
  const shown = isVisible ? animationIn.to : animationOut.from;
  const between = (from = 1, to = 1) =>
    presence.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const way = height ?? windowSize().height;
  return {
    /** The sheet has come all the way in and is not leaving. */
    isStanding,
    /** From 0, gone, to 1, there. */
    presence,
    opacity: between(hidden.opacity, shown.opacity),
    scale: between(hidden.scale, shown.scale),
    sunk: between((hidden.sunk ?? 0) * way, (shown.sunk ?? 0) * way),
  };
}
