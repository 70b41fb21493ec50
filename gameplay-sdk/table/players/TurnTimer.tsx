/*
 * Draws the countdown over a seat, a ring and a number of seconds, both fed from one clock held in
 * state. Every render passes the table's timer fields through nextClock, which hands back the held
 * clock for news of the same turn and a new one otherwise. The end of the clock is also the key of
 * ring and digits, so a changed end mounts both afresh. Private tables drop the shade and move the
 * digits to the corner.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { TIMER_TYPE } from '../../engine/protocol/enums';
import { Text } from '../../foundation/components/Text';
import { TABLE_TYPE } from '../../foundation/constants/gameTypes';
import { PLAYER_COMPONENT_SIZE as S } from '../../foundation/constants/layout';
import { useCurrentTable } from '../../store/hooks';
import { useSecondsLeft } from '../time/useSecondsLeft';
import { getAnimatedCircularProgressTimerRadius } from './seatPlaces';
import { TimerRing } from './TimerRing';
import { nextClock } from './turnClock';

const LOOKS = {
  start: { color: '#00FF20', textColor: '#000000' },
  end: { color: '#DB192C', textColor: '#ffffff' },
};
const lastSeconds = 5;

/** How long the player on turn still has: a ring that runs out, and the seconds. */
export function TurnTimer() {
  const currentTimer = useCurrentTable((table) => table.running.currentTimer);
  const currentTimerExpiry = useCurrentTable((table) => table.running.currentTimerExpiry);
  const tableType = useCurrentTable((table) => table.common.tableType);
  const [clock, setClock] = useState(() =>
    nextClock(undefined, { currentTimer, currentTimerExpiry }),
  );
  // State is set during render, so React renders again with the new clock before the children are
  // drawn. This settles at once only because nextClock returns the very same object for an
  // unchanged turn; a fresh copy each time would loop without end.
  const next = nextClock(clock, { currentTimer, currentTimerExpiry });
  if (next !== clock) setClock(next);

  const look = clock.timerType === TIMER_TYPE.graceMove ? LOOKS.end : LOOKS.start;
  const radius = getAnimatedCircularProgressTimerRadius(tableType);
  const isPrivate = tableType === TABLE_TYPE.PRIVATE;
  // Centres the ring on the seat; a radius over half the seat gives a negative offset, so 0.6 * S
  // starts at -0.1 * S.
  const middle = S / 2 - radius;
  return (
    <>
      {!isPrivate && <View style={styles.shade} />}
      <View style={[styles.ring, { left: middle, top: middle }]}>
        <TimerRing key={clock.endsAt} clock={clock} radius={radius} color={look.color} />
      </View>
      <Seconds key={clock.endsAt} {...look} endsAt={clock.endsAt} isAside={isPrivate} />
    </>
  );
}

interface SecondsProps {
  endsAt: number;
  color: string;
  textColor: string;
  /** At the corner of the seat, where it leaves the player's video free. */
  isAside: boolean;
}

function Seconds({ endsAt, color, textColor, isAside }: SecondsProps) {
  const seconds = useSecondsLeft(endsAt);
  return (
    <Animated.View
      style={[
        styles.seconds,
        isAside
          ? [styles.aside, { borderColor: color }]
          : [styles.centred, { backgroundColor: color }],
        seconds <= lastSeconds && BEAT,
      ]}
    >
      <Text weight="bold" style={[styles.digits, { color: isAside ? '#ffffff' : textColor }]}>
        {seconds}
      </Text>
    </Animated.View>
  );
}

/**
 * One swing takes 500 ms and the next one runs back, so a full beat lasts one second.
 */
const BEAT: CSSAnimationProperties = {
  animationName: { to: { transform: [{ scale: 1.3 }] } },
  animationDuration: 500,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
};

const size = 0.44 * S;

const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    borderRadius: S / 2,
    backgroundColor: '#0F0231',
    opacity: 0.8,
  },
  ring: { position: 'absolute' },
  seconds: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: size,
    height: size,
    borderRadius: size / 2,
  },
  centred: { left: (S - size) / 2, top: (S - size) / 2 },
  // Dark, to stand out from the ring, and on the side away from the own buttons.
  aside: { left: -0.23 * S, bottom: 0.19 * S, borderWidth: 1, backgroundColor: '#0F0231' },
  // The digits themselves are a quarter of the seat high.
  digits: { fontSize: 0.35 * S, lineHeight: size },
});
