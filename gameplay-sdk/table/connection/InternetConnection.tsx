/*
 * Shows a banner over the table while the line is weak or down, and starts the work that follows a
 * change of the line or of the app's activity. The component turns the line into one connected
 * flag and hands it to the hooks below. A weak line counts as connected, so it changes the banner
 * but sets off neither the catch-up nor the loss report. A line that comes back and an app that
 * becomes active both end in refreshTable for the current table.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { currentAppState, onAppStateChange } from '@/platform/appState';
import { connectionError } from '../../engine/connection/failures';
import { GamesController } from '../../engine/GamesController';
import { Text } from '../../foundation/components/Text';
import {
  CONTROLS_HEIGHT,
  HAND_DECK_CARD_OFFSET,
  HAND_DECK_CARD_SIZE,
  HEADER_HEIGHT,
} from '../../foundation/constants/layout';
import { Z_INDEX } from '../../foundation/constants/style';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { Logger } from '../../foundation/logger';
import { THEME } from '../../foundation/theme';
import { NodeWsSdkController } from '../../lobby/lobbyFeed';
import { useCurrentTableId, useCurrentUiTable } from '../../store/hooks';
import { setLeaveTableDialog } from '../../store/uiGamePlayActions';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { EM_UI_EVENTS, uiBus } from '../events';
import { refreshJoinedGames } from '../refresh';
import { refreshTable } from './refreshTable';
import { useLine } from './useLine';

/** Tells the player that the line is down or weak, and catches up once it is back. */
export function InternetConnection() {
  const line = useLine();
  const isConnected = line !== 'down';
  useOpeningTable();
  useReconnection(isConnected);
  useLossReport(isConnected);
  useAppActivity();
  const hasResults = useCurrentUiTable((table) => table.scoreWindowVisibility);

  // The hooks have to stand above this return, because React needs the same hooks in the same
  // order on each render.
  if (line === 'good') return null;
  const { backgroundColor, textColor } = THEME.gamePlay.overlayMessage;
  return (
    <View
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      style={[styles.banner, hasResults && styles.underResults, { backgroundColor }]}
    >
      <Text style={[styles.text, { color: textColor }]}>
        {isConnected
          ? GamePlayMessages.unstableConnectionHeading
          : GamePlayMessages.tarquelReconnecting}
      </Text>
    </View>
  );
}

/** The lists of games have to be fresh by the time that the player wants another table. */
function useOpeningTable() {
  // Keeps the id of the first render, so the cleanup closes the leave dialog of the table that was
  // opened here, even if the current table has changed since.
  const openedTable = useRef(useCurrentTableId()).current;
  useEffect(() => {
    NodeWsSdkController.init();
    void refreshJoinedGames();
    return () => setLeaveTableDialog(openedTable, false);
  }, [openedTable]);
}

function useReconnection(isConnected: boolean) {
  const tableId = useCurrentTableId();
  // Starts with the present state, so the first run of the effect does nothing. The effect also
  // runs when tableId changes; without this memory, a switch of tables on a sound line would pass
  // for a reconnection.
  const lastSeen = useRef(isConnected);
  useEffect(() => {
    if (lastSeen.current === isConnected) return;
    lastSeen.current = isConnected;
    Logger.write('deviceInfo', `${tableId} SDK connection status ${isConnected}`);
    if (!isConnected) return;
    uiBus.emit(EM_UI_EVENTS.networkReconnection, { status: true });
    void refreshTable(tableId);
  }, [tableId, isConnected]);
}

function useLossReport(isConnected: boolean) {
  useEffect(() => {
    if (isConnected) return;
    // Read at the moment of the loss, since the effect runs when the flag changes. A line that is
    // already down on mount is reported too, because no earlier state is remembered here.
    const isAppInActiveState = currentAppState() === 'active';
    recordMixpanelEvent('GameTableDisconnected', { isAppInActiveState });
  }, [isConnected]);
}

/** While the app sleeps the line may break unnoticed: it counts as weak until something arrives. */
function useAppActivity() {
  const tableId = useCurrentTableId();
  useEffect(
    () =>
      onAppStateChange((activity) => {
        // Other activities go on to the lines below, which mark the room's connection as failed; a
        // table without a room controller is passed over.
        if (activity === 'active') return void refreshTable(tableId);
        const room = GamesController.getRoomController(tableId);
        room?.handleConnectionError(connectionError('NOT_CONNECTED'));
      }),
    [tableId],
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: CONTROLS_HEIGHT + HAND_DECK_CARD_SIZE.height + 0.25 * HAND_DECK_CARD_OFFSET,
    paddingHorizontal: HEADER_HEIGHT / 2,
    paddingVertical: HEADER_HEIGHT / 3,
    zIndex: Z_INDEX.sm,
  },
  underResults: { bottom: CONTROLS_HEIGHT, paddingVertical: 0 },
  text: { fontSize: 0.5 * HEADER_HEIGHT, opacity: 0.8, textAlign: 'center' },
});
