import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { HELP_CENTER_LANDING_SCREEN_ANIMATION_CONFIG } from '@/constants/visual';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { useInterval } from '@/utils/useInterval';

const textKeys = {
  withdrawal: 'HelpCenter.Issue.Withdrawal',
  addCash: 'HelpCenter.Issue.AddCash',
  recentGames: 'HelpCenter.Issue.RecentGames',
  otherIssues: 'HelpCenter.Animated.Issue.OtherIssues',
} as const;

const {
  delay,
  duration,
  lowerTextTranslateYDefaultValue: lineHeight,
} = HELP_CENTER_LANDING_SCREEN_ANIMATION_CONFIG;
const SLIDE_MS = duration / 4;

/** Names one kind of issue after another; each comes up from below. */
export function RotatingIssue() {
  const issues = Object.values(useResourceController(textKeys, HELP_CENTER_SOURCE));
  const [turn, setTurn] = useState(0);
  const offset = useRef(new Animated.Value(0)).current;
  useInterval(() => setTurn(turn + 1), delay + duration);
  useEffect(() => {
    if (turn === 0) return;
    offset.setValue(lineHeight);
    const slide = Animated.timing(offset, {
      toValue: 0,
      duration: SLIDE_MS,
      useNativeDriver: NATIVE_DRIVER,
      isInteraction: false,
    });
    slide.start();
    return () => slide.stop();
  }, [offset, turn]);
  return (
    <View style={styles.window}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        <Text weight="bold" style={styles.issue}>
          {issues[turn % issues.length]?.toLowerCase()}?
        </Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { height: lineHeight, overflow: 'hidden' },
  issue: {
    color: COLORS.secondary2,
    fontSize: SIZES.s_24,
    lineHeight,
    textAlign: 'center',
  },
});
