import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { COLORS, SIZES } from '../theme';
import { CloseButton } from './CloseButton';

interface SheetHeadingProps {
  text?: string;
  onClose?: () => void;
}

/** Heads a part of a sheet; the first one has the cross that closes it. */
export const SheetHeading = ({ text, onClose }: SheetHeadingProps) => (
  <View style={styles.heading}>
    <Text weight="bold" accessibilityRole={text ? 'header' : undefined} style={styles.title}>
      {text}
    </Text>
    {onClose ? <CloseButton onPress={onClose} /> : null}
  </View>
);

const styles = StyleSheet.create({
  heading: {
    // The touch area of the cross lies over what follows.
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: SIZES.s_8,
  },
  title: { flex: 1, color: COLORS.white, fontSize: SIZES.s_16 },
});
