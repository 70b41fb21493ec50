/*
 * Shows two texts in the same spot and crossfades between them for as long as the component is
 * mounted. One animated value drives both: the first text's opacity is 1 minus it, the second's is
 * the value itself, so the two add up to 1. The second text has a clock beside it, and a countdown
 * follows it when less than a day is left until the given time.
 */
import { useEffect, useRef } from 'react';
import { Animated, Easing, Image, StyleSheet } from 'react-native';
import { EXTRA_FREE_CASH_ANIMATION, MILLISEC_IN_A_DAY } from '@/constants/timing';
import { serverNow } from '@/foundation/serverClock';
import { badgeText } from '@/foundation/ui/games/badgeText';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { SIZES } from '@/ui/theme';

const { animationDuration, pauseDuration } = EXTRA_FREE_CASH_ANIMATION;

interface AlternatingTextProps {
  first: string;
  /** Stands before the time that is left. */
  second: string;
  until: number;
}

/** Two texts that take turns in one place. */
export function AlternatingText({ first, second, until }: AlternatingTextProps) {
  // Kept in a ref so that a render neither restarts the fade nor gives the views a new value. It
  // starts at 0, with the first text showing.
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(turn, {
        toValue,
        delay: pauseDuration,
        duration: animationDuration,
        easing: Easing.linear,
        useNativeDriver: NATIVE_DRIVER,
      });
    // Each fade waits for the pause before it moves, so both texts rest before they give way. A
    // round ends at 0, where the next begins, so the loop has no jump.
    const turns = Animated.loop(Animated.sequence([fade(1), fade(0)]));
    turns.start();
    // A loop has no end of its own, so it has to be stopped when the component goes.
    return () => turns.stop();
  }, [turn]);
  return (
    <>
      <Animated.View style={{ opacity: Animated.subtract(1, turn) }}>
        <Text weight="bold" style={badgeText.capitals}>
          {first}
        </Text>
      </Animated.View>
      <Animated.View style={[styles.second, { opacity: turn }]}>
        <Image source={appImages.clock} style={styles.clock} />
        <Text weight="bold" style={badgeText.capitals}>
          {second}
        </Text>
        {until - serverNow() < MILLISEC_IN_A_DAY ? (
          <CountdownDisplay end={until} weight="bold" style={badgeText.capitals} />
        ) : null}
      </Animated.View>
    </>
  );
}

/**
 * The second text is laid over the whole place and takes no room in the layout, so the texts do
 * not stand one below the other.
 */
const styles = StyleSheet.create({
  second: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_3,
  },
  clock: { width: SIZES.s_10, height: SIZES.s_10 },
});
