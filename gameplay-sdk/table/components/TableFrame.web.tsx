import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Size, useWindowSize } from '@/platform/screen';
import { GAME_SCREEN_DIMENSIONS } from '../../foundation/constants/layout';
import { FrameScale } from './frameScale';

const { width, height } = GAME_SCREEN_DIMENSIONS;

/** Where the table lies in a window: as large as fits, in the middle. */
export function placeInWindow(window: Size) {
  const across = Math.max(window.width, window.height);
  const down = Math.min(window.width, window.height);
  const scale = Math.min(across / width, down / height);
  return {
    scale,
    translateX: (across - scale * width) / 2,
    translateY: (down - scale * height) / 2,
  };
}

/**
 * Fits the table into a browser's window, which may change its size at any time. Views are measured
 * without this transform, so that their places hold in every window; only fingers need the scale.
 */
export function TableFrame({ children }: PropsWithChildren) {
  const { scale, translateX, translateY } = placeInWindow(useWindowSize());
  return (
    <FrameScale value={scale}>
      <View style={[styles.frame, { transform: [{ translateX }, { translateY }, { scale }] }]}>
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
