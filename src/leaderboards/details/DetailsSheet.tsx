/*
 * Shows the open board in a scrollable bottom sheet, with its name on top, the details in the
 * middle and the player's own rank in the footer. The `leaderboard` prop is both content and
 * switch: undefined hides the sheet, and closing it asks the owner to clear the prop.
 */
import { StyleSheet, View } from 'react-native';
import { isCloseToBottom } from '@/foundation/scrolling';
import { useResourceController } from '@/locale';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { SIZES } from '@/ui/theme';
import { leaderboardJoinedValues, leaderboardStatusValues } from '../leaderboardConstants';
import type { Leaderboard } from '../leaderboardsRecords';
import { LeaderboardCardDetails } from './LeaderboardCardDetails';
import { OwnRankRow } from './OwnRankRow';
import { useEndReport } from './useEndReport';

const textKeys = { unnamed: 'GameplayLB.Text.Leaderboard' } as const;

/**
 * A board that has not started shows no rank even to someone who joined, and one that was not
 * joined never does.
 */
const hasOwnRank = ({ status, parentLeaderboard }: Leaderboard): boolean =>
  status !== leaderboardStatusValues.upcoming &&
  parentLeaderboard.joined === leaderboardJoinedValues.joined;

interface DetailsSheetProps {
  /** The board that is open, if one is. */
  leaderboard: Leaderboard | undefined;
  closeCardDetails: () => void;
}

/** The details of a board over the lobby. */
export function DetailsSheet({ leaderboard, closeCardDetails }: DetailsSheetProps) {
  const texts = useResourceController(textKeys);
  // Called without a board too, since hooks have to run at each render.
  const reportEnd = useEndReport(leaderboard);
  return (
    <BottomSheetScrollable
      isVisible={!!leaderboard}
      handleClose={closeCardDetails}
      backdropOpacity={0.6}
      onScroll={({ nativeEvent }) => {
        // Can run many times in one scroll, as each event near the bottom gets here.
        if (isCloseToBottom(nativeEvent)) reportEnd();
      }}
      footerContainerStyle={styles.footer}
      headerContainer={() => (
        <View style={styles.header}>
          <SheetHeading
            text={leaderboard?.parentLeaderboard.name || texts.unnamed}
            onClose={closeCardDetails}
          />
        </View>
      )}
      actions={() =>
        leaderboard && hasOwnRank(leaderboard) ? <OwnRankRow leaderboard={leaderboard} /> : null
      }
    >
      {leaderboard ? (
        <LeaderboardCardDetails leaderboard={leaderboard} closeCardDetails={closeCardDetails} />
      ) : null}
    </BottomSheetScrollable>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: SIZES.s_16 },
  footer: { bottom: SIZES.s_8 },
});
