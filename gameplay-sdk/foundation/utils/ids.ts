import { UserInfo } from '../UserInfo';

// The audio and video room of a private table bears the table's id.
export const getVexaRoomNameFromTableId = <TableId>(tableId: TableId): TableId => tableId;
export const getTableIdFromVexaRoomName = <RoomName>(roomName: RoomName): RoomName => roomName;

type Person = { readonly id?: unknown };

/** Whether the player sits at the table, watches it or observes it. */
export function isPartOfTable(
  players?: readonly Person[] | null,
  viewers?: readonly unknown[] | null,
  observers?: readonly Person[] | null,
): boolean {
  const { userId } = UserInfo.getInstance();
  const isMe = ({ id }: Person) => id === userId;
  return !!players?.some(isMe) || !!viewers?.includes(userId) || !!observers?.some(isMe);
}
