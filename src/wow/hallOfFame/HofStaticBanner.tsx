/*
 * Shows a picture that works as a button: a press opens the event's screen and then reports the
 * press. It takes no props, as target and picture are fixed.
 */
import { Image, StyleSheet } from 'react-native';
import { ROUTES } from '@/constants/routes';
import { HOF_BANNER } from '@/constants/webAddresses';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { TouchableView } from '@/ui/TouchableView';
import { SIZES } from '@/ui/theme';
import { openScreen } from '@/utils/openScreen';

const open = () => {
  openScreen(ROUTES.WOW);
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.wowHallOfFamePageBannerClicked);
};

/** Leads on to the event. */
export const HofStaticBanner = () => (
  <TouchableView
    accessibilityLabel="WOW"
    accessibilityRole="button"
    onPress={open}
    style={styles.banner}
  >
    <Image source={{ uri: HOF_BANNER }} style={styles.picture} />
  </TouchableView>
);

/**
 * A picture from the network takes no size from its source, so both sides are set here. The width
 * is 4.1 times the height, 328 for 80.
 */
const styles = StyleSheet.create({
  banner: { alignSelf: 'center', borderRadius: SIZES.s_12, overflow: 'hidden' },
  picture: { width: SIZES.s_80 * 4.1, height: SIZES.s_80 },
});
