import { useEffect, useState } from 'react';
import { GamesController } from '../../../engine/GamesController';
import { useSdkSelector } from '../../../store/hooks';

/** Then the player is told how to go on without it. */
const awaitedMs = 10_000;

/**
 * Whoever was moved on sees their next table, also when the news of it got lost: the list of their tables
 * names it in place of the one on screen. Tells whether it is still to come.
 */
export function useFollowingTable(tableId: number): boolean {
  const joinedGames = useSdkSelector((state) => state.joinedGamesReducer.joinedGames) ?? {};
  const [before, setBefore] = useState({ tableId: 0, joinedGames });
  const sitsHere = tableId in joinedGames;
  if (sitsHere && (before.tableId !== tableId || before.joinedGames !== joinedGames)) {
    setBefore({ tableId, joinedGames });
  }
  const isGone = !sitsHere && before.tableId === tableId;
  const following = Object.keys(joinedGames).find((id) => isGone && !(id in before.joinedGames));
  const hasCome = useSdkSelector(
    ({ gamePlayReducer: { tables } }) => tables[Number(following)]?.hasLeftTable === false,
  );
  useEffect(() => {
    if (hasCome) GamesController.setCurrentTableId(Number(following));
  }, [hasCome, following]);
  const [givenUp, giveUp] = useState<string>();
  useEffect(() => {
    if (!following) return undefined;
    const timer = setTimeout(() => giveUp(following), awaitedMs);
    return () => clearTimeout(timer);
  }, [following]);
  return following !== undefined && following !== givenUp;
}
