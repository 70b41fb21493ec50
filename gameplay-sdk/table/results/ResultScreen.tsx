/*
 * Puts the player's own result above everybody's hands and scrolls both together, so that a low
 * screen can still reach the last row.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { SIZES } from '../../foundation/constants/style';
import { ResultDetails } from './ResultDetails';
import { ResultTable } from './ResultTable';

export const ResultScreen = ({ tableId }: { tableId: number }) => (
  <ScrollView contentContainerStyle={styles.content}>
    <ResultDetails tableId={tableId} />
    <ResultTable />
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { paddingVertical: SIZES.s_8, gap: SIZES.s_8 },
});
