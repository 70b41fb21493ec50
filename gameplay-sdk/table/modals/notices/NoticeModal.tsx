import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '../../../foundation/components/Button';
import { Text } from '../../../foundation/components/Text';
import { GAME_PLAY_DIMENSIONS } from '../../../foundation/constants/layout';
import { SIZES } from '../../../foundation/constants/style';
import { ModalBody } from '../../components/ModalBody';
import { ModalContainer } from '../../components/ModalContainer';
import { ModalHeader } from '../../components/ModalHeader';

interface NoticeModalProps {
  isVisible: boolean;
  /** Without a heading the button is the only way out. */
  title?: string;
  message: string;
  children?: ReactNode;
  buttonTitle: string;
  onPress: () => void;
  onClose?: () => void;
}

/** Tells the player something, with one thing to do about it. */
export const NoticeModal = ({
  isVisible,
  title,
  message,
  children,
  buttonTitle,
  onPress,
  onClose = onPress,
}: NoticeModalProps) => (
  <ModalContainer isVisible={isVisible} onBack={title === undefined ? undefined : onClose}>
    {title !== undefined && <ModalHeader title={title} handleClose={onClose} />}
    <ModalBody>
      <View style={styles.content}>
        <Text style={styles.message}>{message}</Text>
        {children}
        <ButtonPrimary size="lg" title={buttonTitle} onPress={onPress} />
      </View>
    </ModalBody>
  </ModalContainer>
);

const styles = StyleSheet.create({
  content: {
    minWidth: SIZES.s_200,
    maxWidth: 0.5 * GAME_PLAY_DIMENSIONS.width,
    gap: SIZES.s_16,
  },
  message: {
    color: '#ffffffCC',
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_18,
    textAlign: 'center',
  },
});
