/*
 * Draws a cross, white or black to suit the background, on top of the shared icon button and with
 * a fixed label for screen readers.
 */
import { StyleSheet } from 'react-native';
import { GamePlayImages } from '../../foundation/assets';
import { SIZES } from '../../foundation/constants/style';
import { IconButton } from './IconButton';

interface CloseButtonProps {
  onPress: () => void;
  /** For light backgrounds. */
  showBlackIcon?: boolean;
}

export const CloseButton = ({ onPress, showBlackIcon = false }: CloseButtonProps) => (
  <IconButton
    label="Close"
    icon={showBlackIcon ? GamePlayImages.CloseIconBlack : GamePlayImages.CloseIcon}
    iconStyle={styles.icon}
    hitSlop={SIZES.s_14}
    onPress={onPress}
  />
);

/**
 * The picture is small; the `hitSlop` above makes it easier to hit.
 */
const styles = StyleSheet.create({ icon: { height: SIZES.s_12, aspectRatio: 1 } });
