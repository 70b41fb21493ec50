/*
 * Draws a dialog centred over a dark backdrop inside a `ModalWindow`, and nothing at all while it
 * is not visible. The caller owns the visibility; taps on the backdrop and the back button are
 * merely passed on to it.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModalWindow } from '@/platform/modalWindow';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { GAME_SCREEN_DIMENSIONS } from '../../../foundation/constants/layout';
import { SIZES } from '../../../foundation/constants/style';
import { useHintsAway } from './useHintsAway';

interface ModalContainerProps {
  children: ReactNode;
  isVisible: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Without these the player has to use the dialog's own buttons. */
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
}

/** A dialog in the middle of the table. It is there and gone at once: the clock is running. */
export function ModalContainer({
  children,
  isVisible,
  containerStyle,
  onBackdropPress,
  onBackButtonPress,
}: ModalContainerProps) {
  // The getter is handed over, not called, so React reads the setting once, on mounting.
  const [isRounded] = useState(ConfigController.getIsModalRoundedCornerEnabled);

  // Has to run before the early return, both to keep the order of hooks and to learn that the
  // dialog has closed.
  useHintsAway(isVisible);
  if (!isVisible) return null;
  // The backdrop comes before the dialog and so lies beneath it: a tap on the dialog does not
  // count as one on the backdrop.
  return (
    <ModalWindow onBack={onBackButtonPress}>
      <View style={styles.screen}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={onBackdropPress}
          style={styles.backdrop}
          testID="modal-backdrop"
        />
        <View style={[isRounded && styles.rounded, containerStyle]}>{children}</View>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  screen: { ...GAME_SCREEN_DIMENSIONS, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  rounded: { borderRadius: SIZES.s_8, overflow: 'hidden' },
});
