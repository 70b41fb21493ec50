import { StyleSheet } from 'react-native';
import type { BottomDrawerProps } from './BottomDrawer';
import { BottomSheetScrollable } from './BottomSheetScrollable';

type BareSheetProps = Pick<BottomDrawerProps, 'isVisible' | 'handleClose' | 'children'>;

/** A sheet that its content fills to the edges, with buttons of its own. */
export const BareSheet = (props: BareSheetProps) => (
  <BottomSheetScrollable
    {...props}
    actions={() => null}
    containerStyle={styles.sheet}
    scrollViewContainerStyle={styles.content}
  />
);

const styles = StyleSheet.create({
  sheet: { overflow: 'hidden', paddingTop: 0 },
  content: { marginBottom: 0, paddingHorizontal: 0 },
});
