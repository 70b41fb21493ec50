/*
 * Shows a number as fixed text with a button to discard it, in the place where UsernameInput
 * otherwise puts the editable field. It keeps no state: onClear tells the parent, which drops the
 * proof and brings the field back.
 */
import { StyleSheet, View } from 'react-native';
import { TOUCHABLE_HIT_SLOP } from '@/constants/visual';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

/** A number that the caller-identity service vouches for. The player may use another one. */
export function ProvenNumber({ number, onClear }: { number: string; onClear: () => void }) {
  // The prefix is written here, so the number must come without it, as withoutCountry leaves it.
  return (
    <View style={styles.box}>
      <View>
        <Text style={styles.label}>Mobile</Text>
        <Text weight="bold" style={styles.number}>
          +91 {number}
        </Text>
      </View>
      <TouchableView
        accessibilityLabel="Use another number"
        accessibilityRole="button"
        hitSlop={TOUCHABLE_HIT_SLOP}
        onPress={onClear}
      >
        <SvgIcons.CloseCircle width={SIZES.s_24} height={SIZES.s_24} />
      </TouchableView>
    </View>
  );
}

/**
 * The border has the color that MobileNumberField uses for focus, and it stays that way.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: SIZES.s_64,
    paddingHorizontal: SIZES.s_16,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.secondary2,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  label: { color: COLORS.whiteAccentWithOpacity70, fontSize: SIZES.s_12 },
  number: { color: COLORS.white, fontSize: SIZES.s_18, letterSpacing: 1 },
});
