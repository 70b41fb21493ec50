import { useSdkSelector } from '../../../store/hooks';
import type { TournamentRecord } from '../../../store/records/tournaments';

/** A tournament as the last list told of it; its record changes only with what is in it. */
export const useTournament = (id: number): TournamentRecord | undefined =>
  useSdkSelector((state) => state.tournamentReducer.tournamentsData[id]);
