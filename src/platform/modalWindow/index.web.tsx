import { useId } from 'react';
import { Modal } from 'react-native';
import { WindowHeading } from './heading';
import { useLayer } from './layers';
import type { ModalWindowProps } from './types';
import { useWindowBack } from './useWindowBack';

/** A layer over the whole page. */
export function ModalWindow(props: ModalWindowProps) {
  useWindowBack(props);
  const heading = useId();
  const id = useLayer(!props.isLeaving);
  return (
    // The window itself takes the focus, so that a screen reader begins with its name.
    <Modal transparent id={id} aria-labelledby={heading} tabIndex={-1}>
      <WindowHeading value={heading}>{props.children}</WindowHeading>
    </Modal>
  );
}
