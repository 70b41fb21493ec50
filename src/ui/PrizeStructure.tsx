import type { ReactNode } from 'react';
import {
  Image,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { POINTS } from '@/constants/common';
import { leaderboardImages } from './images/leaderboardImages';
import { Text } from './Text';
import { COLORS, SIZES } from './theme';

export interface PodiumEntry {
  name: string;
  /** As it is read: "₹5,000". */
  amount: string;
  pnts?: number | string;
  icon?: ReactNode;
}

type Place = 1 | 2 | 3;

interface PrizeStructureProps {
  prizeList: Readonly<Record<Place, PodiumEntry>>;
  /** The place that is marked; any other number marks none. */
  rank: number;
  nameStyles?: StyleProp<TextStyle>;
  /** For the points. */
  prizeStyles?: StyleProp<TextStyle>;
  /** For the amounts. */
  pointsStyles?: StyleProp<TextStyle>;
  mainCardStyles?: StyleProp<ViewStyle>;
  sideCardsStyles?: StyleProp<ViewStyle>;
  mainBoxStyles?: StyleProp<ViewStyle>;
  sideBoxesStyles?: StyleProp<ViewStyle>;
  showPtsText?: boolean;
}

const { firstPrize, secondPrize, thirdPrize } = leaderboardImages;
const medals = { 1: firstPrize, 2: secondPrize, 3: thirdPrize };
const leftToRight: readonly Place[] = [2, 1, 3];

/** The three best, the first in the middle and higher than the others. A place without a prize stays free. */
export const PrizeStructure = ({ prizeList, rank, ...looks }: PrizeStructureProps) => (
  <View style={styles.podium}>
    {leftToRight.map((place) => (
      <View key={place} style={place === 1 ? styles.mainColumn : styles.sideColumn}>
        {prizeList[place].amount ? (
          <Card place={place} entry={prizeList[place]} isMarked={place === rank} {...looks} />
        ) : null}
      </View>
    ))}
  </View>
);

interface CardProps extends Omit<PrizeStructureProps, 'prizeList' | 'rank'> {
  place: Place;
  entry: PodiumEntry;
  isMarked: boolean;
}

function Card({ place, entry, isMarked, showPtsText, ...looks }: CardProps) {
  const isMain = place === 1;
  const { name, pnts, icon, amount } = entry;
  return (
    <View
      style={[
        styles.card,
        isMain ? looks.mainCardStyles : looks.sideCardsStyles,
        isMarked && marks[place],
      ]}
    >
      <Image
        source={medals[place]}
        resizeMode="contain"
        style={isMain ? styles.mainMedal : styles.sideMedal}
      />
      <Text numberOfLines={1} style={[styles.name, looks.nameStyles]}>
        {name}
      </Text>
      <View style={[styles.box, isMain ? looks.mainBoxStyles : looks.sideBoxesStyles]}>
        {pnts === undefined ? null : (
          <>
            <Text style={[styles.points, looks.prizeStyles]}>
              {pnts}
              {showPtsText ? ` ${POINTS}` : ''}
            </Text>
            <View style={styles.line} />
          </>
        )}
        <View style={styles.prize}>
          {icon}
          <Text weight="bold" numberOfLines={1} style={[styles.amount, looks.pointsStyles]}>
            {amount}
          </Text>
        </View>
      </View>
    </View>
  );
}

const marks = StyleSheet.create({
  1: { borderWidth: SIZES.s_2, borderColor: 'rgba(239, 202, 103, 1)' },
  2: { borderWidth: SIZES.s_2, borderColor: 'rgba(87, 87, 87, 1)', marginLeft: SIZES.s_8 },
  3: { borderWidth: SIZES.s_2, borderColor: 'rgba(184, 161, 135, 1)', marginRight: SIZES.s_8 },
});

const medal = { alignSelf: 'center' } as const;

const styles = StyleSheet.create({
  podium: { flexDirection: 'row' },
  sideColumn: { flex: 0.32, paddingTop: SIZES.s_30 },
  mainColumn: { flex: 0.36, paddingTop: SIZES.s_16, marginHorizontal: SIZES.s_8 },
  card: {
    marginTop: SIZES.s_20,
    padding: SIZES.s_6,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.blackWithOpacity32,
  },
  mainMedal: { ...medal, width: SIZES.s_60, height: SIZES.s_60, marginTop: -SIZES.s_30 },
  sideMedal: { ...medal, width: SIZES.s_40, height: SIZES.s_40, marginTop: -SIZES.s_20 },
  name: {
    marginVertical: SIZES.s_4,
    color: COLORS.white,
    fontSize: SIZES.s_12,
    textAlign: 'center',
  },
  box: { padding: SIZES.s_6, borderRadius: SIZES.s_8, backgroundColor: COLORS.blackWithOpacity24 },
  points: { color: COLORS.whiteAccentWithOpacity70, fontSize: SIZES.s_11, textAlign: 'center' },
  line: {
    height: SIZES.s_1,
    marginVertical: SIZES.s_4,
    backgroundColor: COLORS.whiteAccentWithOpacity15,
  },
  prize: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_4,
  },
  amount: { color: COLORS.white, fontSize: SIZES.s_14 },
});
