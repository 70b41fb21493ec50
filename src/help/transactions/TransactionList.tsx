/*
 * Fetches, counts and lists transactions of one kind. On mount it dispatches the caller's request
 * and, once the response is there, reports how many records are in each state. The rows do not
 * come from that response but from the transactions prop, which the caller reads from the store.
 * HelpList gets the same load function for trying again, so a successful retry is reported as
 * well.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { Header } from '@/components/header/Header';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { WITHDRAWAL_SIMPLE_STATUS } from '@/constants/serverCodes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import type { Thunk } from '@/core/api/apiCreator';
import type { ApiResponse } from '@/core/api/types';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { HelpList, type HelpListProps } from '../list/HelpList';
import { useHelpReport } from '../useHelpReport';

const { completed, failed, inProgress } = WITHDRAWAL_SIMPLE_STATUS;
type Progress = keyof typeof WITHDRAWAL_SIMPLE_STATUS;

const headingKeys = { select: 'HelpCenter.HelpWithTxn.Text.SelectATransaction' } as const;

interface TransactionListProps<Entry>
  extends Pick<HelpListProps<Entry>, 'issue' | 'hasFailed' | 'renderEntry' | 'picture'> {
  /** From where the player came. */
  source: string;
  textKeys: Record<'header' | keyof HelpListProps<Entry>['texts'], string>;
  /** Null until they are known. */
  transactions: Readonly<Record<string, Entry>> | null;
  /**
   * Makes a new thunk for each load, so a retry sends a request of its own.
   */
  fetchAll: () => Thunk<Promise<ApiResponse<Record<string, Entry>>>>;
  progressOf: (entry: Entry) => Progress;
}

/** Transactions of one kind, for the player to say which they need help with. */
export function TransactionList<Entry extends { createdAt: string }>({
  source,
  textKeys,
  transactions,
  fetchAll,
  progressOf,
  ...list
}: TransactionListProps<Entry>) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const { select } = useResourceController(headingKeys, HELP_CENTER_SOURCE);
  const dispatch = useAppDispatch();
  const report = useHelpReport();
  const load = () => {
    const reportList = ({ data }: ApiResponse<Record<string, Entry>>) =>
      report(ANALYTIC_EVENTS.MixPanel.TransactionListScreenLoaded, {
        issueType: list.issue,
        source,
        ...countStates(Object.values(data ?? {}).map(progressOf)),
      });
    // The second handler takes the rejection, so a failed request sends no report and leaves no
    // unhandled promise. A response without data is still reported, with all counts at zero.
    dispatch(fetchAll()).then(reportList, noop);
  };
  // Lets the effect run once, on mount, with an empty dependency list and still call the load
  // function of the latest render.
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);
  // Null stays null, while an empty record becomes an empty array, so HelpList can tell "not known
  // yet" from "none". The heading is left out in both cases.
  const entries = transactions && Object.values(transactions);
  return (
    <FullScreenGradient>
      <Header title={texts.header} />
      {entries?.length ? (
        <Text weight="bold" accessibilityRole="header" style={styles.heading}>
          {select}
        </Text>
      ) : null}
      <HelpList
        {...list}
        entries={entries}
        texts={texts}
        timeOf={({ createdAt }) => createdAt}
        onTryAgain={load}
      />
    </FullScreenGradient>
  );
}

/**
 * Two completed entries and one failed give count 3, successCount 2, failedCount 1 and
 * inProgressCount 0. An empty list gives four zeros.
 */
function countStates(states: readonly Progress[]) {
  const count = (wanted: Progress) => states.filter((state) => state === wanted).length;
  return {
    count: states.length,
    successCount: count(completed),
    failedCount: count(failed),
    inProgressCount: count(inProgress),
  };
}

const styles = StyleSheet.create({
  heading: { padding: SIZES.s_16, color: COLORS.white, fontSize: SIZES.s_16 },
});
