import { GamesController } from '@gameplay-sdk';
import { useEffect, useMemo } from 'react';
import { GAME_TYPES_BASE_VALUE, REAL_TO_PRACTICE_ADD_FACTOR } from '@/constants/lobby';
import { useAppDispatch, useAppSelector } from '@/store';
import { setCurrentGameType, setCurrentGameVariant } from '../lobbyActions';
import { getNormalisedGameType } from './gameLists';
import { type GameListEntry, playerCountsOf } from './stakes';

export interface Game {
  type: number;
  cash?: GameListEntry;
  practice?: GameListEntry;
}

/** The kinds of rummy on offer, and which of them for how many players the player looks at. */
export function useGameChoice() {
  const dispatch = useAppDispatch();
  const { realGames, realGamesOrder, realGamesErrors } = useAppSelector(
    (state) => state.realGamesReducer,
  );
  const { practiceGames, practiceGamesErrors } = useAppSelector(
    (state) => state.practiceGamesReducer,
  );
  const currentGameType = useAppSelector((state) => state.lobbyReducer.currentGameType);
  const currentGameVariant = useAppSelector((state) => state.lobbyReducer.currentGameVariant);

  const games = useMemo(
    (): Game[] =>
      realGamesOrder.flatMap((list) => {
        const cash = realGames?.games?.[list];
        const practice = practiceGames?.games?.[list + REAL_TO_PRACTICE_ADD_FACTOR];
        return cash || practice ? [{ type: getNormalisedGameType(list), cash, practice }] : [];
      }),
    [realGames, realGamesOrder, practiceGames],
  );
  const game = games.find(({ type }) => type === currentGameType) ?? games[0];
  const playerCounts = playerCountsOf(game?.cash ?? game?.practice);
  const players = playerCounts.includes(currentGameVariant) ? currentGameVariant : playerCounts[0];

  const type = game?.type;
  useEffect(() => {
    if (type === undefined) return;
    let isWanted = true;
    // Each kind of rummy opens with the table size that the player chose there last.
    void GamesController.getGameTypeVariantFromAsyncStorage(GAME_TYPES_BASE_VALUE.Real + type).then(
      (stored) => isWanted && stored && void dispatch(setCurrentGameVariant(stored)),
    );
    return () => {
      isWanted = false;
    };
  }, [type, dispatch]);

  return {
    games,
    game,
    players,
    playerCounts,
    hasFailed: games.length === 0 && !!(realGamesErrors ?? practiceGamesErrors),
    chooseGame: (chosen: number) => void dispatch(setCurrentGameType(chosen)),
    choosePlayers: (count: string) => void dispatch(setCurrentGameVariant(count)),
  };
}

export function reloadGames(): void {
  void GamesController.getRealGames();
  void GamesController.getPracticeGames();
}
