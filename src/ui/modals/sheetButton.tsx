import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '../Button';
import { SIZES } from '../theme';

/**
 * Gives a sheet one large button that stays at its foot:
 *
 *     <BottomSheet {...sheetButton(texts.add, add)} isVisible={isVisible} handleClose={close}>
 */
export const sheetButton = (title: string, onPress: () => void) => ({
  actions: () => (
    <View style={styles.button}>
      <ButtonPrimary title={title} size="xxxlg" fullWidth onPress={onPress} />
    </View>
  ),
  scrollContainerStyle: styles.overButton,
});

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', flexDirection: 'row' },
  overButton: { marginBottom: SIZES.s_80 },
});
