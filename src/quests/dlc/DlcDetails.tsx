import { StyleSheet, View } from 'react-native';
import { COLORS, SIZES } from '@/ui/theme';
import type { DlcDay } from '../dailyLoginCashRecords';
import type { CurrentTableDetails } from '../questHelpers';
import type { TableWays } from '../taskWays';
import { ClaimSection } from './ClaimSection';
import { sectionsOf } from './programme';
import { SummarySection } from './SummarySection';
import { TaskSection } from './TaskSection';
import { UpcomingSection } from './UpcomingSection';
import { useDlcClaim } from './useDlcClaim';

interface DlcDetailsProps extends TableWays {
  /** From 0. */
  id: number;
  day: DlcDay;
  isGametableQuest: boolean;
  currentTableDetails: CurrentTableDetails;
  /** Opens the sheet on what the day has just brought. */
  showDetailsModal: (id: number) => void;
  /** The same at a game table, which shows it in its own way. */
  onClaimPress: (id: number) => void;
}

/** What a day has brought, still offers, or will bring. */
export function DlcDetails({
  id,
  day,
  isGametableQuest,
  currentTableDetails,
  showDetailsModal,
  onClaimPress,
  ...tableWays
}: DlcDetailsProps) {
  const { isClaiming, startDlcClaim } = useDlcClaim({
    dayIndex: id,
    isGametableQuest,
    onClaimed: () => (isGametableQuest ? onClaimPress : showDetailsModal)(id),
  });
  const sections = sectionsOf(day);
  // A phone whose clock runs ahead may see a day's end before the server does.
  if (!Object.values(sections).some(Boolean)) return null;
  const claim = { isClaiming, onClaim: startDlcClaim };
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
