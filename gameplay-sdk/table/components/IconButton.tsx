/*
 * Wraps a picture in a touchable view and gives it a button's role and a label, since the image
 * itself says nothing to a screen reader.
 */
import { Image, type ImageStyle, type Insets, type StyleProp } from 'react-native';
import { TouchableView } from '@/foundation/ui/TouchableView';
import type { ImageSource } from '../../foundation/assets';

interface IconButtonProps {
  /** For those who cannot see the picture. */
  label: string;
  icon: ImageSource;
  iconStyle: StyleProp<ImageStyle>;
  /**
   * Widens the touch area without changing the layout; a number applies to all four sides.
   */
  hitSlop?: Insets | number;
  onPress: () => void;
}

export const IconButton = ({ label, icon, iconStyle, hitSlop, onPress }: IconButtonProps) => (
  <TouchableView
    accessibilityLabel={label}
    accessibilityRole="button"
    hitSlop={hitSlop}
    onPress={onPress}
  >
    <Image source={icon} style={iconStyle} />
  </TouchableView>
);
