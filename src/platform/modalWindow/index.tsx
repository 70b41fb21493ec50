import { Modal } from 'react-native';
import type { ModalWindowProps } from './types';

/** A window over the whole screen, system bars included. */
export const ModalWindow = ({ children, onBack }: ModalWindowProps) => (
  <Modal
    transparent
    hardwareAccelerated
    navigationBarTranslucent
    statusBarTranslucent
    onRequestClose={onBack}
  >
    {children}
  </Modal>
);
