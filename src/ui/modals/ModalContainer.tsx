/*
 * Centres a framed box through ModalSheet and gives it the shared popup animations. Backdrop and
 * back presses go to the importance handlers together with handleClose, and the owner hides the
 * popup by turning isVisible false.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { MODAL_ANIMATION_IN, MODAL_ANIMATION_OUT, MODAL_STYLES, SIZES } from '../theme';
import { ModalSheet, type ModalSheetOptions } from './ModalSheet';
import {
  handleModalBackButtonPress,
  handleModalBackDropPress,
  type ModalImportance,
} from './modalBackHandlers';

interface ModalContainerProps extends ModalSheetOptions {
  children?: ReactNode;
  isVisible: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Which gestures may close the popup: none of them unless told otherwise. */
  modalImportance?: ModalImportance;
  handleClose?: () => void;
}

/** A popup in the middle of the screen. */
export function ModalContainer({
  children,
  isVisible,
  containerStyle,
  modalImportance = MODAL_IMPORTANCE.high,
  handleClose,
  ...sheetOptions
}: ModalContainerProps) {
  // Options spread last win over the animations and press handlers above them. A caller that
  // passes its own onBackdropPress therefore bypasses modalImportance for that gesture.
  return (
    <ModalSheet
      isVisible={isVisible}
      animationIn={MODAL_ANIMATION_IN}
      animationOut={MODAL_ANIMATION_OUT}
      onBackdropPress={() => handleModalBackDropPress(modalImportance, handleClose)}
      onBackButtonPress={() => handleModalBackButtonPress(modalImportance, handleClose)}
      {...sheetOptions}
    >
      <View style={[styles.frame, containerStyle]}>{children}</View>
    </ModalSheet>
  );
}

/**
 * Short content keeps the frame narrow; long content widens it up to 90% of its parent.
 */
const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    maxWidth: '90%',
    backgroundColor: MODAL_STYLES.bg,
    borderRadius: SIZES.s_8,
  },
});
