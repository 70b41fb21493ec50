import { useId, useState } from 'react';
import { Modal } from 'react-native';
import { WindowHeading } from './heading';
import { useLayer } from './layers';
import type { ModalWindowProps } from './types';
import { useWindowBack } from './useWindowBack';

/**
 * A layer over the whole page. The window below keeps the focus until this one has taken its place: a
 * field that wants it from the first moment has to come after that.
 */
export function ModalWindow(props: ModalWindowProps) {
  useWindowBack(props);
  const heading = useId();
  const id = useLayer(!props.isLeaving);
  const [isOnTop, setIsOnTop] = useState(false);
  return (
    // The window itself takes the focus, so that a screen reader begins with its name.
    <Modal
      transparent
      id={id}
      aria-label={props.name}
      aria-labelledby={props.name ? undefined : heading}
      tabIndex={-1}
      onShow={() => setTimeout(() => setIsOnTop(true))}
    >
      <WindowHeading value={heading}>{isOnTop && props.children}</WindowHeading>
    </Modal>
  );
}
