/*
 * Passes a caller's props on to BottomDrawer with side padding, a lift for the footer and a
 * downward swipe as additions.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { BottomDrawer, type BottomDrawerProps } from './modals/BottomDrawer';
import { SIZES } from './theme';

const SWIPE_DISTANCE = 200;

interface BottomSheetProps extends BottomDrawerProps {
  scrollContainerStyle?: StyleProp<ViewStyle>;
}

/** The standard sheet for choices, details and questions. Of low importance, it can be swiped away. */
export function BottomSheet({
  scrollContainerStyle,
  containerStyle,
  modalImportance = MODAL_IMPORTANCE.low,
  handleClose,
  ...rest
}: BottomSheetProps) {
  // The caller's remaining props come after the swipe settings and can replace them. What follows
  // them cannot be replaced, though containerStyle is merged over the padding.
  return (
    <BottomDrawer
      swipeDirection="down"
      swipeThreshold={SWIPE_DISTANCE}
      onSwipeComplete={() => {
        // The swipe is set up at every importance, but at others than low its end calls nothing
        // here.
        if (modalImportance === MODAL_IMPORTANCE.low) handleClose?.();
      }}
      {...rest}
      handleClose={handleClose}
      modalImportance={modalImportance}
      containerStyle={[styles.body, containerStyle]}
      scrollStyle={scrollContainerStyle}
      footerLift={SIZES.s_16}
    />
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: SIZES.s_16 },
});
