import { GamesController } from '@gameplay-sdk';
import { useEffect, useMemo, useState } from 'react';
import { GAME_TYPES_BASE_VALUE, REAL_TO_PRACTICE_ADD_FACTOR } from '@/constants/lobby';
import { useAppDispatch, useAppSelector } from '@/store';
import { setCurrentGameType, setCurrentGameVariant } from '../lobbyActions';
import { getNormalisedGameType } from './gameLists';
import { type GameListEntry, playerCountsOf } from './stakes';

export interface Game {
  type: number;
  name: string;
  /** How many players its tables may seat. */
  playerCounts: readonly string[];
  cash?: GameListEntry;
  practice?: GameListEntry;
}

/** The kinds of rummy as the list of games for money has them, or the one for practice. */
function useGames(leading: 'cash' | 'practice'): readonly Game[] {
  const { realGames, realGamesOrder } = useAppSelector((state) => state.realGamesReducer);
  const { practiceGames, practiceGamesOrder } = useAppSelector(
    (state) => state.practiceGamesReducer,
  );
  return useMemo(() => {
    // The lobby feed may bring the practice games before anybody has told their order.
    const isPracticeLeading = leading === 'practice' && practiceGamesOrder.length > 0;
    const lists = isPracticeLeading
      ? practiceGamesOrder.map((list) => list - REAL_TO_PRACTICE_ADD_FACTOR)
      : realGamesOrder;
    return lists.flatMap((list) => {
      const cash = realGames?.games?.[list];
      const practice = practiceGames?.games?.[list + REAL_TO_PRACTICE_ADD_FACTOR];
      const entry = isPracticeLeading ? (practice ?? cash) : (cash ?? practice);
      if (!entry) return [];
      const type = getNormalisedGameType(list);
      const playerCounts = playerCountsOf(entry);
      return [{ type, name: entry.displayName, playerCounts, cash, practice }];
    });
  }, [leading, realGames, realGamesOrder, practiceGames, practiceGamesOrder]);
}

const readPlayers = (type: number): Promise<string> =>
  GamesController.getGameTypeVariantFromAsyncStorage(GAME_TYPES_BASE_VALUE.Real + type);

/** Each kind of rummy opens with the table size that was played there last. */
function usePlayers(games: readonly Game[], current: number | undefined) {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => state.lobbyReducer.currentGameVariant);
  const [opened, setOpened] = useState<{ type: number; players: Record<number, string> }>();

  const types = games.map(({ type }) => type).join();
  useEffect(() => {
    if (current === undefined) return;
    let isWanted = true;
    const open = async () => {
      const all = types.split(',').map(Number);
      const played = await Promise.all(all.map(async (type) => [type, await readPlayers(type)]));
      if (!isWanted) return;
      const players: Record<number, string> = Object.fromEntries(played);
      setOpened({ type: current, players });
      void dispatch(setCurrentGameVariant(players[current] ?? ''));
    };
    void open();
    return () => {
      isWanted = false;
    };
  }, [types, current, dispatch]);

  if (!opened) return undefined;
  return ({ type, playerCounts }: Game): string => {
    const players = type === opened.type ? chosen : (opened.players[type] ?? '');
    return playerCounts.includes(players) ? players : (playerCounts[0] ?? '');
  };
}

/** The kinds of rummy on offer, and which of them for how many players the player looks at. */
export function useGameChoice() {
  const dispatch = useAppDispatch();
  const games = useGames('cash');
  const currentGameType = useAppSelector((state) => state.lobbyReducer.currentGameType);
  const place = Math.max(
    0,
    games.findIndex(({ type }) => type === currentGameType),
  );
  const game = games[place];
  const playersOf = usePlayers(games, game?.type);

  const first = currentGameType ? undefined : game?.type;
  useEffect(() => {
    if (first) void dispatch(setCurrentGameType(first));
  }, [first, dispatch]);

  return { games, place, game, playersOf };
}

/** The practice app shows all kinds of rummy at once, and opens with the smallest tables. */
export function usePracticeChoice() {
  const dispatch = useAppDispatch();
  const games = useGames('practice');
  const type = useAppSelector((state) => state.lobbyReducer.currentGameType);
  const chosen = useAppSelector((state) => state.lobbyReducer.currentGameVariant);
  const game = games.find((each) => each.type === type) ?? games[0];
  const players = chosen || game?.playerCounts[0];

  const openedType = type ? undefined : game?.type;
  const openedPlayers = chosen ? undefined : players;
  useEffect(() => {
    if (openedType) void dispatch(setCurrentGameType(openedType));
    if (openedPlayers) void dispatch(setCurrentGameVariant(openedPlayers));
  }, [openedType, openedPlayers, dispatch]);

  return { games, game, players };
}
