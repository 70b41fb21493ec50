/*
 * Puts a button for the leaderboards in a game table's header while a board is running. The outer
 * component checks the app config and keeps the boards fresh; the inner one reads them from the
 * store and draws the icon and rank. A press opens the boards through the caller's function and
 * then reports the click.
 */
import { useEffect, useMemo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { quietly } from '@/foundation/http/followRequest';
import { repeatInFront } from '@/foundation/repeatInFront';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { leaderboardImages } from '@/ui/images/leaderboardImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, readable, SIZES } from '@/ui/theme';
import {
  GAMEPLAY_LEADERBOARDS_REFRESH_INTERVAL_GAMEPLAY,
  MAX_RANK_FOR_BLUE_LB_HEADER_ICON,
} from './leaderboardConstants';
import { reportLb } from './reportLb';
import { getUserRankDetails } from './rules/ranks';
import { getCurrentLbData } from './rules/sorting';
import { refreshLeaderboards } from './widget/useLeaderboards';

const textKeys = { label: 'GameplayLB.Text.Leaderboard' } as const;
const { gameplayLeaderboardHeaderIcon, gameplayLeaderboardHeaderIconBlue } = leaderboardImages;

interface LeaderboardHeaderIconProps {
  openGameplayLeaderboardModal: () => void;
}

/** The way from a game table to the boards, with the player's rank on the one that runs. */
export function LeaderboardHeaderIcon(props: LeaderboardHeaderIconProps) {
  const isOffered = useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.isLeaderboardTabEnabled,
  );
  // Refreshing belongs to the outer component because `Icon` draws nothing while no board runs,
  // and it still has to appear once one does.
  useEffect(() => {
    if (!isOffered) return undefined;
    quietly(refreshLeaderboards);
    // The returned value becomes the effect's cleanup, which React runs on unmount or when the
    // config turns the feature off.
    return repeatInFront(refreshLeaderboards, GAMEPLAY_LEADERBOARDS_REFRESH_INTERVAL_GAMEPLAY);
  }, [isOffered]);
  return isOffered ? <Icon {...props} /> : null;
}

function Icon({ openGameplayLeaderboardModal }: LeaderboardHeaderIconProps) {
  const { label } = useResourceController(textKeys);
  const groups = useAppSelector((state) => state.gamePlayLeaderboardReducer.gamePlayLeaderboards);
  // Worked out again only for a new list, not at each render of the header.
  const current = useMemo(() => getCurrentLbData(groups), [groups]);
  const { isRunning, isRunningJoined, isUpcomingJoined, runningLeaderboard } = current;
  // Must stay below the hooks, whose number may not change between renders.
  if (!isRunning) return null;

  const { rank } = getUserRankDetails(runningLeaderboard?.scoreBoard);
  // A smaller rank is a better one, so blue marks a joined player at the limit or ahead of it. The
  // number beside the icon also needs a rank above 0.
  const isBlue = isRunningJoined && rank <= MAX_RANK_FOR_BLUE_LB_HEADER_ICON;
  const open = () => {
    openGameplayLeaderboardModal();
    // `joined` is also true for a player who has only joined the upcoming board. The id is that of
    // the running board and falls back to the upcoming one.
    reportLb('LBGameTableIconClicked', {
      joined: isRunningJoined || isUpcomingJoined,
      leaderboardId: (runningLeaderboard ?? current.upcomingLeaderboard)?.id,
    });
  };
  // The icon is small, so `hitSlop` widens the area that takes a press: 14 across with 12 more on
  // either side gives 38.
  return (
    <View style={styles.row}>
      <View style={styles.separator} />
      <TouchableView
        accessibilityLabel={label}
        accessibilityRole="button"
        hitSlop={SIZES.s_12}
        onPress={open}
        style={styles.button}
      >
        <Image
          source={isBlue ? gameplayLeaderboardHeaderIconBlue : gameplayLeaderboardHeaderIcon}
          style={styles.icon}
        />
        {isRunningJoined && rank > 0 ? (
          <Text weight="bold" style={styles.rank}>{`#${rank}`}</Text>
        ) : null}
      </TouchableView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  separator: {
    width: SIZES.s_1,
    height: SIZES.s_16,
    backgroundColor: COLORS.whiteAccentWithOpacity32,
  },
  button: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  icon: { width: SIZES.s_14, height: SIZES.s_14 },
  rank: { color: COLORS.white, fontSize: readable(SIZES.s_10) },
});
