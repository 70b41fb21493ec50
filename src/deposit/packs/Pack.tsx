/*
 * Draws one tile in the row of deposit packs, as a radio button that hands its amount to the
 * parent when pressed. The tile keeps no state: the parent says whether it is highlighted, and the
 * pack may carry a flag of its own. A tile that is on swaps its "Get" line for a tick and a
 * pointer, both placed absolutely, so they do not change the height of the row.
 */
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, readable, SIZES } from '@/ui/theme';
import type { AddCashPack } from '../depositRecords';

interface PackProps {
  pack: AddCashPack;
  isSelected: boolean;
  /** The offer of the day runs out: the pointer has the colour of the clock below. */
  isUrgent: boolean;
  /**
   * Gets the amount rather than the position, because the amount is what identifies a pack within
   * the row.
   */
  selectPack: (amount: number) => void;
}

/** One deposit pack of the row. The selected one points down to its details. */
export function Pack({ pack, isSelected, isUrgent, selectPack }: PackProps) {
  const { amount, worth, selected } = pack;
  // Either source is enough to draw the tile as on. The double negation turns a missing flag into
  // false.
  const isOn = isSelected || !!selected;
  return (
    <TouchableView
      accessibilityLabel={`₹${amount}`}
      accessibilityRole="radio"
      aria-checked={isOn}
      activeOpacity={1}
      onPress={() => selectPack(amount)}
      style={styles.tile}
    >
      <Gradient colors={isOn ? RAISED : FLAT} style={[styles.face, isOn && styles.selected]}>
        <Text weight="bold" style={[styles.amount, isOn && styles.selectedAmount]}>
          {amount}
        </Text>
        {isOn ? null : (
          <Text numberOfLines={1} style={styles.worth}>
            {`Get ₹ ${worth || amount}`}
          </Text>
        )}
      </Gradient>
      {isOn ? (
        <>
          <View style={styles.tick}>
            <SvgIcons.PackSelectedTick width={SIZES.s_18} />
          </View>
          <View style={[styles.pointer, isUrgent && styles.urgentPointer]} />
        </>
      ) : null}
    </TouchableView>
  );
}

/**
 * The two colour pairs go to the same Gradient, so switching a tile changes its colours and not
 * the tree of views.
 */
const RAISED = [COLORS.whiteAccentWithOpacity32, COLORS.whiteAccentWithOpacity10];
/**
 * The same colour twice gives an even fill.
 */
const FLAT = [COLORS.blackWithOpacity24, COLORS.blackWithOpacity24];

/**
 * The tiles share the row evenly through flex, but the cap of 30% stops a few packs from filling
 * it: two tiles take at most 60% of the width. The pointer is a view without a size of its own,
 * whose transparent side borders leave the bottom border as a triangle.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, maxWidth: '30%', height: SIZES.s_80 },
  face: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity10,
    borderRadius: SIZES.s_12,
  },
  selected: { borderColor: COLORS.secondary2 },
  amount: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_20 },
  selectedAmount: { color: COLORS.white, fontSize: SIZES.s_22 },
  worth: {
    alignSelf: 'stretch',
    marginTop: SIZES.s_4,
    paddingTop: SIZES.s_4,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.whiteAccentWithOpacity20,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: readable(SIZES.s_11),
    textAlign: 'center',
  },
  tick: { position: 'absolute', top: -SIZES.s_9, alignSelf: 'center' },
  // A triangle that stands on the upper edge of the details.
  pointer: {
    position: 'absolute',
    bottom: -SIZES.s_12,
    alignSelf: 'center',
    borderLeftWidth: SIZES.s_8,
    borderRightWidth: SIZES.s_8,
    borderBottomWidth: SIZES.s_8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: COLORS.secondary2,
  },
  urgentPointer: { borderBottomColor: COLORS.warning4 },
});
