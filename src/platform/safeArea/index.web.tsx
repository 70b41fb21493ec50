import { type LayoutRectangle, View, type ViewProps } from 'react-native';
import { useWindowSize } from '../screen/index.web';

// The browser keeps the measures itself, so nothing has to be read before the first drawing.
const clear = {
  paddingTop: 'env(safe-area-inset-top)',
  paddingRight: 'env(safe-area-inset-right)',
  paddingBottom: 'env(safe-area-inset-bottom)',
  paddingLeft: 'env(safe-area-inset-left)',
} as object;

export const SafeArea = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[style, clear]} />
);

/** The part of the screen that neither the notch nor a bar of the system covers. */
export const useClearArea = (): LayoutRectangle => ({ x: 0, y: 0, ...useWindowSize() });

/** A browser makes the page itself smaller for the keyboard. */
export const AboveKeyboard = (props: ViewProps) => <View {...props} />;
