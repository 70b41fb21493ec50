import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { appEventEmitter } from '@/core/appEventEmitter';
import { useAppSelector } from '@/store';
import { getTournamentObjectFromState } from '@/store/selectors';

/** They come from links, so each may be anything. */
interface LinkParameters {
  tournamentId?: unknown;
  tournamentFilterType?: unknown;
}

/** Opens the tournament that a link names, once the list is there, and gives its id. */
export function useLinkedTournament(): number | undefined {
  const order = useAppSelector((state) => state.tournamentReducer.tournamentsOrder);
  const { params } = useRoute();
  const [opened, setOpened] = useState<{ params: unknown; id: number }>();
  useEffect(() => {
    const { tournamentId, tournamentFilterType } = (params ?? {}) as LinkParameters;
    if (!tournamentId || order.length === 0 || opened?.params === params) return;
    const id = order.find((each) => `${each}` === `${tournamentId}`);
    const filters: readonly unknown[] = (id && getTournamentObjectFromState(id)?.filters) || [];
    if (id === undefined || !filters.includes(tournamentFilterType)) return;
    setOpened({ params, id });
    appEventEmitter.emit('showTournamentCardDetails', id);
  }, [params, order, opened]);
  return opened?.id;
}
