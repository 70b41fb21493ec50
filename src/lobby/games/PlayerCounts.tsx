/*
 * Offers the numbers of players as a radio group with one choice for each count. The parent owns
 * the selection: a press just hands the count to onChoose, and the mark moves once the parent
 * passes a new current.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = { players: 'Global.Players' } as const;

interface PlayerCountsProps {
  /**
   * Shown in the order given. Each count is also a React key, so the list must hold no duplicates.
   */
  counts: readonly string[];
  /**
   * While this is undefined, no choice is marked.
   */
  current: string | undefined;
  onChoose: (count: string) => void;
}

/** How many players a table seats. */
export function PlayerCounts({ counts, current, onChoose }: PlayerCountsProps) {
  const { players } = useResourceController(textKeys);
  return (
    <View accessibilityRole="radiogroup" style={styles.pill}>
      {counts.map((count) => {
        // Both sides are strings and compared strictly, so '2' matches '2' but not '02'.
        const isCurrent = count === current;
        return (
          <TouchableView
            key={count}
            accessibilityRole="radio"
            aria-checked={isCurrent}
            onPress={() => onChoose(count)}
            style={[styles.choice, isCurrent && styles.current]}
          >
            <Text weight="bold" style={[styles.text, isCurrent && styles.currentText]}>
              {count} {players}
            </Text>
          </TouchableView>
        );
      })}
    </View>
  );
}

/**
 * The choices share the width evenly through flex: 1, so two counts take half of the pill each and
 * three take a third.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    padding: SIZES.s_3,
    borderRadius: SIZES.s_20,
    backgroundColor: COLORS.blackWithOpacity32,
  },
  choice: {
    flex: 1,
    height: SIZES.s_36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_18,
  },
  current: { backgroundColor: COLORS.warning4 },
  text: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
  currentText: { color: COLORS.support3 },
});
