import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '../../../foundation/components/Button';
import { Text } from '../../../foundation/components/Text';
import { SIZES } from '../../../foundation/constants/style';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';

interface ListFailureProps {
  /** What could not be read. */
  what?: 'Games' | 'Tournaments';
  onReload: () => void;
}

/** Stands in place of a list that could not be read. */
export const ListFailure = ({ what = 'Games', onReload }: ListFailureProps) => (
  <View style={styles.failure}>
    <Text style={styles.text}>
      {sdkLocale.get(`GameRoomLobbyScreen.Text.Loading${what}FailureMessage`)}
    </Text>
    <ButtonPrimary
      size="xlg"
      title={sdkLocale.get(`GameRoomLobbyScreen.Text.Reload${what}`)}
      onPress={onReload}
    />
  </View>
);

const styles = StyleSheet.create({
  failure: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_16,
    padding: SIZES.s_16,
  },
  text: { color: '#ffffff', fontSize: SIZES.s_14, textAlign: 'center' },
});
