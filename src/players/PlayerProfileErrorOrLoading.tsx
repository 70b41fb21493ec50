import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { PlayerProfileNoData } from './card/PlayerProfileNoData';
import { NoFigures, ProfileFrame } from './card/ProfileFrame';
import { tileStyles } from './card/tileStyles';

interface PlayerProfileErrorOrLoadingProps {
  userId: number;
  containerStyles?: StyleProp<ViewStyle>;
}

/** The card of a player whose profile is on its way, or did not come. */
export function PlayerProfileErrorOrLoading({
  userId,
  containerStyles,
}: PlayerProfileErrorOrLoadingProps) {
  const isLoading = useAppSelector((state) => state.playerProfileReducer.playerProfileLoading);
  return (
    <ProfileFrame identity={<IdentityBars />} style={containerStyles}>
      {isLoading ? (
        <FigureBars />
      ) : (
        <NoFigures>
          <PlayerProfileNoData userId={userId} />
        </NoFigures>
      )}
    </ProfileFrame>
  );
}

const Bar = ({ width, height = SIZES.s_10 }: { width: number; height?: number }) => (
  <View style={[styles.bar, { width, height }]} />
);

const IdentityBars = () => (
  <>
    <Bar width={SIZES.s_100} height={SIZES.s_14} />
    <View style={styles.badges}>
      <Bar width={SIZES.s_60} />
      <Bar width={SIZES.s_60} />
    </View>
  </>
);

const FigureBars = () => (
  <>
    <View style={styles.gamesWon}>
      <Bar width={SIZES.s_100} />
    </View>
    <Bar width={SIZES.s_120} />
    <View style={[tileStyles.row, styles.tiles]}>
      {[1, 2, 3, 4, 5].map((tile) => (
        <View key={tile} testID="loading-game" style={[tileStyles.tile, styles.tile]}>
          <Bar width={SIZES.s_60} />
          <View style={tileStyles.facts}>
            <Bar width={SIZES.s_16} />
            <Text style={styles.divider}>|</Text>
            <Bar width={SIZES.s_32} />
          </View>
        </View>
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  bar: { borderRadius: SIZES.s_4, backgroundColor: COLORS.whiteAccentWithOpacity15 },
  badges: { flexDirection: 'row', gap: SIZES.s_10 },
  gamesWon: {
    alignItems: 'center',
    justifyContent: 'center',
    aspectRatio: 25 / 3,
    borderRadius: SIZES.s_6,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity15,
  },
  tiles: { flexDirection: 'row', overflow: 'hidden' },
  tile: { backgroundColor: COLORS.whiteAccentWithOpacity08 },
  divider: { color: COLORS.whiteAccentWithOpacity32, fontSize: readable(SIZES.s_10) },
});
