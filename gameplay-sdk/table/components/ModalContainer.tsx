import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ConfigController } from '../../foundation/config/ConfigController';
import { GAME_SCREEN_DIMENSIONS } from '../../foundation/constants/layout';
import { SIZES } from '../../foundation/constants/style';
import { Backdrop } from './Backdrop';
import { TableWindow } from './TableWindow';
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
  const [isRounded] = useState(ConfigController.getIsModalRoundedCornerEnabled);

  useHintsAway(isVisible);
  if (!isVisible) return null;
  return (
    <TableWindow onBack={onBackButtonPress}>
      <View style={styles.screen}>
        <Backdrop isDim onPress={onBackdropPress} />
        <View style={[isRounded && styles.rounded, containerStyle]}>{children}</View>
      </View>
    </TableWindow>
  );
}

const styles = StyleSheet.create({
  screen: { ...GAME_SCREEN_DIMENSIONS, alignItems: 'center', justifyContent: 'center' },
  rounded: { borderRadius: SIZES.s_8, overflow: 'hidden' },
});
