/*
 * Renders a link to the questions about a tournament, if the app's configuration offers it. A
 * press records the click, closes the details by an app event and opens the FAQ screen with the
 * texts that fit the tournament's kind. The id travels with the navigation data, so that screen
 * knows which tournament it was opened from.
 */
import { commissionText, faqKindOf, type TournamentRecord } from '@gameplay-sdk';
import { Image, StyleSheet } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { TOURNAMENT_FAQ_DETAILS } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { TournamentIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = { faqs: 'Global.FAQs' } as const;

/** Leads to what players ask about a tournament of this kind. From there the details open again. */
export function FaqLink({ id, tournament }: { id: number; tournament: TournamentRecord }) {
  const { faqs } = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  // `!!` turns a missing setting into false, so the link stays hidden until the configuration
  // switches it on.
  const isOffered = useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.tournamentComplianceDetailsEnabled,
  );
  // This return must stay below the hooks: React needs the same hooks in the same order when the
  // setting changes between renders.
  if (!isOffered) return null;
  const open = () => {
    const { groupId, tournamentGroupTypeId: groupType } = tournament;
    // The kind decides both the screen's heading and the key that it receives as `tournamentType`.
    // A kind without a row in `TOURNAMENT_FAQ_DETAILS` would throw here, before the click is
    // recorded.
    const { header, faqKey: tournamentType } = TOURNAMENT_FAQ_DETAILS[faqKindOf(tournament)];
    analyticManager.MixPanelEvents.recordEventMixPanel(
      ANALYTIC_EVENTS.MixPanel.TournamentFAQsClicked,
      { tournamentId: id, groupId, groupType, from: 'lobby' },
    );
    // `DetailsSheet` listens for this and hides itself. It comes before the navigation so that the
    // sheet doesn't lie over the FAQ screen.
    appEventEmitter.emit('closeTournamentCardDetails');
    const commission = commissionText(tournament);
    openScreen(ROUTES.TournamentFAQs, {
      data: { header, tournamentType, commission, tournamentId: id },
    });
  };
  return (
    <TouchableView accessibilityRole="link" hitSlop={SIZES.s_10} onPress={open} style={styles.link}>
      <Image source={TournamentIcons.questionMarkBlue} style={styles.icon} />
      <Text style={styles.text}>{faqs}</Text>
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  icon: { width: SIZES.s_14, height: SIZES.s_14 },
  text: {
    color: COLORS.tnc,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_16,
    textDecorationLine: 'underline',
  },
});
