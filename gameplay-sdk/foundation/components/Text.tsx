import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';
import { useHeadingId } from '@/platform/modalWindow/heading';
import { ConfigController } from '../config/ConfigController';
import { FONT_SCALE_PROPERTIES } from '../constants/display';
import { withFallback } from './drawing';

const FACES = {
  bold: 'Bold',
  'bold-italic': 'BoldItalic',
  'semi-bold': 'SemiBold',
  'semi-bold-italic': 'SemiBoldItalic',
  italic: 'Italic',
  regular: 'Regular',
} as const;

export interface TextProps extends PlatformTextProps {
  weight?: keyof typeof FACES;
}

/** The face of the host's typeface; semi-bold unless told otherwise. */
export const getFont = (weight: TextProps['weight'] = 'semi-bold'): string =>
  withFallback(`${ConfigController.getFontFamily()}-${FACES[weight]}`);

/** A text in the host's typeface. The weight decides on the face, whatever the style says. */
export const Text = ({ weight, style, ...rest }: TextProps) => (
  <PlatformText
    id={useHeadingId(rest.accessibilityRole)}
    {...rest}
    minimumFontScale={FONT_SCALE_PROPERTIES.minFontScale}
    maxFontSizeMultiplier={FONT_SCALE_PROPERTIES.maxFontScale}
    style={[{ color: '#000000' }, style, { fontFamily: getFont(weight) }]}
  />
);
