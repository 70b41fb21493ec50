import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Backdrop } from '@/foundation/ui/Backdrop';
import { ConfigController } from '../../foundation/config/ConfigController';
import { GAME_SCREEN_DIMENSIONS } from '../../foundation/constants/layout';
import { SIZES } from '../../foundation/constants/style';
import { TableWindow } from './TableWindow';
import { useHintsAway } from './useHintsAway';

interface ModalContainerProps {
  children: ReactNode;
  isVisible: boolean;
  /** For the back button; without it only the dialog's own buttons close it. */
  onBack?: () => void;
}

/** A dialog in the middle of the table. It is there and gone at once: the clock is running. */
export function ModalContainer({ children, isVisible, onBack }: ModalContainerProps) {
  const [isRounded] = useState(ConfigController.getIsModalRoundedCornerEnabled);

  useHintsAway(isVisible);
  if (!isVisible) return null;
  return (
    <TableWindow onBack={onBack}>
      <View style={styles.screen}>
        <Backdrop style={styles.dim} />
        <View style={isRounded && styles.rounded}>{children}</View>
      </View>
    </TableWindow>
  );
}

const styles = StyleSheet.create({
  screen: { ...GAME_SCREEN_DIMENSIONS, alignItems: 'center', justifyContent: 'center' },
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  rounded: { borderRadius: SIZES.s_8, overflow: 'hidden' },
});
