import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useState } from 'react';
import { GamesController } from '../engine/GamesController';
import {
  GAME_TYPES_BASE_VALUE,
  REAL_TO_PRACTICE_ADD_FACTOR,
} from '../foundation/constants/gameTypes';
import { useSdkSelector } from '../store/hooks';
import { type GameListEntry, getNormalisedGameType } from './gameLists';
import { playerCountsOf } from './stakes';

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
  const { realGames, realGamesOrder } = useSdkSelector((state) => state.realGamesReducer);
  const { practiceGames, practiceGamesOrder } = useSdkSelector(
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

/** What a list of games remembers of the player's choices. */
export interface GameSelection {
  gameType: number | null;
  players: string;
  setGameType: (gameType: number) => void;
  setPlayers: (players: string) => void;
  /** Shows the size of the table that was looked at last, before those that were played last. */
  isResumed?: boolean;
}

const readPlayers = (type: number): Promise<string> =>
  GamesController.getGameTypeVariantFromAsyncStorage(GAME_TYPES_BASE_VALUE.Real + type);

/** Each kind of rummy opens with the table size that was played there last. */
function usePlayers(
  games: readonly Game[],
  current: number | undefined,
  { players: chosen, setPlayers, isResumed }: GameSelection,
) {
  const [opened, setOpened] = useState<{ type: number; players: Record<number, string> }>();
  const open = useEffectEvent((type: number, played: Record<number, string>) => {
    const players = isResumed && chosen && !opened ? { ...played, [type]: chosen } : played;
    setOpened({ type, players });
    setPlayers(players[type] ?? '');
  });

  const types = games.map(({ type }) => type).join();
  // A browser answers at once: the games are there before anything is drawn in their place.
  useLayoutEffect(() => {
    if (current === undefined) return;
    let isWanted = true;
    const read = async () => {
      const all = types.split(',').map(Number);
      const played = await Promise.all(all.map(async (type) => [type, await readPlayers(type)]));
      if (isWanted) open(current, Object.fromEntries(played));
    };
    void read();
    return () => {
      isWanted = false;
    };
  }, [types, current]);

  if (!opened) return undefined;
  return ({ type, playerCounts }: Game): string => {
    const players = type === opened.type ? chosen : (opened.players[type] ?? '');
    return playerCounts.includes(players) ? players : (playerCounts[0] ?? '');
  };
}

/** The kinds of rummy on offer, and which of them for how many players the player looks at. */
export function useGameChoice(selection: GameSelection) {
  const games = useGames('cash');
  const place = Math.max(
    0,
    games.findIndex(({ type }) => type === selection.gameType),
  );
  const game = games[place];
  const playersOf = usePlayers(games, game?.type, selection);

  const first = selection.gameType ? undefined : game?.type;
  const setGameType = useEffectEvent(selection.setGameType);
  useEffect(() => {
    if (first) setGameType(first);
  }, [first]);

  return { games, place, game, playersOf };
}

/** The practice app shows all kinds of rummy at once, and opens with the first size of a table. */
export function usePracticeChoice(selection: GameSelection) {
  const games = useGames('practice');
  const game = games.find(({ type }) => type === selection.gameType) ?? games[0];
  const players = selection.players || game?.playerCounts[0];

  const openedType = selection.gameType ? undefined : game?.type;
  const openedPlayers = selection.players ? undefined : players;
  const open = useEffectEvent(() => {
    if (openedType) selection.setGameType(openedType);
    if (openedPlayers) selection.setPlayers(openedPlayers);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: there is something to open once there are games.
  useEffect(open, [openedType, openedPlayers]);

  return { games, game, players };
}
