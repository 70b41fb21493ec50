import type { ReactNode } from 'react';

export interface ModalWindowProps {
  children: ReactNode;
  /** For a screen reader, where no heading stands in the window. */
  name?: string;
  /** The back button was pressed; it does nothing else while the window is open. */
  onBack?: () => void;
  /** On its way out the window leaves the back button to what lies below it. */
  isLeaving?: boolean;
}
