import { USER_STATUS } from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { separateMeAndRestPlayers } from './seats';

export const getPlayerStatus = (userId: number, table?: TableStateData | null): string | null =>
  table?.common.playerList.find(({ id }) => id === userId)?.state ?? null;

export function isEliminated({ common }: TableStateData, userId: number): boolean {
  const seats = [...common.playerList, ...common.observers];
  const [me] = separateMeAndRestPlayers(seats, userId, common.tableId);
  return me?.state === USER_STATUS.Eliminated;
}

/** Whether a player was dealt in. Nobody waits for the others, who only look on. */
export const holdsCards = (status: string | null | undefined): boolean =>
  status !== USER_STATUS.Eliminated && status !== USER_STATUS.Waiting;

/** Whoever has dropped or declared wrongly plays no more in this deal, and loses no more by it. */
export const isOutOfDeal = (status: string | null | undefined): boolean =>
  status === USER_STATUS.Dropped || status === USER_STATUS.Invalid;
