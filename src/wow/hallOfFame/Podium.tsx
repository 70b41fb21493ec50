import { Image, StyleSheet, View } from 'react-native';
import { eventImages } from '@/ui/images/eventImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { convertAmountToINRCurrency } from '@/utils/money';
import type { HofData } from '../wowRecords';

/** From left to right. */
const places = ['second', 'first', 'third'] as const;

/** The best three: whoever stands second from the left stands highest. */
export const Podium = ({ leaders }: { leaders: NonNullable<HofData['cumulativeLeaderboard']> }) => (
  <View style={styles.podium}>
    {places
      .flatMap((place) => {
        const leader = leaders[place];
        return leader ? { ...leader, place } : [];
      })
      .map(({ place, name, amount }, index) => (
        <View key={place} style={index !== 1 && styles.lower}>
          <Image source={eventImages[place]} style={styles.picture} />
          <View style={styles.texts}>
            <Text weight="bold" numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <Text weight="bold" style={styles.amount}>
              {`₹${convertAmountToINRCurrency(amount)}`}
            </Text>
          </View>
        </View>
      ))}
  </View>
);

const styles = StyleSheet.create({
  podium: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'center' },
  lower: { marginTop: SIZES.s_40 },
  picture: { width: SIZES.s_98, height: SIZES.s_98 / 0.8, resizeMode: 'contain' },
  texts: {
    position: 'absolute',
    bottom: SIZES.s_8,
    left: SIZES.s_8,
    right: SIZES.s_8,
    alignItems: 'center',
  },
  name: { color: COLORS.white, fontSize: SIZES.s_12 },
  amount: { color: COLORS.goldDuller, fontSize: SIZES.s_14 },
});
