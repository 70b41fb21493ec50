/*
 * Feeds the translated names of the issue kinds, as lower-case questions, to a component that
 * shows them in turn. Timing and line height come from a shared configuration; this component adds
 * the words and their style.
 */
import { StyleSheet } from 'react-native';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { HELP_CENTER_LANDING_SCREEN_ANIMATION_CONFIG } from '@/constants/visual';
import { LinesInTurn } from '@/foundation/ui/linesInTurn/LinesInTurn';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  withdrawal: 'HelpCenter.Issue.Withdrawal',
  addCash: 'HelpCenter.Issue.AddCash',
  recentGames: 'HelpCenter.Issue.RecentGames',
  otherIssues: 'HelpCenter.Animated.Issue.OtherIssues',
} as const;

/**
 * One height serves both the moving container and the text style below, so a line fills exactly
 * the space given to it. Changing one without the other would break that match.
 */
const {
  delay,
  duration,
  lowerTextTranslateYDefaultValue: height,
} = HELP_CENTER_LANDING_SCREEN_ANIMATION_CONFIG;

/** Names one kind of issue after another. */
export function RotatingIssue() {
  // The keys are dropped and each text later becomes its own React key, so the translations have
  // to differ from one another.
  const issues = Object.values(useResourceController(textKeys, HELP_CENTER_SOURCE));
  return (
    <LinesInTurn
      height={height}
      restMs={delay}
      slideMs={duration}
      lines={issues.map((issue) => (
        <Text key={issue} weight="bold" numberOfLines={1} style={styles.issue}>
          {issue.toLowerCase()}?
        </Text>
      ))}
    />
  );
}

const styles = StyleSheet.create({
  issue: {
    color: COLORS.secondary2,
    fontSize: SIZES.s_24,
    // The letters that Telugu and Kannada hang beneath their letters need the rest of the height.
    lineHeight: SIZES.s_29,
    height,
    textAlign: 'center',
  },
});
