import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

/** Heads a part of a sheet; the first one has the cross that closes it. */
export const SheetHeading = ({ text, onClose }: { text: string; onClose?: () => void }) => (
  <View style={styles.heading}>
    <Text weight="bold" accessibilityRole="header" style={styles.title}>
      {text}
    </Text>
    {onClose ? <CloseButton onPress={onClose} /> : null}
  </View>
);

export const SheetText = ({ text, isSmall = false }: { text: string; isSmall?: boolean }) => (
  <Text style={[styles.text, isSmall && styles.small]}>{text.trim()}</Text>
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', marginTop: SIZES.s_8 },
  title: { flex: 1, color: COLORS.white, fontSize: SIZES.s_16 },
  text: {
    marginTop: SIZES.s_8,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
  },
  small: { fontSize: SIZES.s_12, lineHeight: SIZES.s_18, fontStyle: 'italic' },
});
