/*
 * Stacks the prize face, the cover to scratch off and a lock picture in one square card. The
 * parent owns the progress: it passes in whether scratching is complete, the claim and its
 * release, and hears of scratching through the events handed on to `ScratchView`. From those flags
 * the card derives one locked state, which drives a single animated value for both its size and
 * the lock's opacity.
 */
import { useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SCRATCH_CARD_DEFAULT_CONFIG } from '@/constants/rewards';
import { SCRATCHVIEW_DEFAULT_TIMEOUT_DELAY } from '@/constants/timing';
import {
  SCRATCH_CARD_FOREGROUND_IMAGE,
  WOW_SCRATCH_CARD_FOREGROUND_IMAGE,
} from '@/constants/webAddresses';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';
import { rewardImages } from '@/ui/images/rewardImages';
import { COLORS, SIZES } from '@/ui/theme';
import { useIsEventLive } from '@/wow/eventState';
import type { VariableRewardClaim } from '../variableRewardsRecords';
import { CardFace } from './CardFace';
import { type ScratchEvents, ScratchView } from './ScratchView';

interface ScratchCardProps extends ScratchEvents {
  /** One of `SURPRISE_REWARD_TYPE`. */
  rewardType: number;
  /**
   * Handed to the face beneath the cover; it doesn't stop the player from scratching.
   */
  loading: boolean;
  isScratchComplete: boolean;
  isRewardReleased: boolean;
  scratchCardData?: VariableRewardClaim;
  /**
   * Only its presence counts: a truthy value tells the face that the claim has failed.
   */
  error?: unknown;
  /**
   * In percent of the cover's area; the configured default applies when it is left out.
   */
  threshold?: number;
  label: string;
  cardStyle?: StyleProp<ViewStyle>;
  scratchViewStyle?: StyleProp<ViewStyle>;
}

/** A card whose prize lies under a cover. A prize that is held back makes it small and locks it. */
export function ScratchCard({
  rewardType,
  loading,
  isScratchComplete,
  isRewardReleased,
  scratchCardData,
  error,
  threshold = SCRATCH_CARD_DEFAULT_CONFIG.THRESHOLD,
  label,
  cardStyle,
  scratchViewStyle,
  ...events
}: ScratchCardProps) {
  // All three must hold: a card scratched before its claim has arrived stays at full size, and a
  // released prize unlocks it again.
  const isLocked = isScratchComplete && !!scratchCardData && !isRewardReleased;
  // Kept in a ref so that the animation carries on from its present value across renders.
  const lock = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    Animated.timing(lock, {
      toValue: isLocked ? 1 : 0,
      duration: SCRATCHVIEW_DEFAULT_TIMEOUT_DELAY,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [isLocked, lock]);
  // Halfway through the animation, at 0.5, the card has a scale of 0.75 and the lock half its
  // opacity. The scale comes last in the style list, so a transform in `cardStyle` is replaced.
  const scale = lock.interpolate({ inputRange: [0, 1], outputRange: [1, 0.5] });
  const isEventLive = useIsEventLive();
  return (
    <Animated.View style={[styles.card, cardStyle, { transform: [{ scale }] }]}>
      <View style={styles.face}>
        <CardFace
          rewardType={rewardType}
          reward={scratchCardData?.allocatedReward?.reward}
          loading={loading}
          isScratchComplete={isScratchComplete}
          hasFailed={!!error}
          isRewardReleased={isRewardReleased}
        />
        <ScratchView
          {...events}
          threshold={threshold}
          label={label}
          style={scratchViewStyle}
          imageUrl={isEventLive ? WOW_SCRATCH_CARD_FOREGROUND_IMAGE : SCRATCH_CARD_FOREGROUND_IMAGE}
          placeholderColor={isEventLive ? COLORS.primary1 : COLORS.warning2}
        />
      </View>
      <Animated.Image
        source={rewardImages.scratchCardLock}
        style={[styles.lock, { opacity: lock }]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', width: SIZES.s_260, height: SIZES.s_260 },
  face: {
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    // As round as the pictures that cover it.
    borderRadius: SIZES.s_24,
    backgroundColor: COLORS.white,
    // A mouse that scratches would mark the prize.
    userSelect: 'none',
  },
  lock: {
    position: 'absolute',
    bottom: '-5%',
    alignSelf: 'center',
    width: SIZES.s_60,
    height: SIZES.s_80,
    pointerEvents: 'none',
  },
});
