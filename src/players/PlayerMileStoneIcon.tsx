import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { quietly } from '@/foundation/http/followRequest';
import { Gradient } from '@/platform/gradient';
import { useAppDispatch, useAppSelector } from '@/store';
import { playerProfileImages } from '@/ui/images/appImages';
import { COLORS, PLAYER_PROFILE_BACKGROUND, SIZES } from '@/ui/theme';
import { getPlayerMileStone } from './playersApi';

/** A small mark on the seat of a player who celebrates having joined years ago. */
export function PlayerMileStoneIcon({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  const player = useAppSelector(
    (state) => state.playerMileStoneReducer.playerMileStoneData[userId],
  );
  const isKnown = player !== undefined;
  const year = player?.mileStoneYear;
  useEffect(() => {
    if (isKnown) return;
    quietly(() => dispatch(getPlayerMileStone([userId]))).catch((error) =>
      Logger.write('Error in getPlayerMileStone in PlayerMileStoneIcon', error),
    );
  }, [isKnown, userId, dispatch]);
  useEffect(() => {
    if (!year) return;
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.GTProfileMilestoneShown, { playerUserId: userId });
  }, [year, userId]);
  if (!year) return null;
  return (
    <Gradient colors={PLAYER_PROFILE_BACKGROUND} style={styles.ring}>
      <View style={styles.disc}>
        <Image source={playerProfileImages.celebrationIcon} style={styles.icon} />
      </View>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  ring: { padding: 0.5, borderRadius: SIZES.s_8 },
  disc: { padding: SIZES.s_2, borderRadius: SIZES.s_16, backgroundColor: COLORS.support6 },
  icon: { width: SIZES.s_10, height: SIZES.s_10 },
});
