import { Image, StyleSheet } from 'react-native';
import { bonusHourBubbleConstants, hitSlops } from '@/constants/layout';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { sleep } from '@/utils/callbacks';
import { useOneAtATime } from '@/utils/useOneAtATime';

const textKeys = { refresh: 'LobbyScreen.BonusHourModal.Text.RefreshEarnings' } as const;

/** Asks for what the last minutes have earned; again only after a moment. */
export function RefreshLink({ onRefresh }: { onRefresh: () => Promise<unknown> }) {
  const texts = useResourceController(textKeys);
  const refresh = useOneAtATime(async () => {
    const pause = sleep(bonusHourBubbleConstants.REFRESH_EARNINGS_DEBOUNCE_INTERVAL);
    await onRefresh();
    await pause;
  });
  return (
    <TouchableView
      accessibilityRole="button"
      hitSlop={hitSlops.bonusHourRefreshText}
      onPress={refresh}
      style={styles.link}
    >
      <Image source={appImages.refresh} style={styles.icon} />
      <Text style={styles.text}>{texts.refresh}</Text>
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: SIZES.s_6 },
  icon: { width: SIZES.s_14, height: SIZES.s_14 },
  text: { color: COLORS.accent4, fontSize: SIZES.s_13, textDecorationLine: 'underline' },
});
