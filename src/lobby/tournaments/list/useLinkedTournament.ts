import { useEffect, useState } from 'react';
import { useScreenParameters } from '@/components/useScreenParameters';
import type { ROUTES } from '@/constants/routes';
import { appEventEmitter } from '@/core/appEventEmitter';
import { useAppSelector } from '@/store';
import { getTournamentObjectFromState } from '@/store/selectors';

/** Opens the tournament that a link names, once the list is there, and gives its id. */
export function useLinkedTournament(): number | undefined {
  const order = useAppSelector((state) => state.tournamentReducer.tournamentsOrder);
  const params = useScreenParameters<typeof ROUTES.Lobby>();
  const [opened, setOpened] = useState<{ params: unknown; id: number }>();
  useEffect(() => {
    const { tournamentId, tournamentFilterType } = params;
    if (!tournamentId || order.length === 0 || opened?.params === params) return;
    const id = order.find((each) => `${each}` === `${tournamentId}`);
    const filters: readonly unknown[] = (id && getTournamentObjectFromState(id)?.filters) || [];
    if (id === undefined || !filters.includes(tournamentFilterType)) return;
    setOpened({ params, id });
    appEventEmitter.emit('showTournamentCardDetails', id);
  }, [params, order, opened]);
  return opened?.id;
}
