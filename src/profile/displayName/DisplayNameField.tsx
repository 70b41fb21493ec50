import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { USER_NAME_CHAR_LIMIT } from '@/constants/limits';
import { fontFace } from '@/ui/fonts';
import { COLORS, SIZES } from '@/ui/theme';

export const DisplayNameField = (props: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput
    accessibilityLabel={props.placeholder}
    autoComplete="off"
    autoCorrect={false}
    blurOnSubmit={false}
    maxLength={USER_NAME_CHAR_LIMIT.max}
    placeholderTextColor={COLORS.whiteAccentWithOpacity60}
    selectionColor={COLORS.secondary2}
    style={styles.name}
    testID="display-name"
    {...props}
  />
);

const styles = StyleSheet.create({
  name: {
    alignSelf: 'center',
    width: '80%',
    height: SIZES.s_48,
    padding: 0,
    borderBottomWidth: SIZES.s_1,
    borderBottomColor: COLORS.whiteAccentWithOpacity32,
    color: COLORS.white,
    fontSize: SIZES.s_20,
    textAlign: 'center',
    ...fontFace('semi-bold'),
  },
});
