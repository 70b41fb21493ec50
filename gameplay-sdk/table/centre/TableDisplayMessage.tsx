/*
 * Tells the players, before the start timer runs, what is still needed for the game to begin. The
 * words depend on whether the table is private, whether it is full and who its host is; a private
 * table also gets its own colour and size.
 */
import { StyleSheet } from 'react-native';
import type { TableStateData } from '../../engine/records/tableState';
import { Text } from '../../foundation/components/Text';
import { TABLE_TYPE } from '../../foundation/constants/gameTypes';
import { GAME_PLAY_DIMENSIONS, TABLE_IMAGE_SCALED_DOWN } from '../../foundation/constants/layout';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { UserInfo } from '../../foundation/UserInfo';
import { useCurrentTable, usePreTossTable } from '../../store/hooks';
import { hasReached } from '../stages';

const isPrivate = ({ common }: TableStateData) => common.tableType === TABLE_TYPE.PRIVATE;

/**
 * The checks build on each other. At a private table for six, four players are told to invite
 * friends; once six sit there, the host is asked to start and the others are told to wait for the
 * host.
 */
function whatWeWaitFor(table: TableStateData): string {
  const { playerList, maxPlayers, host } = table.common;
  if (!isPrivate(table)) return GamePlayMessages.waitingForPlayersToJoin;
  if (playerList.length !== maxPlayers) return GamePlayMessages.inviteFriendsToJoin;
  const isHost = host === UserInfo.getInstance().userId;
  return isHost ? GamePlayMessages.hostStartGameMessagge : GamePlayMessages.waitingForHostToStart;
}

/** What the game still waits for. */
export function TableDisplayMessage() {
  const isWaiting = useCurrentTable((table) => !hasReached(table, 'timerRunning'));
  const message = useCurrentTable(whatWeWaitFor);
  const isAmongFriends = useCurrentTable(isPrivate);
  const { isEnabledForThisTable } = usePreTossTable();
  // Only an outright false lets the line show: while the setting is still undefined, nothing is
  // said that may have to be taken back.
  if (!isWaiting || isEnabledForThisTable !== false) return null;
  return (
    <Text weight="bold" style={[styles.line, isAmongFriends ? styles.private : styles.normal]}>
      {message}
    </Text>
  );
}

const { height } = GAME_PLAY_DIMENSIONS;

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    alignSelf: 'center',
    top: TABLE_IMAGE_SCALED_DOWN.marginTop + 0.35 * TABLE_IMAGE_SCALED_DOWN.height,
  },
  normal: { color: 'rgba(0, 0, 0, 0.79)', fontSize: 0.04 * height },
  private: { color: 'rgba(255, 255, 255, 0.79)', fontSize: 0.035 * height },
});
