import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';
import { FONT_SCALE_PROPERTIES } from '@/constants/visual';
import { useHeadingId } from '@/platform/modalWindow/heading';
import { type FontWeight, fontFace, getFont } from './fonts';

export { getFont };

export interface TextProps extends PlatformTextProps {
  weight?: FontWeight;
}

/** A text in the app's typeface, semi-bold unless told otherwise. */
export function Text({ weight, style, ...rest }: TextProps) {
  return (
    <PlatformText
      id={useHeadingId(rest.accessibilityRole)}
      {...rest}
      minimumFontScale={FONT_SCALE_PROPERTIES.minFontScale}
      maxFontSizeMultiplier={FONT_SCALE_PROPERTIES.maxFontScale}
      style={[style, fontFace(weight)]}
    />
  );
}
