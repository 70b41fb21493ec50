/*
 * Draws a black layer whose opacity is driven by two events on the UI bus. Fading in ends by
 * emitting the change of table, so the swap happens once the veil is at its darkest; fading out
 * ends by removing the layer. Both fades share one animated value, so a new one sets out from
 * wherever the last one stood. Nothing here follows the first fade with the second: the veil stays
 * until startFadeOut is emitted.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';
import { MAX_FADE_IN_OPACITY } from '../../foundation/constants/display';
import { EM_UI_EVENTS, type UiEvents, uiBus } from '../events';

const { startFadeIn, startFadeOut } = EM_UI_EVENTS.fadeInFadeOutAnimation;

/** A veil over the table, under which it can be changed for another. */
export function FadeInFadeOut() {
  const opacity = useRef(new Animated.Value(0)).current;
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    // The follow-up runs only if the animation reached its end. A fade that is stopped or replaced
    // by another reports finished as false, so an interrupted fade-in changes no table.
    const fade = (toValue: number, duration: number, then: () => void) =>
      Animated.timing(opacity, {
        toValue,
        duration,
        easing: Easing.linear,
        useNativeDriver: NATIVE_DRIVER,
      }).start(({ finished }) => finished && then());
    const fadeIn = ({ duration, tableId }: UiEvents['startFadeIn']) => {
      if (!duration) return;
      setIsVisible(true);
      fade(MAX_FADE_IN_OPACITY, duration, () =>
        uiBus.emit(EM_UI_EVENTS.changeCurrentTableId, { tableId }),
      );
    };
    const fadeOut = ({ duration }: UiEvents['startFadeOut']) => {
      if (duration) fade(0, duration, () => setIsVisible(false));
    };
    const removals = [uiBus.on(startFadeIn, fadeIn), uiBus.on(startFadeOut, fadeOut)];
    return () => {
      for (const remove of removals) remove();
      // Stopping a fade that still runs also cancels its follow-up, so no table change is emitted
      // after unmounting.
      opacity.stopAnimation();
    };
  }, [opacity]);

  return isVisible && <Animated.View pointerEvents="none" style={[styles.veil, { opacity }]} />;
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: '#000000' },
});
