import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { useBackButton } from '@/platform/backButton';

interface ModalWindowProps {
  children: ReactNode;
  onBack: () => void;
}

/** A layer over the whole page. The page's back button is asked in the order of opening. */
export function ModalWindow({ children, onBack }: ModalWindowProps) {
  useBackButton(() => {
    onBack();
    return true;
  });
  return <Modal transparent>{children}</Modal>;
}
