import type { TournamentRecord } from '@gameplay-sdk';
import { useAppSelector } from '@/store';

/** A tournament as the last list told of it; its record changes only with what is in it. */
export const useTournament = (id: number): TournamentRecord | undefined =>
  useAppSelector((state) => state.tournamentReducer.tournamentsData[id]);
