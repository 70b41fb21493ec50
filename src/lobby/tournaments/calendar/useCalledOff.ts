/*
 * Drops the game reminders of cancelled tournaments that the player had joined. The selector
 * returns the ids as one string, so the effect runs when the ids change, not whenever a poll
 * brings new objects.
 */
import {
  TOURNAMENT_CALENDAR_EVENTS_TYPES,
  TOURNAMENT_STATUS_MAP,
  type TournamentRecord,
} from '@gameplay-sdk';
import { useEffect } from 'react';
import { useAppSelector } from '@/store';
import { forgetInCalendar } from './reminders';

/**
 * A position of -1 is no place, and a missing userStatus compares as false too.
 */
const isCalledOff = ({ status, userStatus }: TournamentRecord): boolean =>
  status > TOURNAMENT_STATUS_MAP.CLOSED && userStatus?.waitlistPosition >= 0;

/** The phone's calendar must not call a player to a tournament that will not be played. */
export function useCalledOff(): void {
  const calledOff = useAppSelector(({ tournamentReducer: { tournamentsData } }) =>
    Object.keys(tournamentsData)
      .filter((id) => isCalledOff(tournamentsData[id] as TournamentRecord))
      .join(),
  );
  useEffect(() => {
    const { tournamentGameStarts } = TOURNAMENT_CALENDAR_EVENTS_TYPES;
    // Splitting an empty string yields one empty entry, which would become tournament 0 if it were
    // not filtered out.
    const ids = calledOff.split(',').filter(Boolean);
    for (const id of ids) void forgetInCalendar(Number(id), tournamentGameStarts);
  }, [calledOff]);
}
