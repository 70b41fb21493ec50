/*
 * Derives the game and table size from the store, fills gaps from the first game on offer, and
 * writes only the missing parts back in an effect.
 */
import { useGames } from '@gameplay-sdk';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/store';
import { setCurrentGameType, setCurrentGameVariant } from '../lobbyActions';

/** The practice app shows all kinds of rummy at once, and opens with the first size of a table. */
export function usePracticeChoice() {
  const dispatch = useAppDispatch();
  const games = useGames('practice');
  const type = useAppSelector((state) => state.lobbyReducer.currentGameType);
  const chosen = useAppSelector((state) => state.lobbyReducer.currentGameVariant);
  const game = games.find((each) => each.type === type) ?? games[0];
  const players = chosen || game?.playerCounts[0];

  // While no games are loaded both stay undefined and nothing is written. Once both choices are
  // stored they are undefined again, and the effect rests.
  const openedType = type ? undefined : game?.type;
  const openedPlayers = chosen ? undefined : players;
  useEffect(() => {
    if (openedType) void dispatch(setCurrentGameType(openedType));
    if (openedPlayers) void dispatch(setCurrentGameVariant(openedPlayers));
  }, [openedType, openedPlayers, dispatch]);

  return { games, game, players };
}
