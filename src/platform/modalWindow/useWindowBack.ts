import { useBackButton } from '../backButton';
import type { ModalWindowProps } from './types';

/** Windows are asked in the order of opening, the newest first. */
export const useWindowBack = ({ onBack, isLeaving = false }: ModalWindowProps) =>
  useBackButton(() => {
    if (!isLeaving) onBack?.();
    return !isLeaving;
  });
