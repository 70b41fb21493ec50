/*
 * Stacks a board's LeaderboardCTA above its PrizeDistribution; the leaderboard goes to both, while
 * the props that come from BoardWays are passed on untouched to LeaderboardCTA alone.
 */
import { StyleSheet, View } from 'react-native';
import { SIZES } from '@/ui/theme';
import { LeaderboardCTA } from '../card/LeaderboardCTA';
import type { BoardWays } from '../card/useBoardSteps';
import type { Leaderboard } from '../leaderboardsRecords';
import { PrizeDistribution } from './PrizeDistribution';

/**
 * A prop added to BoardWays reaches LeaderboardCTA through the rest spread, with no change here.
 */
interface LeaderboardCardDetailsProps extends BoardWays {
  leaderboard: Leaderboard;
}

/** A board with its ranks and prizes. */
export const LeaderboardCardDetails = ({ leaderboard, ...ways }: LeaderboardCardDetailsProps) => (
  <View style={styles.details}>
    <LeaderboardCTA leaderboard={leaderboard} isInCardDetails {...ways} />
    <PrizeDistribution leaderboard={leaderboard} />
  </View>
);

const styles = StyleSheet.create({ details: { gap: SIZES.s_16, paddingVertical: SIZES.s_12 } });
