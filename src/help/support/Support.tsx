/*
 * Shows the support contacts, a link to the FAQ in one build flavor, and the feedback form. The
 * email address and the phone number come from the text resources, so they are changed there and
 * not in this code. The form keeps its own state and needs nothing from this screen.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { ContactLink } from '@/components/ContactLink';
import { useOpenScreen } from '@/components/useOpenScreen';
import { AppFlavor } from '@/constants/appIdentity';
import { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';
import { buildConfig } from '@/platform/build';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { appImages } from '@/ui/images/appImages';
import { MenuRow } from '@/ui/MenuRow';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { FeedbackForm } from './FeedbackForm';

const textKeys = {
  emailUs: 'Support.Text.EmailUs',
  email: 'Support.Text.EmailId',
  callUs: 'Support.Text.CallUs',
  phone: 'Support.Text.CallUsNumber',
  timings: 'Support.Text.SupportTimings',
  faqs: 'Support.Text.FAQHeader',
  faqsDetails: 'Support.Text.FAQDetails',
} as const;

/**
 * Worked out once when the module loads, as the flavor is fixed for a build. It hides only the
 * row: the FAQ route is registered either way.
 */
const hasFaqs = buildConfig.FLAVOR === AppFlavor.cash;

/** The ways to reach us, and a place to say what could be better. */
export function Support() {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  // With taps set to "handled", a press on the submit button works while the keyboard is open. By
  // default the first tap would only close the keyboard.
  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <Contact label={texts.emailUs} way={texts.email} timings={texts.timings} />
        <Contact label={texts.callUs} way={texts.phone} timings={texts.timings} />
        {hasFaqs ? (
          <MenuRow
            title={texts.faqs}
            details={texts.faqsDetails}
            icon={<Image source={appImages.faqIcon} resizeMode="contain" style={styles.icon} />}
            onPress={() => openScreen(ROUTES.FAQ)}
          />
        ) : null}
        <FeedbackForm />
      </ScrollView>
    </FullScreenGradient>
  );
}

/**
 * One contact with its label above the link and the opening hours beside them. The left column
 * takes the free width, so a long address does not push the hours out of the row.
 */
const Contact = ({ label, way, timings }: { label: string; way: string; timings: string }) => (
  <View style={styles.contact}>
    <View style={styles.way}>
      <Text style={styles.dimmed}>{label}</Text>
      <ContactLink text={way} size={SIZES.s_14} />
    </View>
    <Text style={styles.dimmed}>{timings}</Text>
  </View>
);

/**
 * The page may grow to the full height of the scroll view, which lets the feedback form, itself
 * set to grow, fill what the rows above leave free.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: SIZES.s_8, padding: SIZES.s_16 },
  icon: { width: SIZES.s_24, height: SIZES.s_24 },
  contact: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  way: { flex: 1, gap: SIZES.s_4 },
  dimmed: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
});
