import { StyleSheet, View } from 'react-native';
import type { ColoredButtonProps } from '@/foundation/ui/createButtons';
import { ButtonTransparent } from './Button';
import { COLORS, SIZES } from './theme';

/** For the way that is there, but not the one to take first. */
export const OutlinedButton = (props: ColoredButtonProps) => (
  <View style={styles.outline}>
    <ButtonTransparent color={COLORS.white} {...props} />
  </View>
);

const styles = StyleSheet.create({
  outline: {
    alignSelf: 'center',
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity50,
    borderRadius: SIZES.s_28,
  },
});
