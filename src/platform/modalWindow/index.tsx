import { Modal } from 'react-native';
import { pressBackButton } from '../backButton';
import { ToastLayer } from '../toast/ToastLayer';
import { useOpenWindow } from './openWindows';
import type { ModalWindowProps } from './types';
import { useWindowBack } from './useWindowBack';

export { isWindowOpen } from './openWindows';

/** A window over the whole screen, system bars included. */
export function ModalWindow(props: ModalWindowProps) {
  useOpenWindow();
  useWindowBack(props);
  return (
    <Modal
      transparent
      hardwareAccelerated
      navigationBarTranslucent
      statusBarTranslucent
      // The system tells only the uppermost window. One that leaves passes the press on.
      onRequestClose={props.isLeaving ? pressBackButton : props.onBack}
    >
      <ToastLayer isWindow isLeaving={props.isLeaving}>
        {props.children}
      </ToastLayer>
    </Modal>
  );
}
