import { Text, type TextProps } from '@/ui/Text';
import { bannerTexts } from './bannerTexts';

interface BannerLineProps extends Pick<TextProps, 'weight' | 'style'> {
  /** Without one the line takes no room. */
  text?: string;
  look: 'title' | 'line' | 'small';
  mostLines?: number;
}

/** What the operator writes over a banner's picture. */
export const BannerLine = ({ text, look, mostLines = 1, weight, style }: BannerLineProps) =>
  text ? (
    <Text weight={weight} numberOfLines={mostLines} style={[bannerTexts[look], style]}>
      {text}
    </Text>
  ) : null;
