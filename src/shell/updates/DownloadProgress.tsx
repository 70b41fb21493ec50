/*
 * Draws the line of text and the bar that both update sheets show in place of their buttons while
 * a download runs. It keeps no state: the percent comes from the sheet and goes to the bar
 * unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { LinearProgress } from '@/ui/LinearProgress';
import { Text } from '@/ui/Text';
import { COLORS, PROGRESS_BAR_GRADIENTS, SIZES } from '@/ui/theme';

const textKeys = { downloading: 'MyProfile.UpdateModal.Downloading' } as const;

export function DownloadProgress({ percent }: { percent: number }) {
  const texts = useResourceController(textKeys);
  return (
    <View style={styles.container}>
      <Text style={styles.text}>{texts.downloading}</Text>
      <LinearProgress
        progress={percent}
        progressGradient={PROGRESS_BAR_GRADIENTS.default}
        progressBackground={COLORS.whiteAccentWithOpacity15}
        progressBarStyle={styles.bar}
      />
    </View>
  );
}

/**
 * The bar's own margins are set to zero, so the container's gap and padding do the spacing.
 */
const styles = StyleSheet.create({
  container: { alignSelf: 'stretch', gap: SIZES.s_8, paddingBottom: SIZES.s_8 },
  text: { color: COLORS.white, fontSize: SIZES.s_14, fontStyle: 'italic', textAlign: 'center' },
  bar: { marginHorizontal: 0, marginBottom: 0 },
});
