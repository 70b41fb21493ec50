import { Image, ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { AppFlavor } from '@/constants/appIdentity';
import { ROUTES } from '@/constants/routes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { buildConfig } from '@/platform/build';
import { useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { VQContentGradient } from '@/ui/VQContentGradient';

const textKeys = {
  hello: 'AboutUs.Text.Hello',
  aboutUs: 'AboutUs.Text.AboutUs',
  terms: 'AboutUs.Label.TermsConditions',
  privacy: 'AboutUs.Label.PrivacyPolicy',
} as const;

const { SupportTNC, SupportPrivacyPolicy } = ANALYTIC_EVENTS.MixPanel;

const terms = { text: 'terms', route: ROUTES.TermsAndConditions, event: SupportTNC } as const;
const privacy = {
  text: 'privacy',
  route: ROUTES.PrivacyPolicy,
  event: SupportPrivacyPolicy,
} as const;
const links = buildConfig.FLAVOR === AppFlavor.cash ? [terms, privacy] : [privacy];

export function AboutUs() {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const name = useAppSelector((state) => state.userDetailsReducer.userDetails.displayName);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ImageBackground source={appImages.backgroundPattern} style={styles.band}>
        <Image source={appImages.logoWithIcon} resizeMode="contain" style={styles.logo} />
      </ImageBackground>
      <VQContentGradient>
        <View style={styles.content}>
          <Text style={styles.greeting}>
            {texts.hello}
            {name || 'Rummy Player'}
          </Text>
          <Text weight="regular" style={styles.text}>
            {texts.aboutUs}
          </Text>
          {links.map(({ text, route, event }) => (
            <TouchableView
              key={route}
              accessibilityRole="button"
              onPress={() => {
                tellMixPanel(event);
                openScreen(route);
              }}
              style={styles.link}
            >
              <Text style={styles.label}>{texts[text]}</Text>
              <Image source={appImages.chevronRightWhite} style={styles.arrow} />
            </TouchableView>
          ))}
        </View>
      </VQContentGradient>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: SIZES.s_24 },
  band: { height: SIZES.s_150, alignItems: 'center', justifyContent: 'center' },
  logo: { height: '70%', aspectRatio: 2 },
  content: { gap: SIZES.s_16, padding: SIZES.s_16 },
  greeting: { color: COLORS.white, fontSize: SIZES.s_16 },
  text: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_12 * 1.4,
  },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
    padding: SIZES.s_16,
  },
  label: { color: COLORS.white, fontSize: SIZES.s_14 },
  arrow: { width: SIZES.s_16, height: SIZES.s_16 },
});
