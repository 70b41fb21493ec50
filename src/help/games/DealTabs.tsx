/*
 * Draws one tab for each deal and reports the one that is pressed. It keeps no selection: the
 * parent passes `selected` and must change it in `onSelect` for the highlight to move. Deals count
 * from 0 in the props and from 1 on the labels.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = { deal: 'Global.Deal' } as const;

interface DealTabsProps {
  count: number;
  /** From 0. */
  selected: number;
  onSelect: (deal: number) => void;
}

/** The deals of a game in a row that fills the width, or scrolls. */
export function DealTabs({ count, selected, onSelect }: DealTabsProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  // A count of 3 gives 0, 1 and 2, labelled 1, 2 and 3; a count of 0 gives no tabs.
  const deals = Array.from({ length: count }, (_, deal) => deal);
  return (
    <ScrollView
      accessibilityRole="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {deals.map((deal) => {
        const isSelected = deal === selected;
        return (
          <TouchableView
            key={deal}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(deal)}
            style={[styles.tab, isSelected && styles.selected]}
          >
            <Text weight="bold" style={[styles.label, isSelected && styles.selectedLabel]}>
              {texts.deal} {deal + 1}
            </Text>
          </TouchableView>
        );
      })}
    </ScrollView>
  );
}

/**
 * The row is at least as wide as the strip and its tabs share the spare width; when they need
 * more, it scrolls. The transparent border holds the place of the coloured one, so a label does
 * not move when its tab is selected.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  row: { flexGrow: 1 },
  tab: {
    flexGrow: 1,
    height: SIZES.s_40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SIZES.s_12,
    borderBottomWidth: SIZES.s_2,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: COLORS.warning4 },
  label: {
    color: COLORS.whiteAccentWithOpacity70,
    fontSize: SIZES.s_12,
    textTransform: 'uppercase',
  },
  selectedLabel: { color: COLORS.warning4 },
});
