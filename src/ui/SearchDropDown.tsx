import { ScrollView, StyleSheet } from 'react-native';
import { Text } from './Text';
import { TouchableView } from './TouchableView';
import { COLORS, SIZES } from './theme';

const MOST_SUGGESTIONS = 5;

interface SearchDropDownProps {
  /** The endings on offer, best first. */
  dataSource: readonly string[];
  /** What the player has typed before the ending. */
  data: string;
  dropdownHeight: number;
  /** Called with the chosen ending alone. */
  onPress: (ending: string) => void;
}

/** Completes what is being typed. Its rows take taps while the keyboard is open. */
export const SearchDropDown = ({
  dataSource,
  data,
  dropdownHeight,
  onPress,
}: SearchDropDownProps) => (
  <ScrollView
    keyboardShouldPersistTaps="always"
    nestedScrollEnabled
    style={[styles.list, { maxHeight: dropdownHeight }]}
  >
    {dataSource.slice(0, MOST_SUGGESTIONS).map((ending, i) => (
      <TouchableView
        key={ending}
        accessibilityRole="button"
        onPress={() => onPress(ending)}
        style={[styles.row, i > 0 && styles.divided]}
      >
        <Text numberOfLines={1} style={styles.text}>
          {data}
          {ending}
        </Text>
      </TouchableView>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { flexGrow: 0, borderRadius: SIZES.s_8, backgroundColor: COLORS.white },
  row: { justifyContent: 'center', minHeight: SIZES.s_44, paddingHorizontal: SIZES.s_12 },
  divided: { borderTopWidth: SIZES.s_1, borderTopColor: COLORS.support7 },
  text: { color: COLORS.support3, fontSize: SIZES.s_14 },
});
