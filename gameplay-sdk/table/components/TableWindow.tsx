import { ModalWindow } from '@/platform/modalWindow';
import type { ModalWindowProps } from '@/platform/modalWindow/types';
import { TableFrame } from './TableFrame';

/** A layer over the whole screen, in which everything is as large as on the table below. */
export const TableWindow = ({ children, onBack }: ModalWindowProps) => (
  <ModalWindow onBack={onBack}>
    <TableFrame>{children}</TableFrame>
  </ModalWindow>
);
