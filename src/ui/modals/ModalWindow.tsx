import type { ReactNode } from 'react';
import { Modal } from 'react-native';

interface ModalWindowProps {
  children: ReactNode;
  onBack: () => void;
}

/** A window over the whole screen, system bars included. */
export function ModalWindow({ children, onBack }: ModalWindowProps) {
  return (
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
}
