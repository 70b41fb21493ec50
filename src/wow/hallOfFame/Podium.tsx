import { Image, StyleSheet, View } from 'react-native';
import { eventImages } from '@/ui/images/eventImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { convertAmountToINRCurrency } from '@/utils/money';
import type { HofData } from '../wowRecords';

/** From left to right. */
const places = ['second', 'first', 'third'] as const;

interface PodiumProps {
  leaders: NonNullable<HofData['cumulativeLeaderboard']>;
  onPlayerPress: (userId: number) => void;
}

/** The best three: whoever stands second from the left stands highest. */
export const Podium = ({ leaders, onPlayerPress }: PodiumProps) => (
  <View style={styles.podium}>
    {places
      .flatMap((place) => {
        const leader = leaders[place];
        return leader ? { ...leader, place } : [];
      })
      .map(({ place, name, amount, userId }, index) => (
        <TouchableView
          key={place}
          accessibilityRole="button"
          onPress={() => onPlayerPress(userId)}
          style={index !== 1 && styles.lower}
        >
          <Image source={eventImages[place]} style={styles.picture} />
          <View style={styles.texts}>
            <Text weight="bold" numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <Text weight="bold" style={styles.amount}>
              {`₹${convertAmountToINRCurrency(amount)}`}
            </Text>
          </View>
        </TouchableView>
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
  name: { color: COLORS.white, fontSize: SIZES.s_12, textDecorationLine: 'underline' },
  amount: { color: COLORS.goldDuller, fontSize: SIZES.s_14 },
});
