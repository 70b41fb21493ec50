/*
 * Reads from the store what is played at a table, how its play stands and whether it is the
 * player's turn. The game's details go by the table id handed in, whereas state and turn go by the
 * table that the store holds as current.
 */
import { PRACTICE_GAME_TYPES, PRIVATE_PRACTICE_GAME_TYPES } from '@gameplay-sdk';
import { useMemo } from 'react';
import { UserInfo } from '@/core/identity/UserInfo';
import { type RootState, useAppSelector } from '@/store';
import type { CurrentTableDetails } from '../questHelpers';

const practiceGames: readonly number[] = [...PRACTICE_GAME_TYPES, ...PRIVATE_PRACTICE_GAME_TYPES];

type JoinedGames = RootState['joinedGamesReducer']['joinedGames'];

/**
 * A table that is not among the joined games gives empty details and does not count as practice.
 */
export function tableDetailsOf(joinedGames: JoinedGames, tableId: number): CurrentTableDetails {
  const game = joinedGames?.[tableId];
  return {
    currentGameInfo: game ?? {},
    isPracticeGame: practiceGames.includes(Number(game?.gameId)),
  };
}

/** What is played at one of the player's tables. */
export function useTableDetails(tableId: number): CurrentTableDetails {
  const joinedGames = useAppSelector((state) => state.joinedGamesReducer.joinedGames);
  // Keeps the object's identity between renders, which effects that depend on it need.
  return useMemo(() => tableDetailsOf(joinedGames, tableId), [joinedGames, tableId]);
}

const shownTable = ({ gamePlayReducer: { tables, currentTableId } }: RootState) =>
  tables[currentTableId];

export const selectTableState = (state: RootState) => shownTable(state)?.currentState;

export const isOwnTurn = (state: RootState): boolean =>
  shownTable(state)?.running.currentPlayer === UserInfo.getInstance().getUserId();
