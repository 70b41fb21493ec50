/*
 * Gives a component a function that records the click, closes the details sheet and opens the FAQ
 * screen for a tournament. The heading and type sent along come from the tournament's kind, the
 * commission text from the tournament itself.
 */
import { commissionText, faqKindOf, type TournamentRecord } from '@gameplay-sdk';
import { useOpenScreen } from '@/components/useOpenScreen';
import { TOURNAMENT_FAQ_DETAILS } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';

/** Leads to what players ask about a tournament of its kind. From there the details open again. */
export function useOpenFaqs(id: number) {
  const openScreen = useOpenScreen();
  // The tournament is passed at the press, not to the hook, so `TournamentCardDetails` can call
  // the hook before it knows whether there is a tournament.
  return (tournament: TournamentRecord) => {
    const { groupId, tournamentGroupTypeId: groupType } = tournament;
    const { header, faqKey: tournamentType } = TOURNAMENT_FAQ_DETAILS[faqKindOf(tournament)];
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.TournamentFAQsClicked, {
      tournamentId: id,
      groupId,
      groupType,
      from: 'lobby',
    });
    appEventEmitter.emit('closeTournamentCardDetails');
    const commission = commissionText(tournament);
    openScreen(ROUTES.TournamentFAQs, {
      data: { header, tournamentType, commission, tournamentId: id },
    });
  };
}
