import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { COLORS, SIZES } from '../theme';
import { BottomDrawer, type BottomDrawerProps } from './BottomDrawer';

const SWIPE_DISTANCE = 200;

interface BottomSheetProps extends BottomDrawerProps {
  scrollContainerStyle?: StyleProp<ViewStyle>;
  /** A picture that stands on the upper edge. */
  emblem?: ReactNode;
}

/** The standard sheet for choices, details and questions. Of low importance, it can be swiped away. */
export function BottomSheet({
  scrollContainerStyle,
  modalImportance = MODAL_IMPORTANCE.low,
  handleClose,
  emblem,
  ...rest
}: BottomSheetProps) {
  const canBeSwipedAway = modalImportance === MODAL_IMPORTANCE.low;
  return (
    <BottomDrawer
      swipeDirection="down"
      swipeThreshold={SWIPE_DISTANCE}
      onSwipeComplete={() => {
        if (canBeSwipedAway) handleClose?.();
      }}
      {...rest}
      handleClose={handleClose}
      modalImportance={modalImportance}
      header={
        emblem ? (
          <View style={styles.emblem}>{emblem}</View>
        ) : canBeSwipedAway ? (
          <View style={styles.grip} />
        ) : null
      }
      scrollStyle={scrollContainerStyle}
      footerLift={SIZES.s_16}
    />
  );
}

const styles = StyleSheet.create({
  // Half of it above the edge, whatever its height.
  emblem: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    transform: [{ translateY: '-50%' }],
  },
  grip: {
    position: 'absolute',
    top: SIZES.s_6,
    alignSelf: 'center',
    width: SIZES.s_36,
    height: SIZES.s_4,
    borderRadius: SIZES.s_2,
    backgroundColor: COLORS.whiteAccentWithOpacity20,
  },
});
