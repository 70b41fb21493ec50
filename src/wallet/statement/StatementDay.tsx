import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { AccountStatementEntry } from '../walletRecords';
import { AccountStatementItem } from './AccountStatementItem';
import type { DayGroup } from './dayGroups';
import type { Running } from './results';

interface StatementDayProps {
  group: DayGroup;
  running: Running;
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
    {group.label ? (
      <View style={styles.chip}>
        <Text style={styles.label}>{group.label}</Text>
      </View>
    ) : null}
  </>
);

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'center',
    marginVertical: SIZES.s_12,
    paddingHorizontal: SIZES.s_12,
    paddingVertical: SIZES.s_4,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  label: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_11,
    textTransform: 'uppercase',
  },
});
