import { StyleSheet, View } from 'react-native';
import { Text } from '../foundation/components/Text';
import { SIZES } from '../foundation/constants/style';
import { useSdkSelector } from '../store/hooks';

/** One table with everything on it. */
export function TableScreen({ tableId }: { tableId: number }) {
  const table = useSdkSelector((state) => state.gamePlayReducer.tables[tableId]);
  return (
    <View style={styles.table}>
      <Text style={styles.text}>
        {table ? `Table ${tableId}: ${table.currentState}` : 'No table is open'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  table: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { color: '#fff', fontSize: SIZES.s_14 },
});
