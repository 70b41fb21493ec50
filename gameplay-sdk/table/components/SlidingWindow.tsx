import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { Backdrop } from '@/foundation/ui/Backdrop';
import { GAME_SCREEN_DIMENSIONS } from '../../foundation/constants/layout';
import { SIZES } from '../../foundation/constants/style';
import { ANIMATION_TIME } from '../../foundation/constants/tableTimes';
import { TableWindow } from './TableWindow';
import { useHintsAway } from './useHintsAway';

interface SlidingWindowProps {
  children: ReactNode;
  /** For a screen reader, where no heading stands in it. */
  name?: string;
  isVisible: boolean;
  from: 'left' | 'right';
  /** Darkens the table behind it. */
  isDimming?: boolean;
  /** Stands over the darkened table, and can be touched there. */
  beside?: ReactNode;
  /** The player touched the table beside it, or pressed the back button. */
  onClose: () => void;
}

const slideMs = ANIMATION_TIME.xxs;

/** A menu or a sheet that comes in from a side of the screen and goes back there. */
export function SlidingWindow({
  children,
  name,
  isVisible,
  from,
  isDimming = false,
  beside,
  onClose,
}: SlidingWindowProps) {
  useHintsAway(isVisible);
  const isThere = useLingering(isVisible);
  if (!isThere) return null;
  const moves = SLIDES[from];
  return (
    <TableWindow name={name} onBack={onClose} isLeaving={!isVisible}>
      <View aria-hidden={!isVisible} style={styles.screen}>
        {isDimming && <Animated.View style={[styles.dim, isVisible ? FADES.in : FADES.out]} />}
        {/* The tapped one goes at once, so that the table hears again soon; a fresh one shields it. */}
        <Backdrop
          key={`${isVisible}`}
          entranceMs={slideMs}
          onPress={isVisible ? onClose : undefined}
        />
        {beside}
        <Animated.View
          pointerEvents={isVisible ? 'box-none' : 'none'}
          style={[StyleSheet.absoluteFill, isVisible ? moves.in : moves.out]}
        >
          {children}
        </Animated.View>
      </View>
    </TableWindow>
  );
}

/**
 * Stays true until what is no longer visible has slid away, and a moment longer: the second half of a
 * double tap, or a tap on a sheet that gave way, must not draw a card.
 */
function useLingering(isVisible: boolean): boolean {
  const [isThere, setIsThere] = useState(isVisible);
  if (isVisible && !isThere) setIsThere(true);
  useEffect(() => {
    if (isVisible) return;
    const timer = setTimeout(() => setIsThere(false), ANIMATION_TIME.md);
    return () => clearTimeout(timer);
  }, [isVisible]);
  return isThere;
}

type Frame = { opacity: number; transform?: { translateX: number }[] };

function comeAndGo(away: Frame, there: Frame): Record<'in' | 'out', CSSAnimationProperties> {
  const timing = { animationDuration: slideMs, animationFillMode: 'both' } as const;
  return {
    in: { ...timing, animationName: { from: away, to: there } },
    out: { ...timing, animationName: { from: there, to: away } },
  };
}

const slide = (distance: number) =>
  comeAndGo(
    { opacity: 0, transform: [{ translateX: distance }] },
    { opacity: 1, transform: [{ translateX: 0 }] },
  );
const SLIDES = { left: slide(-SIZES.s_100), right: slide(SIZES.s_100) };
const FADES = comeAndGo({ opacity: 0 }, { opacity: 1 });

const styles = StyleSheet.create({
  screen: { ...GAME_SCREEN_DIMENSIONS, overflow: 'hidden' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
});
