import { Modal } from 'react-native';
import type { ModalWindowProps } from './types';
import { useWindowBack } from './useWindowBack';

/** A layer over the whole page. */
export function ModalWindow(props: ModalWindowProps) {
  useWindowBack(props);
  return <Modal transparent>{props.children}</Modal>;
}
