import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';
import { FONT_SCALE_PROPERTIES } from '@/constants/visual';
import { useHearing } from '@/foundation/ui/useHearing';
import { useHeadingId } from '@/platform/modalWindow/heading';
import { type FontWeight, fontFace, getFont } from './fonts';

export { getFont };

export interface TextProps extends PlatformTextProps {
  weight?: FontWeight;
}

/** A text in the app's typeface, semi-bold unless told otherwise. */
export function Text({ weight, style, ...rest }: TextProps) {
  const Words = rest.onPress ? Link : PlatformText;
  return (
    <Words
      id={useHeadingId(rest.accessibilityRole)}
      {...rest}
      minimumFontScale={FONT_SCALE_PROPERTIES.minFontScale}
      maxFontSizeMultiplier={FONT_SCALE_PROPERTIES.maxFontScale}
      style={[style, fontFace(weight)]}
    />
  );
}

/** A text that can be pressed hears what is meant for it, as a button does. */
function Link({ onPress, ...rest }: PlatformTextProps) {
  const hears = useHearing();
  return (
    <PlatformText
      {...rest}
      onPress={(press) => {
        if (hears(press)) onPress?.(press);
      }}
    />
  );
}
