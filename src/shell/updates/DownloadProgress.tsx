import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { Text } from '@/ui/Text';
import { COLORS, PROGRESS_BAR_GRADIENTS, SIZES } from '@/ui/theme';

const textKeys = { downloading: 'MyProfile.UpdateModal.Downloading' } as const;

export function DownloadProgress({ percent }: { percent: number }) {
  const texts = useResourceController(textKeys);
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: Math.round(percent) }}
      style={styles.container}
    >
      <Text style={styles.text}>{texts.downloading}</Text>
      <View style={styles.track}>
        <Gradient
          colors={PROGRESS_BAR_GRADIENTS.default}
          style={[styles.done, { width: `${percent}%` }]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignSelf: 'stretch', gap: SIZES.s_8, paddingBottom: SIZES.s_8 },
  text: { color: COLORS.white, fontSize: SIZES.s_14, fontStyle: 'italic', textAlign: 'center' },
  track: {
    height: SIZES.s_8,
    overflow: 'hidden',
    borderRadius: SIZES.s_4,
    backgroundColor: COLORS.whiteAccentWithOpacity15,
  },
  done: { height: '100%', borderRadius: SIZES.s_4 },
});
