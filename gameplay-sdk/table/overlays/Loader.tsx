/*
 * Draws a dimmed layer with a loading card over the table, from the loader's state in the store
 * and the current table. Both conditions must hold: something is loading, and the player is not
 * the one awaited. A player whose move is due thus keeps a clear view even while loading goes on.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingCard, loadingText } from '@/foundation/ui/LoadingCard';
import { Text } from '../../foundation/components/Text';
import { Z_INDEX } from '../../foundation/constants/style';
import { useCurrentTable, useSdkSelector } from '../../store/hooks';
import { isPlayerAwaited } from '../stages';

/** Covers the table while something that the player asked for takes its time, but no move of theirs. */
export function Loader() {
  const { isLoading, message } = useSdkSelector((state) => state.loaderReducer);
  const isAwaited = useCurrentTable(isPlayerAwaited);
  if (!isLoading || isAwaited) return null;
  // The message serves twice, as label for screen readers and as text in the card; when it is
  // empty, the card stands without text.
  return (
    <View accessibilityRole="progressbar" accessibilityLabel={message} style={styles.dim}>
      <LoadingCard>{message ? <Text style={loadingText}>{message}</Text> : null}</LoadingCard>
    </View>
  );
}

const styles = StyleSheet.create({
  dim: { ...StyleSheet.absoluteFill, zIndex: Z_INDEX.lg, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
});
