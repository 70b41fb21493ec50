/*
 * Lays out the panel for one day from up to four sections: summary, task, claim and upcoming.
 * sectionsOf alone decides which of them appear, and several can stand together. The panel keeps
 * no state and passes claim props and table callbacks down to the sections that need them.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS, SIZES } from '@/ui/theme';
import type { DlcDay } from '../dailyLoginCashRecords';
import type { CurrentTableDetails } from '../questHelpers';
import type { TableWays } from '../taskWays';
import type { ClaimProps } from './ClaimButton';
import { ClaimSection } from './ClaimSection';
import { sectionsOf } from './programme';
import { SummarySection } from './SummarySection';
import { TaskSection } from './TaskSection';
import { UpcomingSection } from './UpcomingSection';

interface DlcDetailsProps extends TableWays, ClaimProps {
  /** From 0. */
  id: number;
  day: DlcDay;
  isGametableQuest: boolean;
  currentTableDetails: CurrentTableDetails;
}

/** What a day has brought, still offers, or will bring. */
export function DlcDetails({
  id,
  day,
  isGametableQuest,
  currentTableDetails,
  isClaiming,
  onClaim,
  ...tableWays
}: DlcDetailsProps) {
  // Worked out once, so the test for an empty panel and the sections below cannot disagree.
  const sections = sectionsOf(day);
  // The day may have ended before the server has seen to it.
  if (!Object.values(sections).some(Boolean)) return null;
  // Claim props are taken out by name, which leaves only the table's callbacks in tableWays.
  // TaskSection receives those at the game table and undefined elsewhere.
  const claim = { isClaiming, onClaim };
  return (
    <View style={styles.panel}>
      {sections.summary ? <SummarySection day={day} /> : null}
      {sections.task ? (
        <TaskSection
          id={id}
          day={day}
          {...claim}
          table={isGametableQuest ? tableWays : undefined}
          currentTableDetails={currentTableDetails}
        />
      ) : null}
      {sections.claim ? <ClaimSection id={id} day={day} {...claim} /> : null}
      {sections.upcoming ? <UpcomingSection id={id} day={day} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: SIZES.s_16,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.white,
  },
});
