import { type ReactNode, useEffect, useState } from 'react';
import { useSdkSelector } from '../../../store/hooks';
import { type UiEvents, uiBus } from '../../events';
import { TournamentCardDetails } from './TournamentCardDetails';
import { TournamentFAQs } from './TournamentFAQs';

interface Opened {
  /** A tournament whose details are open. */
  id?: number;
  faqs?: UiEvents['showTournamentFAQs'];
}

/** What stands in the place of the sheet's tabs: all about one tournament, or answers to questions. */
export function useTournamentPage(): ReactNode {
  const [{ id, faqs }, open] = useState<Opened>({});
  useEffect(() => {
    const stops = [
      uiBus.on('showTournamentCardDetails', (tournamentId) => open({ id: tournamentId })),
      uiBus.on('closeTournamentCardDetails', () => open({})),
      uiBus.on('showTournamentFAQs', (questions) => open({ faqs: questions })),
      uiBus.on('hideTournamentFAQs', (tournamentId) => open({ id: tournamentId })),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  const isListed = useSdkSelector(
    (state) => id !== undefined && state.tournamentReducer.tournamentsOrder.includes(id),
  );
  // It stays closed when a later list has it again.
  if (id !== undefined && !isListed) open({});
  if (faqs) return <TournamentFAQs faqData={faqs} />;
  return isListed && id !== undefined ? <TournamentCardDetails key={id} id={id} /> : null;
}
