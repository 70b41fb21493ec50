import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';
import { type FontWeight, faceOf } from '@/foundation/ui/faces';
import { useHeadingId } from '@/platform/modalWindow/heading';
import { ConfigController } from '../config/ConfigController';
import { FONT_SCALE_PROPERTIES } from '../constants/display';
import { withFallback } from './drawing';

export interface TextProps extends PlatformTextProps {
  weight?: FontWeight;
}

/** The face of the host's typeface; semi-bold unless told otherwise. */
export const getFont = (weight?: FontWeight): string =>
  withFallback(`${ConfigController.getFontFamily()}-${faceOf(weight).name}`);

export const fontFace = (weight?: FontWeight) => ({
  fontFamily: getFont(weight),
  fontWeight: faceOf(weight).fontWeight,
});

/** A text in the host's typeface. The weight decides on the face, whatever the style says. */
export const Text = ({ weight, style, ...rest }: TextProps) => (
  <PlatformText
    id={useHeadingId(rest.accessibilityRole)}
    {...rest}
    minimumFontScale={FONT_SCALE_PROPERTIES.minFontScale}
    maxFontSizeMultiplier={FONT_SCALE_PROPERTIES.maxFontScale}
    style={[{ color: '#000000' }, style, fontFace(weight)]}
  />
);
