import { Modal } from 'react-native';
import { useBackButton } from '../backButton/index.web';
import type { ModalWindowProps } from './types';

/** A layer over the whole page. The page's back button is asked in the order of opening. */
export function ModalWindow({ children, onBack }: ModalWindowProps) {
  useBackButton(() => {
    onBack?.();
    return true;
  });
  return <Modal transparent>{children}</Modal>;
}
