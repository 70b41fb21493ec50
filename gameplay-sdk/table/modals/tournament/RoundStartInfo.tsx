import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EM_EVENTS, engineBus } from '../../../engine/eventBus';
import { USER_STATUS, VARIANT_TYPE } from '../../../engine/protocol/enums';
import type { TableStateData } from '../../../engine/records/tableState';
import { sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { ButtonPrimary } from '../../../foundation/components/Button';
import { Text } from '../../../foundation/components/Text';
import {
  CONTROLS_HEIGHT,
  GAME_SCREEN_DIMENSIONS,
  TABLE_IMAGE_SCALED_UP,
} from '../../../foundation/constants/layout';
import { GOLD_GRADIENT, SIZES, Z_INDEX } from '../../../foundation/constants/style';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { THEME } from '../../../foundation/theme';
import { UserInfo } from '../../../foundation/UserInfo';
import { getFormattedMessage } from '../../../foundation/utils/formats';
import { useCurrentTable, useCurrentTableId } from '../../../store/hooks';
import { showAddTableModal } from '../../addGame/addTable';
import { LinearProgress } from '../../components/LinearProgress';
import { hasReached, isTournamentComplete } from '../../stages';
import { useSecondsLeft } from '../../time/useSecondsLeft';

const defaultInterval = 30_000;

/** Whether the player has got through this round and waits for the next one. */
function isQualified({ common }: TableStateData): boolean {
  const { userId } = UserInfo.getInstance();
  return (
    common.variantType === VARIANT_TYPE.Tournament &&
    [...common.playerList, ...common.observers].some(
      ({ id, state }) => id === userId && state === USER_STATUS.Qualified,
    )
  );
}

/** Keeps a player company between two rounds of a tournament. */
export function RoundStartInfo() {
  const isWaiting = useCurrentTable(isQualified);
  const isShown = useCurrentTable(
    (table) =>
      hasReached(table, 'settlement') &&
      !isTournamentComplete(table.settlement.roundCompletionInfo.tournamentCompleteStatus),
  );
  useRoundNews(isWaiting);
  return isWaiting && isShown ? <Panel /> : null;
}

function useRoundNews(isWaiting: boolean) {
  const tableId = useCurrentTableId();
  const interval = useCurrentTable((table) => table.settlement.roundStartInfo.pollInterval);
  useEffect(() => {
    if (!isWaiting) return;
    const ask = () =>
      engineBus.emit(EM_EVENTS.processUIRequest, {
        requestType: 'requestTournamentRoundInfo',
        tableId,
      });
    ask();
    const timer = setInterval(ask, interval > 0 ? interval : defaultInterval);
    return () => clearInterval(timer);
  }, [tableId, isWaiting, interval]);
}

function Panel() {
  const round = useCurrentTable((table) => table.settlement.roundStartInfo);
  const { container, progressText, upsellText, roundCompletedText } = THEME.roundStartInfo;
  const text = (key: string) => sdkLocale.get(`Gameplay.Tournament.${key}`);
  const tablesLeft = `${round.tablesRemaining}/${round.totalTables}`;
  const progress = round.totalTables > 0 ? (100 * round.tablesCompleted) / round.totalTables : 0;
  const addGame = () => {
    recordEvent(sdkAnalyticsEvents.GameplayAddTable, {});
    showAddTableModal();
  };
  return (
    <View style={[styles.panel, { backgroundColor: container }]}>
      <Text weight="bold" style={[styles.heading, { color: roundCompletedText }]}>
        {round.roundCompletedMessage}
      </Text>
      <Text style={[styles.text, { color: progressText }]}>
        {getFormattedMessage(text('TablesLeft'), [tablesLeft])}
      </Text>
      <LinearProgress
        progress={progress}
        progressGradient={GOLD_GRADIENT}
        progressBarStyle={styles.bar}
      />
      <Text style={[styles.text, { color: progressText }]}>
        {text('ExpectedWaitTime')}
        <TimeLeft expiry={round.startTime} />
      </Text>
      <Text style={[styles.text, { color: upsellText }]}>{text('AnotherGameUpsell')}</Text>
      <ButtonPrimary size="md" title={sdkLocale.get('Gameplay.Text.AddGame')} onPress={addGame} />
    </View>
  );
}

function TimeLeft({ expiry }: { expiry: number }) {
  const seconds = useSecondsLeft(expiry);
  if (seconds === 0) return null;
  const parts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
  return (
    <Text style={{ color: THEME.roundStartInfo.progressText }}>
      {parts.map((part) => `${part}`.padStart(2, '0')).join(':')}
    </Text>
  );
}

const width = 0.9 * TABLE_IMAGE_SCALED_UP.width;

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: (GAME_SCREEN_DIMENSIONS.width - width) / 2,
    bottom: 2 * CONTROLS_HEIGHT,
    width,
    alignItems: 'center',
    gap: SIZES.s_8,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_8,
    zIndex: Z_INDEX.sm,
  },
  heading: { fontSize: SIZES.s_14, textAlign: 'center' },
  text: { fontSize: SIZES.s_12, textAlign: 'center' },
  bar: { width: '60%' },
});
