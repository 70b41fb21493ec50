/*
 * Draws one language as a radio button with its name and sample letters, in one of three looks
 * that depend on isSelected. It keeps no state: a tap calls onSelect, and the look changes when
 * the parent passes a new value.
 */
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { LANGUAGE_SELECTED_CARD_GRADIENT, NULL_GRADIENT } from '@/ui/theme/gradients';

interface LanguageSelectionCardProps {
  display?: string;
  letters?: string;
  /** Null while nothing has been chosen at all. */
  isSelected: boolean | null;
  onSelect: () => void;
}

/**
 * True brings the gradient, the gold border, the tick and golden letters. False shows the ring and
 * dims the name to 0.64, while null shows the ring with the name at full strength. The strict
 * comparison with false is what separates the last two; a plain negation would dim all names
 * before any choice. For accessibility, null and false both count as unchecked.
 */
export const LanguageSelectionCard = ({
  display = 'English',
  letters = 'Aa',
  isSelected,
  onSelect,
}: LanguageSelectionCardProps) => (
  <TouchableView
    accessibilityLabel={display}
    accessibilityRole="radio"
    aria-checked={!!isSelected}
    onPress={onSelect}
    style={styles.place}
  >
    <Gradient
      colors={isSelected ? LANGUAGE_SELECTED_CARD_GRADIENT : NULL_GRADIENT}
      style={[styles.card, isSelected && styles.selected]}
    >
      <View style={styles.name}>
        {isSelected ? <SvgIcons.BigGreenTick width={SIZES.s_18} /> : <View style={styles.ring} />}
        <Text style={[styles.display, isSelected === false && styles.other]}>{display}</Text>
      </View>
      <Text weight="bold" style={[styles.letters, isSelected && styles.golden]}>
        {letters}
      </Text>
    </Gradient>
  </TouchableView>
);

/**
 * The border is there in each state and merely transparent until selected, so selecting a card
 * does not change its size. The ring is as wide as the tick for the same reason: the name stays in
 * place when they swap. At 47% two cards fit in a row.
 */
const styles = StyleSheet.create({
  place: { width: '47%' },
  card: {
    padding: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderColor: 'transparent',
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.blackWithOpacity16,
  },
  selected: { borderColor: COLORS.goldDull },
  name: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  ring: {
    width: SIZES.s_18,
    height: SIZES.s_18,
    borderWidth: SIZES.s_2,
    borderColor: COLORS.whiteAccentWithOpacity32,
    borderRadius: SIZES.s_10,
  },
  // Each script has a height of its own.
  display: { color: COLORS.white, fontSize: SIZES.s_16, lineHeight: SIZES.s_24 },
  other: { opacity: 0.64 },
  letters: {
    color: COLORS.whiteWithOpacity10,
    fontSize: SIZES.s_44,
    lineHeight: SIZES.s_64,
    textAlign: 'right',
  },
  golden: { color: COLORS.goldDull },
});
