/*
 * Lays out the landing page of the help centre: a header with an optional language control, a
 * button that leads to the issue dialog, and a list of common questions. Two dialogs are mounted
 * at the end and driven by separate flags, one kept here and one by the language hook. The issue
 * dialog opens on a press of the button, and also by itself when the player returns to this
 * screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreenParameters } from '@/components/useScreenParameters';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import type { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS, HELP_CENTER_VALUES } from '@/core/analytics/events';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { ButtonPrimary } from '@/ui/Button';
import { FAQsComponent } from '@/ui/FAQsComponent';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { helpCenterImages } from '@/ui/images/helpCenterImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { CallLabel } from '../callMe/CallLabel';
import { useHelpFaqs } from '../useHelpCenterLists';
import { useHelpReport } from '../useHelpReport';
import { IssueSelectModal } from './IssueSelectModal';
import { LanguageControl } from './LanguageControl';
import { LanguageSelectModal } from './LanguageSelectModal';
import { RotatingIssue } from './RotatingIssue';
import { useHelpLanguage } from './useHelpLanguage';

const textKeys = {
  needHelp: 'HelpCenter.LandingScreen.Text.NeedAssistance',
  talkToUs: 'HelpCenter.CTA.Text.TalkToUs',
  faqs: 'HelpCenter.FAQs.Header.Text',
} as const;

const PANEL_COLORS = [COLORS.primary5, COLORS.primary3];

const { SupportLandingPageCTAsClicked, SupportLandingPageScreenLoaded } = ANALYTIC_EVENTS.MixPanel;

/** Where help begins: the way to the player's own matter, and answers for everybody. */
export function HelpCenter() {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const faqs = useHelpFaqs();
  const report = useHelpReport();
  // Owns all that concerns the language: whether the control is offered, whether the question is
  // open, the current choice and its change. This page only passes these on to the control and the
  // dialog.
  const language = useHelpLanguage();
  const [isAsking, setIsAsking] = useState(false);
  // True as soon as the page is scrolled below its top. The header is transparent until then and
  // afterwards keeps its own background, so that content sliding under it does not show through. A
  // pull beyond the top gives a negative offset and leaves it clear.
  const [isScrolled, setIsScrolled] = useState(false);
  const { source = 'Normal' } = useScreenParameters<typeof ROUTES.HelpCenter>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once.
  useEffect(() => report(SupportLandingPageScreenLoaded, { source }), []);
  // Opens the same dialog as the button but without reporting a click, since the player pressed
  // nothing.
  useComingBack(() => setIsAsking(true));

  const talkToUs = () => {
    report(SupportLandingPageCTAsClicked, { action: HELP_CENTER_VALUES.getHelpCTA });
    setIsAsking(true);
  };
  return (
    <FullScreenGradient>
      <PictureBackground source={helpCenterImages.hcHeaderBackground} style={styles.background} />
      <Header
        title="AboutUs.Header.HelpCenter"
        source={HELP_CENTER_SOURCE}
        headerContainerStyle={[styles.header, !isScrolled && styles.clear]}
        renderRightComponent={
          language.isOffered ? (
            <LanguageControl isNew={language.isNew} onPress={language.ask} />
          ) : null
        }
      />
      <ScrollView
        contentContainerStyle={styles.page}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
      >
        <View style={styles.top}>
          <Image
            source={helpCenterImages.customerSupport}
            resizeMode="contain"
            style={styles.picture}
          />
          <Text style={styles.needHelp}>{texts.needHelp}</Text>
          <RotatingIssue />
          <View style={styles.action}>
            <ButtonPrimary
              size="xxxlg"
              fullWidth
              onPress={talkToUs}
              renderTitle={() => <CallLabel text={texts.talkToUs} />}
            />
          </View>
        </View>
        <Gradient colors={PANEL_COLORS} style={styles.panel}>
          <Text weight="bold" accessibilityRole="header" style={styles.faqs}>
            {texts.faqs}
          </Text>
          <FAQsComponent FAQsData={faqs} source={HELP_CENTER_SOURCE} useGradient={false} />
        </Gradient>
      </ScrollView>
      <IssueSelectModal isVisible={isAsking} handleClose={() => setIsAsking(false)} />
      <LanguageSelectModal
        isVisible={language.isAsking}
        selectedLang={language.current}
        onSelect={language.choose}
        onLoad={language.reportQuestion}
      />
    </FullScreenGradient>
  );
}

/** Whoever comes back from one matter may have another. */
function useComingBack(onReturn: () => void): void {
  // Holds the callback of the first render and is not renewed, so a callback given here must not
  // depend on later props or state. The one above only calls a state setter, which stays the same
  // for the life of the component.
  const latest = useRef(onReturn);
  const wasShown = useRef(false);
  useFocusEffect(
    useCallback(() => {
      // The check has to come before the flag is set. At the first focus the flag is false and
      // nothing is called; at the second it is true and the callback runs. In the opposite order
      // the dialog would open at the first visit.
      if (wasShown.current) latest.current();
      wasShown.current = true;
    }, []),
  );
}

/**
 * The background is drawn first and positioned absolutely, so the rest lies over it. Page and
 * panel both grow, which lets the panel reach the bottom of the screen even when there are few
 * questions.
 */
const styles = StyleSheet.create({
  // The tooltip of the language hangs over what follows.
  header: { zIndex: 1 },
  clear: { backgroundColor: 'transparent' },
  background: { position: 'absolute', top: 0, left: 0, right: 0, height: '70%' },
  page: { flexGrow: 1 },
  top: { alignItems: 'center', padding: SIZES.s_16 },
  picture: { width: SIZES.s_64, height: SIZES.s_64 },
  needHelp: { marginTop: SIZES.s_12, color: COLORS.white, fontSize: SIZES.s_16 },
  action: { alignSelf: 'stretch', flexDirection: 'row', marginTop: SIZES.s_16 },
  panel: {
    flexGrow: 1,
    paddingTop: SIZES.s_16,
    borderTopLeftRadius: SIZES.s_20,
    borderTopRightRadius: SIZES.s_20,
  },
  faqs: { paddingHorizontal: SIZES.s_16, color: COLORS.white, fontSize: SIZES.s_16 },
});
