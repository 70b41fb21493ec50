/*
 * Renders the entries of one day in the order of their group and puts the day's chip after them,
 * or no chip if the group has no label. The running state and the press handler go on to each
 * entry unchanged.
 */
import { DayChip } from '@/ui/DayChip';
import type { AccountStatementEntry } from '../walletRecords';
import { AccountStatementItem } from './AccountStatementItem';
import type { DayGroup } from './dayGroups';
import type { Running } from './results';

interface StatementDayProps {
  group: DayGroup;
  running: Running;
  /**
   * Receives the whole entry rather than its id, so the caller need not look it up.
   */
  onPress: (entry: AccountStatementEntry) => void;
}

/** The entries of a day, closed by a chip with its name. */
export const StatementDay = ({ group, running, onPress }: StatementDayProps) => (
  <>
    {group.entries.map((entry) => (
      <AccountStatementItem
        key={entry.id}
        statement={entry}
        running={running}
        handleItemClick={onPress}
      />
    ))}
    {group.label ? <DayChip day={group.label} /> : null}
  </>
);
