/*
 * Draws a row of numbered circles from today's number and whether today's reward is taken. With
 * today as 3 and unclaimed, 1 and 2 have ticks, 3 is highlighted and later days show plain
 * numbers; once it is claimed, 3 gets a tick too and no circle is highlighted.
 */
import { StyleSheet, View } from 'react-native';
import { TOTAL_DLC_DAYS } from '@/constants/banners';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';

/**
 * Built once at load; adding 1 makes the days start at 1 instead of 0.
 */
const days = Array.from({ length: TOTAL_DLC_DAYS }, (_, index) => index + 1);

interface LoginDaysProps {
  /** Today's. */
  number: number;
  freeRewardClaimed: boolean;
}

/** A circle for each day: done, today's, or still to come. */
export const LoginDays = ({ number: today, freeRewardClaimed }: LoginDaysProps) => (
  <View style={styles.row}>
    {days.map((day) => {
      const isToday = day === today;
      // Earlier days count as done by their position alone; the flag speaks only of today.
      const isDone = day < today || (isToday && freeRewardClaimed);
      return (
        <View key={day} style={[styles.day, isToday && !isDone && styles.today]}>
          {isDone ? (
            <SvgIcons.TickWhite width={SIZES.s_10} />
          ) : (
            <Text weight="bold-italic" style={[styles.number, isToday && styles.todaysNumber]}>
              {day}
            </Text>
          )}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SIZES.s_4 },
  day: {
    width: SIZES.s_16,
    height: SIZES.s_16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity4,
  },
  today: { backgroundColor: COLORS.warning1 },
  number: { color: COLORS.white, fontSize: readable(SIZES.s_10), lineHeight: SIZES.s_13 },
  todaysNumber: { color: COLORS.support3 },
});
