import { useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { SIZES } from '@/ui/theme';
import { isCloseToBottom } from '@/utils/scrolling';
import { leaderboardJoinedValues, leaderboardStatusValues } from '../leaderboardConstants';
import type { Leaderboard } from '../leaderboardsRecords';
import { idsOf, reportLb } from '../reportLb';
import { LeaderboardCardDetails } from './LeaderboardCardDetails';
import { OwnRankRow } from './OwnRankRow';

const textKeys = { unnamed: 'GameplayLB.Text.Leaderboard' } as const;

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
  const endSeenOf = useRef(0);
  const reportEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!leaderboard || endSeenOf.current === leaderboard.id || !isCloseToBottom(nativeEvent)) {
      return;
    }
    endSeenOf.current = leaderboard.id;
    reportLb('LBModalScrolltoEnd', { ...idsOf(leaderboard), isOnGameTable: false });
  };
  return (
    <BottomSheetScrollable
      isVisible={!!leaderboard}
      handleClose={closeCardDetails}
      backdropOpacity={0.6}
      onScroll={reportEnd}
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
