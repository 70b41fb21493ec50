import { StyleSheet, View } from 'react-native';
import { BONUS_HOUR_WIDGET_ID } from '@/constants/banners';
import { CURRENT_TIME } from '@/constants/dates';
import { DAYS_IN_MONTH } from '@/constants/timing';
import { useResourceController } from '@/locale';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { getTimeDiff } from '@/utils/time';

const textKeys = { expiresIn: 'Global.ExpiresIn' } as const;

interface OfferExpiryProps {
  id?: number;
  endTime?: string;
}

/** How long an offer still runs, if that is within a month. */
export function OfferExpiry({ id, endTime }: OfferExpiryProps) {
  const texts = useResourceController(textKeys);
  const { title, diffDays } = getTimeDiff(CURRENT_TIME, endTime);
  if (!endTime || diffDays === undefined || diffDays > DAYS_IN_MONTH) return null;
  return (
    <View style={[styles.box, diffDays === 0 && styles.lastDay]}>
      <Text style={styles.text}>{texts.expiresIn}</Text>
      {id === BONUS_HOUR_WIDGET_ID ? (
        <CountdownDisplay end={Date.parse(endTime)} style={styles.text} />
      ) : (
        <Text style={styles.text}>{title}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: SIZES.s_4,
    padding: SIZES.s_8,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.support3,
  },
  lastDay: { backgroundColor: '#BF1F2F' },
  text: { color: COLORS.white, fontSize: SIZES.s_14 },
});
