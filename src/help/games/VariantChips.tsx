/*
 * Draws a scrolling strip of chips, one for all games and one for each variant in the store's
 * order. The selection lives in the parent: a press only hands the chip's type back, and the new
 * value returns as a property.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { TOUCHABLE_HIT_SLOP } from '@/constants/visual';
import { lookUp } from '@/foundation/lookUp';
import { ChoicePointer } from '@/foundation/ui/ChoicePointer';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import {
  MY_GAMES_FILTER_SELECTED_GRADIENT,
  MY_GAMES_FILTER_UNSELECTED_GRADIENT,
} from '@/ui/theme/gradients';
import { REAL_GAMES_TO_VARIANT_TYPE, VARIANT_TYPE_TO_NAME } from './myGamesConstants';

/**
 * Stands for no filter. It shares the number range of the variant types, so it must differ from
 * each of them, or that variant could not be selected alone.
 */
export const ALL_VARIANTS = 0;
const textKeys = { all: 'Global.Text.All' } as const;

interface VariantChipsProps {
  /**
   * A variant type or ALL_VARIANTS. A value that matches no chip leaves the strip without a
   * highlighted one.
   */
  selected: number;
  onSelect: (variantType: number) => void;
}

/** Narrows the games to one variant, in the order in which the lobby offers them. */
export function VariantChips({ selected, onSelect }: VariantChipsProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const order = useAppSelector((state) => state.realGamesReducer.realGamesOrder);
  // flatMap drops the ids for which the lookup finds no variant, since an empty array adds
  // nothing. Each type also serves as a key below, so two ids must not lead to the same type.
  const variants = order.flatMap((listId) => lookUp(REAL_GAMES_TO_VARIANT_TYPE, listId) ?? []);
  const chips = [
    { type: ALL_VARIANTS, label: texts.all },
    ...variants.map((type) => ({ type, label: VARIANT_TYPE_TO_NAME[type] })),
  ];
  return (
    <ScrollView
      accessibilityRole="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {chips.map(({ type, label }) => (
        <TouchableView
          key={type}
          accessibilityRole="tab"
          aria-selected={type === selected}
          hitSlop={TOUCHABLE_HIT_SLOP}
          onPress={() => onSelect(type)}
        >
          <Chip label={label} isSelected={type === selected} />
        </TouchableView>
      ))}
    </ScrollView>
  );
}

/**
 * The pointer takes the second colour of the selected gradient, so that it blends with the chip it
 * hangs from.
 */
const Chip = ({ label, isSelected }: { label: string; isSelected: boolean }) => (
  <>
    <Gradient
      colors={isSelected ? MY_GAMES_FILTER_SELECTED_GRADIENT : MY_GAMES_FILTER_UNSELECTED_GRADIENT}
      style={styles.chip}
    >
      <Text weight="bold" style={[styles.label, isSelected && styles.selectedLabel]}>
        {label}
      </Text>
    </Gradient>
    {isSelected ? <ChoicePointer color={MY_GAMES_FILTER_SELECTED_GRADIENT[1]} /> : null}
  </>
);

/**
 * A ScrollView grows by default; without these zeros the strip would compete with the list below
 * for height.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  row: { gap: SIZES.s_8, padding: SIZES.s_16 },
  chip: {
    height: SIZES.s_28,
    justifyContent: 'center',
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_14,
  },
  label: { color: COLORS.white, fontSize: SIZES.s_12, textTransform: 'uppercase' },
  selectedLabel: { color: COLORS.black },
});
