/*
 * Shows a list of entries grouped by day, or whatever takes its place: an error with a retry, a
 * spinner, or a picture with a way to reach support. It is generic over the entry, so callers
 * supply how to read its time and how to draw it. HelpList picks the state and the footer text,
 * then passes the entries to Days, which sorts, groups and draws them.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { ErrorComponent } from '@/components/ErrorComponent';
import { HELP_CENTER_SOURCE, type HelpCenterIssue } from '@/constants/helpCenter';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { formatText } from '@/locale';
import { DayChip } from '@/ui/DayChip';
import { Picture } from '@/ui/images/Picture';
import { ListFooterView } from '@/ui/ListFooterView';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { byDay } from '@/utils/byDay';
import type { Moment } from '@/utils/time';
import { CallMeComponent } from '../CallMeComponent';
import { useHelpReport } from '../useHelpReport';
import { getTimeString } from './getTimeString';

export interface HelpListProps<Entry> {
  issue: HelpCenterIssue;
  /** Missing until they are known. */
  entries?: readonly Entry[] | null;
  hasFailed: boolean;
  /**
   * Called from the error view; the caller must then clear hasFailed, since that flag outranks
   * everything else here.
   */
  onTryAgain: () => void;
  timeOf: (entry: Entry) => Moment;
  /**
   * Handed straight to map, so the element it returns must carry its own React key.
   */
  renderEntry: (entry: Entry) => ReactNode;
  texts: {
    /** With a place for how many they are. */
    footer: string;
    footerForOne: string;
    none: string;
    needHelp: string;
  };
  /** Stands where there are none. */
  picture: ImageSourcePropType;
}

/** What the player may need help with, by day; and the way to support for who finds nothing here. */
export function HelpList<Entry>({
  issue,
  entries,
  hasFailed,
  onTryAgain,
  texts,
  picture,
  ...days
}: HelpListProps<Entry>) {
  const report = useHelpReport();
  // Failure is checked before missing entries, because after a failed load there may be none and
  // the spinner would hide the way to try again. An empty list is different from a missing one and
  // falls through to the view at the end.
  if (hasFailed) return <ErrorComponent source={HELP_CENTER_SOURCE} onTryAgain={onTryAgain} />;
  if (!entries) return <Spinner />;
  if (entries.length > 0) {
    // Three entries take texts.footer, formatted with 3; a single one takes footerForOne. Zero
    // does not get here.
    const footer = entries.length > 1 ? texts.footer : texts.footerForOne;
    return <Days entries={entries} footer={formatText(footer, entries.length)} {...days} />;
  }
  const { TransactionListScreenCallMeCTAClicked } = ANALYTIC_EVENTS.MixPanel;
  return (
    <>
      <View style={styles.none}>
        <Picture source={picture} width={SIZES.s_120} height={SIZES.s_120} />
        <Text style={styles.noneText}>{texts.none}</Text>
      </View>
      <CallMeComponent
        text={texts.needHelp}
        formFields={{ hcCategory: issue }}
        onClick={() => report(TransactionListScreenCallMeCTAClicked, { issueType: issue })}
      />
    </>
  );
}

interface DaysProps<Entry> extends Pick<HelpListProps<Entry>, 'timeOf' | 'renderEntry'> {
  entries: readonly Entry[];
  footer: string;
}

function Days<Entry>({ entries, footer, timeOf, renderEntry }: DaysProps<Entry>) {
  // Sorts a copy, since sort works in place and the array belongs to the caller. Subtracting the
  // first time from the second puts later ones first: for times 1000 and 3000 the result is 2000,
  // which is positive, so 3000 moves ahead.
  const newestFirst = [...entries].sort(
    (one, other) => new Date(timeOf(other)).getTime() - new Date(timeOf(one)).getTime(),
  );
  const days = byDay(newestFirst, timeOf);
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {days.map(([day, ofDay], index) => (
        <View key={day} style={styles.day}>
          {ofDay.map(renderEntry)}
          {index < days.length - 1 ? <DayChip day={getTimeString(day)} /> : null}
        </View>
      ))}
      <ListFooterView text={footer} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: SIZES.s_16, paddingBottom: SIZES.s_16 },
  day: { gap: SIZES.s_8 },
  none: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_12,
    padding: SIZES.s_24,
  },
  noneText: { color: COLORS.whiteAccentWithOpacity70, fontSize: SIZES.s_14, textAlign: 'center' },
});
