import { useState } from 'react';
import { Modal } from 'react-native';
import type { ModalWindowProps } from './types';
import { useWindowBack } from './useWindowBack';

/**
 * A layer over the whole page. The window below keeps the focus until this one has taken its place: a
 * field that wants it from the first moment has to come after that.
 */
export function ModalWindow(props: ModalWindowProps) {
  useWindowBack(props);
  const [isOnTop, setIsOnTop] = useState(false);
  return (
    <Modal transparent onShow={() => setTimeout(() => setIsOnTop(true))}>
      {isOnTop && props.children}
    </Modal>
  );
}
