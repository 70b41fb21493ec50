/*
 * Holds the small pieces that referral cards are built from: a tinted note, an outlined button and
 * a label that looks like that button. They draw on one style sheet, so a change to a shared style
 * shows in several of them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Picture } from '@/ui/images/Picture';
import { referralImages } from '@/ui/images/referralImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

interface PillProps {
  text: string;
  /**
   * Follows the text in the same row; ExpiryLabel puts its countdown here.
   */
  children?: ReactNode;
}

/** A small note on a card. */
export const Pill = ({ text, children }: PillProps) => (
  <View style={styles.pill}>
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

interface PillButtonProps {
  title: string;
  onPress: () => void;
  /**
   * Puts the reminder picture before the title; left out, the button has words alone.
   */
  hasReminderIcon?: boolean;
}

/** A button on a card that can be pressed as a whole, too. */
export const PillButton = ({ title, onPress, hasReminderIcon = false }: PillButtonProps) => (
  <TouchableView
    accessibilityRole="button"
    hitSlop={SIZES.s_8}
    onPress={onPress}
    style={styles.button}
  >
    {hasReminderIcon ? (
      <Picture source={referralImages.shareReminder} width={SIZES.s_14} height={SIZES.s_14} />
    ) : null}
    <Text weight="bold" style={styles.title}>
      {title}
    </Text>
  </TouchableView>
);

/**
 * Looks like PillButton with an arrow but is a plain View, so a press has to be handled by
 * whatever surrounds it.
 */
export const ViewDetails = ({ text }: { text: string }) => (
  <View style={styles.button}>
    <Text weight="bold" style={styles.title}>
      {text}
    </Text>
    <SvgIcons.ForwardGrey style={styles.arrow} />
  </View>
);

/**
 * Exported so that what is put into a pill can match its text, as the countdown in ExpiryLabel
 * does. It must stand above the style sheet, which reads it while the module loads.
 */
export const pillText = { color: COLORS.accent3, fontSize: SIZES.s_11 } as const;

/**
 * The button's radius s_14 is half its least height s_28, which gives it round ends.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    paddingVertical: SIZES.s_2,
    paddingHorizontal: SIZES.s_6,
    borderRadius: SIZES.s_8,
    backgroundColor: 'rgba(219, 25, 44, 0.08)',
  },
  text: pillText,
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_4,
    minHeight: SIZES.s_28,
    paddingHorizontal: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.support3,
    borderRadius: SIZES.s_14,
  },
  title: { color: COLORS.support3, fontSize: SIZES.s_12 },
  arrow: { width: SIZES.s_12, height: SIZES.s_12 },
});
