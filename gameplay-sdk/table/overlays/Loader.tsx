import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Text } from '../../foundation/components/Text';
import { SIZES, Z_INDEX } from '../../foundation/constants/style';
import { useSdkSelector } from '../../store/hooks';

/** Covers the table while something that the player asked for takes its time. */
export function Loader() {
  const { isLoading, message } = useSdkSelector((state) => state.loaderReducer);
  if (!isLoading) return null;
  return (
    <View accessibilityRole="progressbar" accessibilityLabel={message} style={styles.dim}>
      <ActivityIndicator size="large" color="#A78762" />
      <Text style={styles.message}>{message}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  dim: {
    ...StyleSheet.absoluteFill,
    zIndex: Z_INDEX.lg,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  message: {
    position: 'absolute',
    alignSelf: 'center',
    top: '50%',
    marginTop: SIZES.s_40,
    color: '#ffffff',
    fontSize: SIZES.s_16,
    textAlign: 'center',
  },
});
