/*
 * Draws the account statement as a scrolling list of days, together with a sheet for the entry
 * that was pressed. The statement hook supplies entries, the running state and the player's total,
 * while the filter comes from the store; entries and filter go through groupByDay, and each group
 * becomes one row. A press travels up from the row to open, which keeps the entry with the running
 * state of that moment and then shows the sheet. What fills the screen is decided in a fixed
 * order: failure, then waiting, then the list.
 */
import { useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { dateFormats } from '@/constants/dates';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { FailureNotice } from '@/ui/FailureNotice';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { VQContentGradient } from '@/ui/VQContentGradient';
import { modifyToFormat } from '@/utils/time';
import type { AccountStatementEntry } from '../walletRecords';
import { groupByDay } from './dayGroups';
import { getTxnBuyIn, type Running } from './results';
import { StatementDay } from './StatementDay';
import { StatementFilters, useStatementFilter } from './StatementFilters';
import { TransactionSheet } from './TransactionSheet';
import { useStatement } from './useStatement';

const textKeys = {
  unreachable: 'AddCash.PackSelection.state.Networkerror.content',
  retry: 'Global.Text.Retry',
  noActivity: 'StatementLabels.NoAccountActivity',
  startsFrom: 'StatementLabels.StatementStartsFrom',
} as const;

/** All entries of the statement by day, with the details of each behind a press. */
export function AccountStatementList() {
  const texts = useResourceController(textKeys);
  const { entries, running, total, hasFailed, load } = useStatement();
  const filter = useStatementFilter();
  // Whoever reads an entry is not disturbed by a newer statement.
  const [chosen, setChosen] = useState<{ entry: AccountStatementEntry; running: Running }>();
  // Kept apart from chosen so that closing hides the sheet without taking away the entry it still
  // draws.
  const [isOpen, setIsOpen] = useState(false);
  // Missing entries count as an empty list here; body still tells the two apart, because it looks
  // at entries itself.
  const groups = useMemo(() => groupByDay(entries ?? [], filter), [entries, filter]);

  const open = (entry: AccountStatementEntry) => {
    setChosen({ entry, running });
    setIsOpen(true);
    // A missing table id is reported as '-', while an id of 0 would be kept, since ?? replaces
    // null and undefined alone.
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.GameAccountStatementClicked, {
      gameType: entry.title,
      tableId: entry.tableId ?? '-',
      buyin: getTxnBuyIn(entry),
    });
  };
  const body = () => {
    // Failure is tested first, so the notice with its retry wins even if entries are present.
    if (hasFailed) {
      return <FailureNotice text={texts.unreachable} retry={texts.retry} onRetry={load} />;
    }
    // Undefined means still waiting. An empty array passes this test and reaches the empty text of
    // the list.
    if (!entries) return <Spinner />;
    // The footer depends on the groups, so a filter that matches nothing shows the empty text and
    // no start line. Its date comes from the unfiltered entries and so stays the same under each
    // filter.
    return (
      <FlatList
        data={groups}
        keyExtractor={({ day }) => day}
        renderItem={({ item }) => <StatementDay group={item} running={running} onPress={open} />}
        ListEmptyComponent={
          <Text weight="bold" style={styles.message}>
            {texts.noActivity}
          </Text>
        }
        ListFooterComponent={
          groups.length > 0 ? (
            <StartLine text={`${texts.startsFrom} ${startOf(entries).toUpperCase()}`} />
          ) : null
        }
        contentContainerStyle={styles.entries}
      />
    );
  };
  // The filters depend on the entries before filtering, so a choice without matches still leaves
  // the tabs there to choose another.
  return (
    <VQContentGradient>
      {entries?.length && !hasFailed ? <StatementFilters /> : null}
      <View style={styles.body}>{body()}</View>
      {chosen ? (
        <TransactionSheet
          {...chosen}
          isVisible={isOpen}
          total={total}
          handleClose={() => setIsOpen(false)}
        />
      ) : null}
    </VQContentGradient>
  );
}

/**
 * Reads the last entry, which gives the start of the statement as long as entries run from newest
 * to oldest.
 */
const startOf = (entries: readonly AccountStatementEntry[]): string =>
  modifyToFormat(entries.at(-1)?.date, dateFormats.DDMMMYYYY);

const line = ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.5)'];
/**
 * Left and right edge of a rule; with equal y the colour changes along the width alone.
 */
const [start, end] = [
  { x: 0, y: 0 },
  { x: 1, y: 0 },
];

/**
 * The second rule swaps the two points, so both are clear at the outside and brightest beside the
 * text.
 */
const StartLine = ({ text }: { text: string }) => (
  <View style={styles.start}>
    <Gradient colors={line} start={start} end={end} style={styles.rule} />
    <Text style={styles.startText}>{text}</Text>
    <Gradient colors={line} start={end} end={start} style={styles.rule} />
  </View>
);

const styles = StyleSheet.create({
  body: { flex: 1 },
  entries: { paddingHorizontal: SIZES.s_12, paddingBottom: SIZES.s_16 },
  message: {
    marginTop: SIZES.s_48,
    paddingHorizontal: SIZES.s_32,
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: SIZES.s_14,
    textAlign: 'center',
  },
  start: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8, marginTop: SIZES.s_16 },
  rule: { flex: 1, height: SIZES.s_1 },
  startText: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
});
