import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  failed: 'LobbyScreen.Text.LoadingGamesFailureMessage',
  reload: 'LobbyScreen.Text.ReloadGames',
} as const;

/** Stands in place of games that could not be read. */
export function GamesFailure({ onReload }: { onReload: () => void }) {
  const texts = useResourceController(textKeys);
  return (
    <View style={styles.failure}>
      <Text style={styles.text}>{texts.failed}</Text>
      <ButtonPrimary title={texts.reload} size="xlg" onPress={onReload} />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_16,
    padding: SIZES.s_32,
  },
  text: { color: COLORS.white, fontSize: SIZES.s_16, textAlign: 'center' },
});
