/*
 * Decides when the missions widget glows and runs the animation. A quest is worth it when it waits
 * for activation or its percentage is near a milestone, and the glow starts only while the table
 * is running and another player is on turn. The hook hands back the opacity for the image and a
 * flag that is true until the last fade ends.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { QUEST_STATUS } from '@/constants/quests';
import { QUEST_PROGRESS_MILESTONES } from '@/constants/rewards';
import { GAMEPLAY_QUEST_WIDGET_ANIMATION_CONFIG } from '@/constants/timing';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { readRemoteNumber } from '@/core/remoteConfig';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';
import { useAppSelector } from '@/store';
import type { Quest } from '../questsRecords';
import { isOwnTurn, selectTableState } from './tableDetails';
import { percentageOf, roundToTen } from './widgetProgress';

const { duration, delay, iteration } = GAMEPLAY_QUEST_WIDGET_ANIMATION_CONFIG;

/** Comes and goes a few times, and tells whether it went through to the end. */
function glow(opacity: Animated.Value, onEnd: () => void): () => void {
  const fadeTo = (toValue: number) =>
    Animated.timing(opacity, { toValue, duration, delay, useNativeDriver: NATIVE_DRIVER });
  // Each round fades in and out, so three rounds make six steps and the image ends invisible.
  const steps = Array.from({ length: iteration }, () => [fadeTo(1), fadeTo(0)]).flat();
  const sequence = Animated.sequence(steps);
  // A sequence that is stopped reports finished as false, so unmounting does not set state through
  // onEnd.
  sequence.start(({ finished }) => {
    if (finished) onEnd();
  });
  return sequence.stop;
}

/** Draws the eye to a mission that has come far or waits for a tap: once at a table, while others play. */
export function useMilestoneGlow(quest: Quest | undefined, tableId: number) {
  const opacity = useRef(new Animated.Value(0)).current;
  const [isBlinking, setIsBlinking] = useState(false);
  const [delta] = useState(() => readRemoteNumber('progress_miletone_delta_value'));
  const doOthersPlay = useAppSelector(
    (state) => selectTableState(state) === 'running' && !isOwnTurn(state),
  );
  const progress = percentageOf(quest);
  // With a milestone at 60 and a delta of 2, progress from 58 to 62 counts and 57 does not.
  const isNews =
    quest?.status === QUEST_STATUS.ACTIVATE_NOW ||
    QUEST_PROGRESS_MILESTONES.some((milestone) => Math.abs(progress - milestone) <= delta);

  // Reads the latest progress without being a dependency, so a step in progress alone does not run
  // the effect again.
  const report = useEffectEvent(() =>
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.QuestWidgetMilestoneShown, {
      progressBarPercentage: roundToTen(progress),
    }),
  );
  // Kept in a ref, so noting a table causes no render and lasts as long as the widget is mounted.
  const tablesWithGlow = useRef(new Set<number>()).current;
  const stop = useRef<() => void>(undefined);
  useEffect(() => {
    if (!doOthersPlay || !isNews || tablesWithGlow.has(tableId)) return;
    tablesWithGlow.add(tableId);
    setIsBlinking(true);
    report();
    // It goes on over the turns that follow.
    stop.current = glow(opacity, () => setIsBlinking(false));
  }, [doOthersPlay, isNews, tableId, tablesWithGlow, opacity]);
  // The effect above returns no cleanup, since that would cut the glow at the next turn; stopping
  // is left to the unmount.
  useEffect(() => () => stop.current?.(), []);
  return { isBlinking, opacity };
}
