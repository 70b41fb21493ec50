import { StyleSheet, View } from 'react-native';
import { Text } from '../../../foundation/components/Text';
import { COLORS, SIZES } from '../../../foundation/constants/style';
import { useCurrentTable } from '../../../store/hooks';

/** The server's notes on how the game was settled. */
export const MaxMoveAlert = () =>
  useCurrentTable((table) => table.settlement.settlementMessage).map((note) => (
    <View key={note} style={styles.box}>
      <Text style={styles.note}>{note}</Text>
    </View>
  ));

const styles = StyleSheet.create({
  box: {
    marginHorizontal: SIZES.s_42,
    padding: SIZES.s_6,
    borderRadius: SIZES.s_6,
    backgroundColor: '#00000066',
  },
  note: { color: COLORS.warning2, fontSize: SIZES.s_12, textAlign: 'center' },
});
