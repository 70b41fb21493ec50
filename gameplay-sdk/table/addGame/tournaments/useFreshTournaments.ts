import { useEffect } from 'react';
import { quietly } from '@/foundation/http/followRequest';
import { runAt } from '@/foundation/runAt';
import { serverNow } from '@/foundation/serverClock';
import { GamesController } from '../../../engine/GamesController';
import { disposePollTournaments, startPollTournaments } from '../../../host/polls';
import { phaseOf } from '../../../lobby/tournamentRules';
import { useSdkSelector } from '../../../store/hooks';

const aSecond = 1000;

/** Keeps the tournaments fresh while the player looks at them, also where one goes on before the next poll. */
export function useFreshTournaments(areInSight: boolean) {
  useEffect(() => {
    if (!areInSight) return;
    startPollTournaments();
    return disposePollTournaments;
  }, [areInSight]);

  const order = useSdkSelector((state) => state.tournamentReducer.tournamentsOrder);
  const tournaments = useSdkSelector((state) => state.tournamentReducer.tournamentsData);
  useEffect(() => {
    if (!areInSight) return;
    let cancel = () => {};
    const awaitNext = () => {
      const now = serverNow();
      const ends = order
        .map((id) => tournaments[id] && phaseOf(tournaments[id], now)?.moment)
        .filter((moment) => moment !== undefined && moment > now);
      if (ends.length === 0) return;
      // Those that end in the same second are asked for together.
      const next = Math.ceil(Math.min(...(ends as number[])) / aSecond) * aSecond;
      cancel = runAt(next, () => {
        void quietly(() => GamesController.getTournaments());
        awaitNext();
      });
    };
    awaitNext();
    return () => cancel();
  }, [areInSight, order, tournaments]);
}
