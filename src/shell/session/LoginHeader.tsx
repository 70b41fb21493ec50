/*
 * Draws a bar with the logo in its centre and, if onBack is given, a back button at its left. The
 * button records the press before it calls onBack, so a caller handles only the way back.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ROUTES } from '@/constants/routes';
import { APP_BG_GRADIENT_COLORS, APP_HEADER_LOGO_ASPECT_RATIO } from '@/constants/visual';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS_ACTIONS, NAVIGATION_SCREENS } from '@/core/analytics/events';
import { shellImages } from '@/ui/images/shellImages';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

/** The logo over each screen of the login, and the way back where there is one. */
export function LoginHeader({ onBack }: { onBack?: () => void }) {
  return (
    <View style={styles.header}>
      <Image
        accessibilityLabel="Velquaron"
        source={shellImages.logo}
        style={styles.logo}
        resizeMode="contain"
      />
      {onBack ? <BackButton onPress={onBack} /> : null}
    </View>
  );
}

function BackButton({ onPress }: { onPress: () => void }) {
  const goBack = () => {
    // Recorded under the OTP screen's name whichever screen passes onBack; another screen with a
    // way back would need its own name here.
    analyticManager.CleverTapEvents.recordEvent(NAVIGATION_SCREENS[ROUTES.OTPScreen], {
      action: ANALYTIC_EVENTS_ACTIONS.CleverTap.goBack,
    });
    onPress();
  };
  return (
    <TouchableView
      accessibilityLabel="Go back"
      accessibilityRole="button"
      hitSlop={reach}
      onPress={goBack}
      style={styles.back}
    >
      <Image source={shellImages.backButtonIcon} style={styles.backIcon} />
    </TouchableView>
  );
}

/**
 * Extends the touch area by s_10 past each edge of the icon. It may stand below BackButton because
 * it is read only when that renders, after the module has loaded.
 */
const reach = { top: SIZES.s_10, right: SIZES.s_10, bottom: SIZES.s_10, left: SIZES.s_10 };

/**
 * The back button is positioned absolutely, so the logo stays centred with or without it. It has
 * no top, which leaves its height in the bar to the header's justifyContent.
 */
const styles = StyleSheet.create({
  header: {
    height: SIZES.s_60,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_BG_GRADIENT_COLORS[0],
  },
  logo: { width: SIZES.s_28 * APP_HEADER_LOGO_ASPECT_RATIO, height: SIZES.s_28 },
  back: {
    position: 'absolute',
    left: SIZES.s_16,
    borderRadius: SIZES.s_14,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  backIcon: { width: SIZES.s_28, height: SIZES.s_28 },
});
