import { Image, StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { AppFlavor } from '@/constants/appIdentity';
import { ROUTES } from '@/constants/routes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { buildConfig } from '@/platform/build';
import { Gradient } from '@/platform/gradient';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

const FAQ_CATEGORIES_GRADIENT_COLORS = ['#9E9E9E22', '#FFFFFF12'];

const textKeys = {
  heading: 'MyProfile.Label.FAQ',
  certificate: 'MyProfile.Label.FAQItemRNGCertificate',
  howToPlay: 'MyProfile.Label.FAQItemHowToPlay',
  fairPlay: 'MyProfile.Label.FAQItemFairPlayPolicy',
} as const;

const { MixPanel } = ANALYTIC_EVENTS;

const howToPlay = {
  text: 'howToPlay',
  icon: appImages.howToPlayIcon,
  route: ROUTES.HowToPlay,
  event: MixPanel.SupportHowToPlayClick,
} as const;
const fairPlay = {
  text: 'fairPlay',
  icon: appImages.fairPlayIcon,
  route: ROUTES.FairPlayPolicy,
  event: MixPanel.SupportFairPlayPolicyClick,
} as const;
const certificate = {
  text: 'certificate',
  icon: appImages.rngIcon,
  route: ROUTES.RNGCertificate,
  event: MixPanel.SupportRNGCertificationClick,
} as const;

const entries =
  buildConfig.FLAVOR === AppFlavor.cash
    ? [certificate, howToPlay, fairPlay]
    : [howToPlay, fairPlay];

/** What players ask most. */
export function FaqCategories() {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  return (
    <Gradient colors={FAQ_CATEGORIES_GRADIENT_COLORS} style={styles.block}>
      <Text weight="bold" accessibilityRole="header" style={styles.heading}>
        {texts.heading}
      </Text>
      <View style={styles.entries}>
        {entries.map(({ text, icon, route, event }) => (
          <TouchableView
            key={text}
            accessibilityRole="button"
            onPress={() => {
              openScreen(route);
              tellMixPanel(event);
            }}
            style={styles.entry}
          >
            <Image source={icon} style={styles.icon} resizeMode="contain" />
            <Text style={styles.text}>{texts[text]}</Text>
          </TouchableView>
        ))}
      </View>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  block: { gap: SIZES.s_8, padding: SIZES.s_12, borderRadius: SIZES.s_8 },
  heading: { color: COLORS.white, fontSize: SIZES.s_14 },
  entries: { flexDirection: 'row', gap: SIZES.s_8 },
  entry: { flex: 1, alignItems: 'center', gap: SIZES.s_6, paddingVertical: SIZES.s_4 },
  icon: { width: SIZES.s_28, height: SIZES.s_28 },
  text: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_11, textAlign: 'center' },
});
