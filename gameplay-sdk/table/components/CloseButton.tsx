import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import { GamePlayImages } from '../../foundation/assets';
import { SIZES } from '../../foundation/constants/style';

interface CloseButtonProps {
  onPress: () => void;
  /** For light backgrounds. */
  showBlackIcon?: boolean;
}

export const CloseButton = ({ onPress, showBlackIcon = false }: CloseButtonProps) => (
  <TouchableOpacity
    accessibilityLabel="Close"
    accessibilityRole="button"
    hitSlop={SIZES.s_14}
    onPress={onPress}
  >
    <Image
      source={showBlackIcon ? GamePlayImages.CloseIconBlack : GamePlayImages.CloseIcon}
      style={styles.icon}
    />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ icon: { height: SIZES.s_12, aspectRatio: 1 } });
