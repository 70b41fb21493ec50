/*
 * Draws a wheel of equal segments and turns it until the chosen one lies under the pointer. The
 * disc, with its sectors and labels, rotates as one view, while the logo and the knob lie still
 * above it. A turn starts when `isSpinning` becomes true, and its end is told through
 * `handleSpinningEnd`, after which the parent should set `isSpinning` back so that a later turn
 * can start.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { VARIABLE_REWARDS_DEFAULT } from '@/constants/rewards';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';
import { Path, Svg } from '@/ui/icons/svg';
import { rewardImages } from '@/ui/images/rewardImages';
import { Text } from '@/ui/Text';
import { COLORS, FORTUNE_WHEEL_SEGMENT_COLORS, SIZES } from '@/ui/theme';
import { restingAngle, sectorPath, turnOf } from './wheelGeometry';

export interface WheelSegment {
  title?: string;
  content?: string;
  image?: ImageSourcePropType;
}

interface WheelOptions {
  /** Clockwise, from the one under the pointer on. */
  rewards: readonly WheelSegment[];
  /** Where the next turn ends; anywhere if nobody says. */
  winner?: number;
  /**
   * Used in rotation: with 4 colours the fifth segment has the first colour again. The list must
   * not be empty.
   */
  colors?: readonly string[];
  /** Milliseconds. */
  duration?: number;
  /**
   * Without it no knob is drawn.
   */
  knobSource?: ImageSourcePropType;
  /**
   * Replaces both the app's own logo and the ground behind it.
   */
  logoSource?: ImageSourcePropType;
}

interface FortuneWheelProps {
  options: WheelOptions;
  /** Turning true starts a turn. */
  isSpinning: boolean;
  /**
   * Gets false, so the setter of the parent's state can be passed as it is.
   */
  handleSpinningEnd: (isSpinning: false) => void;
}

/** A wheel that comes to rest with a given segment under its pointer. */
export function FortuneWheel({ options, isSpinning, handleSpinningEnd }: FortuneWheelProps) {
  const {
    rewards,
    colors = FORTUNE_WHEEL_SEGMENT_COLORS,
    duration = VARIABLE_REWARDS_DEFAULT.FORTUNE_WHEEL_DURATION,
    knobSource,
    logoSource,
  } = options;
  const count = rewards.length;
  const angle = useRef(new Animated.Value(0)).current;
  // Drawn once, when the wheel is mounted, so that drawing it again does not change the goal. With
  // 6 segments a random 0.7 gives 4.2, rounded down to segment 4.
  const [anyWinner] = useState(() => Math.floor(Math.random() * count));

  // Reads the options as they are when the turn starts, so the winner has to be known before
  // `isSpinning` becomes true. Winner 2 of 8 in 3000 ms gives 360 - 90 + 1080 = 1350 degrees:
  // three whole turns and 270, which brings the segment from 90 to 360, under the pointer. The
  // callback also runs if the animation is stopped early.
  const handleSpin = useEffectEvent(() => {
    Animated.timing(angle, {
      toValue: restingAngle(options.winner ?? anyWinner, count, duration),
      duration,
      useNativeDriver: NATIVE_DRIVER,
    }).start(() => handleSpinningEnd(false));
  });
  // Depends on `isSpinning` alone, so new options in the middle of a turn do not start another
  // one.
  useEffect(() => {
    if (isSpinning) handleSpin();
  }, [isSpinning]);

  // Has to stay below the hooks, as React needs them to run in the same order even when an empty
  // wheel is filled later.
  if (count === 0) return null;
  // Angles beyond 360 are carried on in the same proportion, so 1350 becomes 1350deg and the whole
  // turns are seen.
  const rotate = angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  return (
    <View style={styles.box}>
      <Animated.View style={[styles.disc, { transform: [{ rotate }] }]} testID="fortune-wheel">
        <Svg width="100%" height="100%" viewBox="-1 -1 2 2">
          {rewards.map((_reward, index) => (
            <Path
              // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its place.
              key={index}
              d={sectorPath(index, count)}
              fill={colors[index % colors.length]}
            />
          ))}
        </Svg>
        {rewards.map((reward, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its place.
            key={index}
            style={[styles.label, { transform: [{ rotate: `${turnOf(index, count)}deg` }] }]}
          >
            <Label {...reward} />
          </View>
        ))}
      </Animated.View>
      {logoSource ? (
        <Image source={logoSource} style={styles.logo} />
      ) : (
        <>
          <Image source={rewardImages.fortuneWheelLogoBg} style={styles.logoGround} />
          <Image source={rewardImages.fortuneWheelLogo} style={styles.ownLogo} />
        </>
      )}
      {knobSource ? <Image source={knobSource} style={styles.knob} /> : null}
    </View>
  );
}

/**
 * Each part is optional, so a segment without texts and picture shows just its colour.
 */
const Label = ({ title, content, image }: WheelSegment) => (
  <>
    {image ? <Image source={image} resizeMode="contain" style={styles.picture} /> : null}
    {title ? <Text style={styles.title}>{title}</Text> : null}
    {content ? (
      <Text weight="bold" style={styles.content}>
        {content}
      </Text>
    ) : null}
  </>
);

/**
 * Sets no edges, so the box's own alignment puts these images in its middle, one on top of
 * another.
 */
const centred = (size: number) =>
  ({ position: 'absolute', width: size, height: size, resizeMode: 'contain' }) as const;

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZES.s_288,
    height: SIZES.s_288,
    marginTop: SIZES.s_12,
  },
  disc: {
    width: '100%',
    height: '100%',
    overflow: 'hidden',
    borderWidth: SIZES.s_8,
    borderColor: COLORS.secondary1,
    borderRadius: SIZES.s_144,
  },
  label: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-start',
    paddingTop: SIZES.s_12,
  },
  picture: { width: SIZES.s_30, height: SIZES.s_30 },
  title: { color: COLORS.white, fontSize: SIZES.s_12 },
  content: { color: COLORS.white, fontSize: SIZES.s_16 },
  logo: centred(SIZES.s_60),
  logoGround: centred(SIZES.s_144),
  ownLogo: centred(SIZES.s_26),
  knob: {
    position: 'absolute',
    top: -SIZES.s_12,
    width: SIZES.s_44,
    height: SIZES.s_36,
    resizeMode: 'contain',
  },
});
