/*
 * Chooses what stands in the leaderboard's place, from the state of the load, the player's
 * deposits and the boards there are. `useLeaderboards` is told whether the widget is shown and
 * gives the boards or a failure. Failure and waiting are settled first, then the missing deposit,
 * then the empty list. Past those, `BoardList` draws the boards with a heading and, away from a
 * game table, the upgrade widget and the way to older boards.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ROUTES } from '@/constants/routes';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { getUserKYC } from '@/kyc/kycApi';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { leaderboardImages } from '@/ui/images/leaderboardImages';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { openScreen } from '@/utils/openScreen';
import { BoardList, type LeaderboardLink } from './widget/BoardList';
import { MoreBoards } from './widget/MoreBoards';
import { Failure, LockedBoard, NoBoards } from './widget/notices';
import { UpgradeWidget } from './widget/UpgradeWidget';
import { useLeaderboards } from './widget/useLeaderboards';

const textKeys = {
  title: 'GameplayLB.Text.Leaderboard',
  message: 'GameplayLB.Text.LeaderboardMessage',
} as const;

interface GameplayLeaderboardProps {
  isShown: boolean;
  link?: LeaderboardLink;
  /** At a game table, where the boards stand in a sheet. */
  handleAddTable?: () => void;
  isAtEnd?: boolean;
}

/** The boards on which a player can score now. Before the first deposit they only see what is to be won. */
export function GameplayLeaderboard({
  isShown,
  link,
  handleAddTable,
  isAtEnd,
}: GameplayLeaderboardProps) {
  // The hooks stand above the early returns, as React needs them in the same order in each render.
  const dispatch = useAppDispatch();
  const { boards, hasFailed } = useLeaderboards(isShown);
  const hasDeposited = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips.addCashCount > 0,
  );
  // A prize above a limit is paid to verified players only.
  useEffect(() => {
    // A failure is dropped, so the boards do not depend on this request.
    dispatch(getUserKYC()).catch(noop);
  }, [dispatch]);

  // Comes before the check for boards, which could otherwise leave a spinner turning for a load
  // that has failed.
  if (hasFailed) return <Failure />;
  if (!boards) return <Spinner />;
  const { leaderboardsList: current, completedOrExpiredLeaderboards: past, cohortList } = boards;
  // With nothing current, the first past board fills the place. Out of three past boards one is
  // then shown and `hasMore` is true; out of one, it is false.
  const shown = current.length > 0 ? current : past.slice(0, 1);
  // `includes` compares by identity, which works because `shown` holds the very objects of these
  // lists.
  const hasMore = past.some((board) => !shown.includes(board));
  const [first] = shown;
  // Without a deposit an empty list shows nothing at all, not the notice about missing boards.
  if (!hasDeposited) return first ? <LockedBoard board={first} /> : null;
  if (!first) return <NoBoards />;
  // The handler's mere presence marks the game table, so passing one elsewhere would hide the
  // upgrade widget and the way to the history.
  const isOnTable = handleAddTable !== undefined;
  return (
    <BoardList
      boards={shown}
      heading={<Heading isOnTable={isOnTable} />}
      link={link}
      handleAddTable={handleAddTable}
      isAtEnd={isAtEnd}
    >
      {isOnTable ? null : (
        <>
          <Upgrade cohort={cohortList[0]} />
          {hasMore ? (
            <MoreBoards onPress={() => openScreen(ROUTES.GameplayLeaderboardHistory)} />
          ) : null}
        </>
      )}
    </BoardList>
  );
}

function Heading({ isOnTable }: { isOnTable: boolean }) {
  const texts = useResourceController(textKeys);
  // Read once per mount, so a change in the remote config does not make the heading come or go
  // while it is on screen.
  const [isOffered] = useState(() => readRemoteBoolean('is_leaderboard_message_visible'));
  if (!isOffered) return null;
  if (isOnTable) {
    return (
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {texts.title}
      </Text>
    );
  }
  return (
    <View style={styles.message}>
      <Image source={leaderboardImages.gameplayLeaderboardBlue} style={styles.podium} />
      <Text weight="bold" style={styles.text}>
        {texts.message}
      </Text>
    </View>
  );
}

/**
 * The list of cohorts may be empty, in which case its first entry is undefined.
 */
function Upgrade({ cohort }: { cohort: string | undefined }) {
  const [isOffered] = useState(() => readRemoteBoolean('is_gameplay_leaderboard_widget_enabled'));
  return isOffered ? <UpgradeWidget cohort={cohort} /> : null;
}

const styles = StyleSheet.create({
  title: { color: COLORS.white, fontSize: SIZES.s_18 },
  message: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  podium: { width: SIZES.s_40, height: SIZES.s_40, resizeMode: 'contain' },
  text: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
});
