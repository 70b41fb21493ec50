import { MODAL_IMPORTANCE } from '@/constants/tooltips';

export type ModalImportance = (typeof MODAL_IMPORTANCE)[keyof typeof MODAL_IMPORTANCE];

/** Closes only what matters little. Tells whether it did. */
export function handleModalBackDropPress(
  importance: ModalImportance,
  handleClose?: () => void,
): boolean {
  if (!handleClose || importance !== MODAL_IMPORTANCE.low) return false;
  handleClose();
  return true;
}

/** Closes all but what needs an answer. Tells whether it did. */
export function handleModalBackButtonPress(
  importance: ModalImportance,
  handleClose?: () => void,
): boolean {
  if (!handleClose || importance > MODAL_IMPORTANCE.medium) return false;
  handleClose();
  return true;
}
