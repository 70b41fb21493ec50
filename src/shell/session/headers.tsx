/*
 * Supplies parts for a screen's header: an empty view, the logo, and a back button that reports
 * the press before it navigates. The button takes the name of its own route from React Navigation,
 * so it works only inside a screen or its header.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { APP_HEADER_LOGO_ASPECT_RATIO } from '@/constants/visual';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS_ACTIONS, NAVIGATION_SCREENS } from '@/core/analytics/events';
import { shellImages } from '@/ui/images/shellImages';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { lookUp } from '@/utils/lookUp';

export const EmptyView = () => <View />;

export const HeaderTitle = () => (
  <Image
    accessibilityLabel="Velquaron"
    source={shellImages.logo}
    style={styles.logo}
    resizeMode="contain"
  />
);

export function HeaderLeft() {
  const navigation = useNavigation();
  const { name } = useRoute();
  const goBack = () => {
    // A route without an entry in NAVIGATION_SCREENS goes unreported, but the way back works all
    // the same.
    const screen = lookUp(NAVIGATION_SCREENS, name);
    if (screen) {
      analyticManager.CleverTapEvents.recordEvent(screen, {
        action: ANALYTIC_EVENTS_ACTIONS.CleverTap.goBack,
      });
    }
    // On the first screen of a stack there may be nothing to go back to; the press then ends with
    // the report.
    if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <TouchableView
      accessibilityLabel="Go back"
      accessibilityRole="button"
      hitSlop={{ top: SIZES.s_10, right: SIZES.s_10, bottom: SIZES.s_10, left: SIZES.s_10 }}
      onPress={goBack}
      style={styles.back}
    >
      <Image source={shellImages.backButtonIcon} style={styles.backIcon} />
    </TouchableView>
  );
}

/**
 * The logo has no width of its own: it follows from the height and the aspect ratio.
 */
const styles = StyleSheet.create({
  logo: { height: SIZES.s_28, aspectRatio: APP_HEADER_LOGO_ASPECT_RATIO, alignSelf: 'center' },
  back: {
    marginLeft: SIZES.s_16,
    borderRadius: SIZES.s_14,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  backIcon: { width: SIZES.s_28, height: SIZES.s_28 },
});
