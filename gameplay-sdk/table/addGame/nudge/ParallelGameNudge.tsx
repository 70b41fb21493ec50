/*
 * Shows a bubble beside the button that adds a game. useNextNudge looks for a nudge, registers it
 * with the GUI arbiter and hands it over after a delay, if the arbiter agrees. While a nudge is
 * held the button is animated; the bubble itself appears only when the player isn't due to move,
 * and goes after a time, on the player's turn or on a press of the close button. The arbiter is
 * shared with other hints, so whatever is registered or shown must be reported back to it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { Text } from '../../../foundation/components/Text';
import { CONTROLS_HEIGHT } from '../../../foundation/constants/layout';
import { readable, SIZES, Z_INDEX } from '../../../foundation/constants/style';
import { PARALLEL_GAME_NUDGE_PROPERTIES } from '../../../foundation/constants/tooltips';
import { GUIElementsController } from '../../../foundation/GUIElementsController';
import { useCurrentTable, useSdkSelector } from '../../../store/hooks';
import { CloseButton } from '../../components/CloseButton';
import { SparklingWords } from '../../components/SparklingWords';
import { isPlayerAwaited } from '../../stages';
import { setAddTableButtonAnim } from '../addTable';
import { findNudge, type Nudge } from './findNudge';
import { endNudges } from './nudgeCount';

const { PARALLEL_GAME_NUDGE_DELAY: DELAYS, NUDGE_ANIM_DURATIONS } = PARALLEL_GAME_NUDGE_PROPERTIES;

/** Points at the button that adds a game, for players who have never thought of it. */
export function ParallelGameNudge() {
  const [nudge, setNudge] = useState<Nudge>();
  // Where the add button lies on screen. The bubble is placed from these numbers, so it can't be
  // drawn before they are known.
  const { y, width } = useSdkSelector((state) => state.addTableButtonReducer);
  const isAwaited = useCurrentTable(isPlayerAwaited);
  useNextNudge(setNudge);
  // Follows the nudge alone, not the turn. The cleanup runs when the nudge goes or the component
  // unmounts, and in either case stops the animation and tells the arbiter that this element has
  // had its showing.
  useEffect(() => {
    if (!nudge) return;
    setAddTableButtonAnim(true);
    return () => {
      setAddTableButtonAnim(false);
      GUIElementsController.getInstance().handleSuccessfulShowOfGUIElement();
    };
  }, [nudge]);
  // It lies over the first cards, so it waits for the player's move, and goes when the next is due.
  useEffect(() => {
    if (!nudge || isAwaited) return;
    // Reached once the player isn't awaited, so a nudge that arrives during the player's move is
    // reported as shown only after that move.
    nudge.onShown();
    const hide = () => setNudge(undefined);
    const timer = setTimeout(hide, DELAYS.HIDE_NUDGE_DELAY);
    // Runs when the player's turn begins as well as on unmount. Hiding here drops the nudge for
    // good: without it the same bubble would come back after the move and call onShown again.
    return () => {
      clearTimeout(timer);
      hide();
    };
  }, [nudge, isAwaited]);

  // A zero or missing position counts as not yet known, and the bubble stays away.
  if (!nudge || !width || !y || isAwaited) return null;
  const close = () => {
    setNudge(undefined);
    // Closing by hand calls endNudges, whereas running out of time only hides the present bubble.
    void endNudges();
    recordEvent(sdkAnalyticsEvents.GameplayParallelGameNudge, { action: 'Nudge Close' });
  };
  // Set from the button's numbers: with a width of 200, a y of 700 and a CONTROLS_HEIGHT of 40,
  // left is 190 and top is 660 less the gap of s_10.
  const place = { left: width - 0.25 * CONTROLS_HEIGHT, top: y - CONTROLS_HEIGHT - SIZES.s_10 };
  return (
    <Animated.View style={[styles.bubble, place, appearing]}>
      <Text weight="bold" style={styles.title}>
        <SparklingWords words={nudge.title} />
      </Text>
      <Text style={styles.subTitle}>{nudge.subTitle}</Text>
      <View style={styles.close}>
        <CloseButton showBlackIcon onPress={close} />
      </View>
      <View style={styles.arrow} />
    </Animated.View>
  );
}

/** Each kind of nudge has one try, a moment after the table has come up. */
function useNextNudge(show: (nudge: Nudge) => void) {
  const maxPlayers = useCurrentTable((table) => table.common.maxPlayers);
  const tossWinnerId = useCurrentTable((table) => table.toss.tossWinnerId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the search reads both from the store.
  useEffect(() => {
    // The search starts again when the table size or the winner of the toss changes, since
    // findNudge's answer depends on both. The variables below belong to one such run, so that its
    // cleanup undoes only what that run began.
    const arbiter = GUIElementsController.getInstance();
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isWanted = true;
    let registered: Nudge['type'] | undefined;
    void findNudge().then((nudge) => {
      // The search may finish after the cleanup. Registering then would leave an entry that nobody
      // removes.
      if (!nudge || !isWanted) return;
      registered = nudge.type;
      arbiter.registerGUIElement(nudge.type, nudge.priority);
      // Marks the try as used at registration, not at showing. findNudge reads this mark, so a
      // later run won't offer the same type again even if the table changed before the bubble came
      // up.
      arbiter.setGUIElementDisability(nudge.type, true);
      timer = setTimeout(() => {
        // Asked only after the delay, so the answer fits what is on screen at that moment. A
        // refusal isn't tried again.
        if (arbiter.canShowGUIElement(nudge.type)) show(nudge);
      }, DELAYS.SHOW_NUDGE_DELAY);
    });
    return () => {
      isWanted = false;
      // If no timer was set this gets undefined, which clearTimeout ignores.
      clearTimeout(timer);
      // Other hints would wait for it.
      if (registered) arbiter.deRegisterGUIElement(registered);
    };
  }, [maxPlayers, tossWinnerId, show]);
}

/**
 * The bubble rises by s_10 while it fades in. It has no counterpart for leaving: the component
 * returns null and the bubble is gone at once.
 */
const appearing: CSSAnimationProperties = {
  animationName: {
    from: { opacity: 0, transform: [{ translateY: SIZES.s_10 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  },
  animationDuration: NUDGE_ANIM_DURATIONS.OPACITY_ANIM_DURATION,
};

/**
 * The arrow is a small white square turned by 45 degrees and set partly below the bubble's lower
 * edge, so only its corner shows as a pointer. Its colour has to match the bubble's.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    // Narrow enough to leave the hand free.
    paddingLeft: SIZES.s_8,
    paddingRight: SIZES.s_28,
    paddingVertical: SIZES.s_10,
    borderRadius: SIZES.s_8,
    backgroundColor: '#ffffff',
    zIndex: Z_INDEX.md,
  },
  title: { fontSize: SIZES.s_11, lineHeight: SIZES.s_15 },
  subTitle: { fontSize: readable(SIZES.s_9), lineHeight: SIZES.s_12 },
  close: { position: 'absolute', top: SIZES.s_6, right: SIZES.s_6 },
  arrow: {
    position: 'absolute',
    left: SIZES.s_18,
    bottom: -SIZES.s_5,
    width: SIZES.s_10,
    height: SIZES.s_10,
    backgroundColor: '#ffffff',
    transform: [{ rotate: '45deg' }],
  },
});
