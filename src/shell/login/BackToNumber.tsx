/*
 * Draws the round back button of the code screen; a press is reported to analytics first and then
 * handed to onPress.
 */
import { Image, StyleSheet } from 'react-native';
import { ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { shellImages } from '@/ui/images/shellImages';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { reportAction } from './code/redeemCode';

/** Leads from the code back to the number that it was sent to. */
export function BackToNumber({ onPress }: { onPress: () => void }) {
  const goBack = () => {
    reportAction(ANALYTIC_EVENTS_ACTIONS.CleverTap.goBack);
    onPress();
  };
  return (
    <TouchableView
      accessibilityLabel="Go back"
      accessibilityRole="button"
      hitSlop={SIZES.s_10}
      onPress={goBack}
      style={styles.back}
    >
      <Image source={shellImages.backButtonIcon} style={styles.icon} />
    </TouchableView>
  );
}

/**
 * Absolute, so that the button takes no room in the login header and the logo stays centred; with
 * no top or bottom given, the header's centring also places it vertically.
 */
const styles = StyleSheet.create({
  back: {
    position: 'absolute',
    left: SIZES.s_16,
    borderRadius: SIZES.s_14,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  icon: { width: SIZES.s_28, height: SIZES.s_28 },
});
