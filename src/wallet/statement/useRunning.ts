import { useAppSelector } from '@/store';
import { getCurrentTimeStamp } from '@/utils/time';
import type { Running } from './results';

/** The tables and tournaments that the entries of the statement may still be in. */
export const useRunning = (): Running => ({
  joinedGames: useAppSelector((state) => state.joinedGamesReducer.joinedGames),
  tournaments: useAppSelector((state) => state.tournamentReducer.tournamentsData),
  now: getCurrentTimeStamp(),
});
