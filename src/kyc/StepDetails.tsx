/*
 * Draws two parts of a KYC step: what was sent for it, and a coloured strip with an icon and a
 * line of text. Both work from props alone and keep no state. The details leave out facts that
 * have no text and draw nothing when none is left, so a caller may pass fields that are still
 * empty. The strip looks up its icon and colours by kind in one table.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { appImages } from '@/ui/images/appImages';
import { documentImages } from '@/ui/images/documentImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

interface Fact {
  /**
   * Without text the fact is not shown at all, whatever isWrong says.
   */
  text?: string;
  /** The server objects to it. */
  isWrong?: boolean;
}

interface StepDetailsProps {
  name: Fact;
  /** Stand on one line under the name. */
  facts: readonly Fact[];
}

/** What the player has sent for a step, with marks on what was refused. */
export function StepDetails({ name, facts }: StepDetailsProps) {
  // Undefined and '' are both dropped: [{}, { text: 'A' }] leaves only 'A'. The text is also the
  // React key below, so the facts of one step have to differ.
  const known = facts.filter(({ text }) => text);
  // An empty box would still show its top border and padding.
  if (!name.text && known.length === 0) return null;
  return (
    <View style={styles.details}>
      {name.text ? (
        <Text weight="bold" style={[styles.text, name.isWrong && styles.wrong]}>
          {name.text}
        </Text>
      ) : null}
      {known.length > 0 ? (
        <Text style={styles.text}>
          {known.map(({ text, isWrong }) => (
            <Text key={text} style={isWrong && styles.wrong}>
              {text}
            </Text>
          ))}
        </Text>
      ) : null}
    </View>
  );
}

interface StripLook {
  icon: ImageSourcePropType;
  color: string;
  backgroundColor: string;
}

/**
 * The `satisfies` check holds each entry to StripLook but keeps the literal keys, so `keyof typeof
 * looks` is the closed set of kinds that StepStrip accepts.
 */
const looks = {
  refused: {
    icon: appImages.referralAlert,
    color: COLORS.accent3,
    backgroundColor: 'rgba(251, 82, 99, 0.14)',
  },
  inProgress: {
    icon: appImages.processingYellowBg,
    color: 'rgba(139, 92, 0, 1)',
    backgroundColor: 'rgba(206, 147, 28, 0.2)',
  },
  advice: {
    icon: documentImages.infoBlueBg,
    color: 'rgba(27, 37, 65, 1)',
    backgroundColor: 'rgba(34, 43, 69, 0.1)',
  },
} satisfies Record<string, StripLook>;

/** One line about how a step stands. */
export function StepStrip({ kind, children }: { kind: keyof typeof looks; children: ReactNode }) {
  const { icon, color, backgroundColor } = looks[kind];
  return (
    <View style={[styles.strip, { backgroundColor }]}>
      <Image source={icon} style={styles.icon} resizeMode="contain" />
      <Text style={[styles.stripText, { color }]}>{children}</Text>
    </View>
  );
}

/**
 * In a list of styles the later one wins, so `wrong` replaces only the colour of `text`.
 */
const styles = StyleSheet.create({
  details: {
    gap: SIZES.s_4,
    // Under the title, past the number of the step.
    marginLeft: SIZES.s_36,
    paddingTop: SIZES.s_8,
    borderTopWidth: SIZES.s_1,
    borderTopColor: COLORS.support7,
  },
  text: { color: COLORS.support3, fontSize: SIZES.s_12, lineHeight: SIZES.s_18 },
  wrong: { color: COLORS.accent3 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    padding: SIZES.s_8,
    borderRadius: SIZES.s_8,
  },
  icon: { width: SIZES.s_16, height: SIZES.s_16 },
  stripText: { flex: 1, fontSize: SIZES.s_12, lineHeight: SIZES.s_18 },
});
