import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { BannerPicture } from '@/ui/BannerPicture';
import { TouchableView } from '@/ui/TouchableView';
import { SIZES } from '@/ui/theme';

interface OfferBannerProps {
  picture: string;
  /** What the picture says, for those who don't see it. */
  label: string;
  onPress: () => void;
  /** Sets the height. */
  style: StyleProp<ViewStyle>;
}

/** An offer as its picture alone. */
export const OfferBanner = ({ picture, label, onPress, style }: OfferBannerProps) => (
  <TouchableView
    accessibilityLabel={label}
    accessibilityRole="link"
    activeOpacity={0.8}
    onPress={onPress}
    style={[styles.banner, style]}
  >
    <BannerPicture uri={picture} style={StyleSheet.absoluteFill} />
  </TouchableView>
);

const styles = StyleSheet.create({
  banner: { width: '100%', overflow: 'hidden', borderRadius: SIZES.s_8 },
});
