import { useEffect, useRef, useState } from 'react';
import { useScreenParameters } from '@/components/useScreenParameters';
import type { ROUTES } from '@/constants/routes';
import { appEventEmitter } from '@/core/appEventEmitter';
import { useAppSelector } from '@/store';
import { getTournamentObjectFromState } from '@/store/selectors';

/**
 * Opens the tournament that a link names, and gives its id. A list that was there before may not have it
 * yet; what the first fresh one lacks is not waited for.
 */
export function useLinkedTournament(): number | undefined {
  const { tournamentsOrder, tournamentsLoading, tournamentsError } = useAppSelector(
    (state) => state.tournamentReducer,
  );
  const params = useScreenParameters<typeof ROUTES.Lobby>();
  const [opened, setOpened] = useState<number>();
  const link = useRef<{ params?: unknown; state: 'new' | 'asked' | 'done' }>({ state: 'done' });
  useEffect(() => {
    if (link.current.params !== params) link.current = { params, state: 'new' };
    const { tournamentId, tournamentFilterType } = params;
    if (!tournamentId || link.current.state === 'done') return;
    const id = tournamentsOrder.find((each) => `${each}` === `${tournamentId}`);
    const filters: readonly unknown[] = (id && getTournamentObjectFromState(id)?.filters) || [];
    if (id !== undefined && filters.includes(tournamentFilterType)) {
      link.current.state = 'done';
      setOpened(id);
      appEventEmitter.emit('showTournamentCardDetails', id);
    } else if (tournamentsLoading) link.current.state = 'asked';
    else if (link.current.state === 'asked' && !tournamentsError) link.current.state = 'done';
  }, [params, tournamentsOrder, tournamentsLoading, tournamentsError]);
  return opened;
}
