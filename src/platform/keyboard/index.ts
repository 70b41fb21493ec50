import { Keyboard } from 'react-native';

/** Tells where the keyboard's top edge is on the screen; 0 once it is gone. */
export function onKeyboardMove(listener: (top: number) => void): () => void {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      listener(endCoordinates.screenY),
    ),
    Keyboard.addListener('keyboardDidHide', () => listener(0)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
