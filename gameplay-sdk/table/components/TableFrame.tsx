import type { PropsWithChildren, Ref } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { useClearArea } from '@/platform/safeArea';
import { GAME_SCREEN_DIMENSIONS } from '../../foundation/constants/layout';
import { FrameScale } from './frameScale';

const { width, height } = GAME_SCREEN_DIMENSIONS;

/** Where the table lies in an area: as large as fits, in the middle. */
export function placeInArea(area: LayoutRectangle) {
  const across = Math.max(area.width, area.height);
  const down = Math.min(area.width, area.height);
  const scale = Math.min(across / width, down / height);
  return {
    scale,
    translateX: area.x + (across - scale * width) / 2,
    translateY: area.y + (down - scale * height) / 2,
  };
}

/**
 * Fits the table into what a phone's notch leaves of its screen, or into a browser's window, which may
 * change its size at any time. Views are measured without this transform, so that their places hold
 * everywhere; only fingers need the scale.
 */
export function TableFrame({ children, ref }: PropsWithChildren<{ ref?: Ref<View> }>) {
  const { scale, translateX, translateY } = placeInArea(useClearArea());
  return (
    <FrameScale value={scale}>
      <View
        ref={ref}
        style={[styles.frame, { transform: [{ translateX }, { translateY }, { scale }] }]}
      >
        {children}
      </View>
    </FrameScale>
  );
}

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    left: 0,
    top: 0,
    width,
    height,
    overflow: 'hidden',
    transformOrigin: 'top left',
  },
});
