/*
 * Paints the gradient as a CSS background on a plain view, and for a slanted line paints it anew
 * once the view's size is known.
 */
import { useState } from 'react';
import { type LayoutRectangle, View, type ViewStyle } from 'react-native';
import { gradientImage, isSlanted } from './gradientImage';
import type { GradientProps } from './types';

export function Gradient({ colors, locations, start, end, style, ...rest }: GradientProps) {
  const line = { start: start ?? { x: 0.5, y: 0 }, end: end ?? { x: 0.5, y: 1 } };
  const [layout, setLayout] = useState<LayoutRectangle>();
  // Until the first layout comes, the size is undefined and the line is reckoned on a square of
  // one by one.
  const backgroundImage = gradientImage(colors.map(String), locations, line, layout);
  return (
    <View
      {...rest}
      style={[style, { backgroundImage } as ViewStyle]}
      // Only a slanted line depends on the view's shape.
      onLayout={
        isSlanted(line)
          ? (event) => {
              setLayout(event.nativeEvent.layout);
              rest.onLayout?.(event);
            }
          : rest.onLayout
      }
    />
  );
}
