/*
 * Shows the split offer as a table of players, with the player's own share in the first row. The
 * own share comes from the UI state and the others from the split reducer, so the two sources are
 * joined here. Leaving the view resets its visibility flag, and one analytics event is recorded
 * for each time it is mounted.
 */
import { useEffect, useRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import type { SplitShare } from '../../engine/connection/messages';
import { SPLIT_STATUS } from '../../engine/protocol/enums';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { COLORS, SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { getCurrentTimeStamp } from '../../foundation/utils/time';
import {
  useCurrentTable,
  useCurrentTableId,
  useCurrentUiTable,
  useSdkSelector,
} from '../../store/hooks';
import { setSplitScreenVisibility } from '../../store/uiGamePlayActions';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { Grid } from '../components/Grid';
import { inCurrency } from '../inCurrency';

/**
 * One shared array, so that the selector returns the same reference while no split data exists. A
 * new [] on each run would look like a change and cause needless renders.
 */
const NO_SHARES: readonly SplitShare[] = [];

/** The offer to share the prize of a pool instead of playing on, and who has accepted it. */
export function SplitDetails() {
  const tableId = useCurrentTableId();
  const mine = useCurrentUiTable((ui) => ui.mySplitData);
  const shares = useSdkSelector(
    (state) => state.gamePlaySplitReducer.tables[tableId]?.splitData ?? NO_SHARES,
  );
  const isPracticeGame = useCurrentTable((table) => table.common.isPracticeGame);
  const isComplete = useCurrentTable((table) => table.currentState === 'complete');
  // every is true for an empty list, so the length check keeps an offer without shares from
  // counting as agreed. A complete table counts as agreed whatever the shares say.
  const isAgreed =
    isComplete ||
    (shares.length > 0 && shares.every((share) => share.splitStatus === SPLIT_STATUS.accepted));
  // Runs when the view goes away or the table changes. Without it the flag would stay set, and the
  // split details would be back as soon as the results open again.
  useEffect(() => () => setSplitScreenVisibility(tableId, false), [tableId]);
  useShownEvent(mine, shares.length);

  // The player's own share is dropped from the list, or it would appear twice under the same key.
  // With own id 1 and shares for 2, 1 and 3, the rows are 1, 2, 3.
  const rows = [mine, ...shares.filter(({ userId }) => userId !== mine.userId)];
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text weight="bold" style={styles.heading}>
        {sdkLocale.get('SplitScreen.Header.SplitAndWin')}
        <Text weight="bold" style={[styles.heading, styles.amount]}>
          {` ${inCurrency(mine.amount, isPracticeGame)}`}
        </Text>
      </Text>
      <Text weight="italic" style={styles.subHeading}>
        Everyone is a winner.
      </Text>
      <Grid
        columns={[
          { title: 'Player', flex: 5, isLeft: true },
          { title: 'Score', flex: 3 },
          { title: 'Drops Remaining', flex: 7 },
          { title: 'Amount', flex: 3 },
          { title: 'Status', flex: 5 },
        ]}
        rows={rows.map((share) => ({
          key: share.userId,
          cells: [
            share.displayName,
            share.totalScore,
            share.noOfDropsLeft,
            share.amount,
            <Status key="status" status={isAgreed ? SPLIT_STATUS.accepted : share.splitStatus} />,
          ],
        }))}
      />
    </ScrollView>
  );
}

/** Recorded once the offer has come, and at the latest when the player has seen enough of it. */
function useShownEvent({ totalScore, amount }: SplitShare, splitUsersCount: number) {
  const expiry = useCurrentTable((table) => table.timerRunning.currentTimerExpiry);
  // A ref survives renders without causing one, which is what holds the event to a single
  // recording.
  const isRecorded = useRef(false);
  useEffect(
    () => () => {
      if (isRecorded.current) return;
      isRecorded.current = true;
      // The timer value is in whole seconds, rounded down: 12,500 ms left gives 12, and an expiry
      // already past gives a negative number.
      recordMixpanelEvent('SplitWindowShown', {
        currentScore: totalScore,
        splitAmount: amount,
        splitUsersCount,
        timerValue: Math.floor((expiry - getCurrentTimeStamp()) / 1000),
      });
    },
    [totalScore, amount, splitUsersCount, expiry],
  );
}

/**
 * Status looks its text and icon up here without a fallback, so a new split status needs an entry.
 * The const assertion keeps the icon names literal, which lets them index GamePlayImages.
 */
const STATUSES = {
  [SPLIT_STATUS.accepted]: { text: 'Accepted', icon: 'Correct' },
  [SPLIT_STATUS.rejected]: { text: 'Rejected', icon: 'Incorrect' },
  [SPLIT_STATUS.waiting]: { text: 'Waiting...', icon: undefined },
} as const;

function Status({ status }: { status: SplitShare['splitStatus'] }) {
  const { text, icon } = STATUSES[status];
  return (
    <View style={styles.status}>
      {icon && <Image source={GamePlayImages[icon]} style={styles.icon} />}
      <Text style={styles.statusText}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: SIZES.s_42, paddingVertical: SIZES.s_12 },
  heading: { color: '#ffffff', fontSize: SIZES.s_18, textAlign: 'center' },
  amount: { color: COLORS.secondary1 },
  subHeading: {
    color: '#ffffffB3',
    fontSize: SIZES.s_12,
    textAlign: 'center',
    marginBottom: SIZES.s_12,
  },
  status: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  icon: { width: SIZES.s_10, height: SIZES.s_10 },
  statusText: { color: '#ffffff', fontSize: SIZES.s_12 },
});
