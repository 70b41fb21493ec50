/*
 * Centers an optional icon, an optional heading, a text and a retry button in the space it is
 * given. It keeps no state: the caller decides what a retry does and when the notice goes away.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from './Button';
import { Text } from './Text';
import { COLORS, SIZES } from './theme';

interface FailureNoticeProps {
  icon?: ReactNode;
  /**
   * Left out or empty, no heading is drawn.
   */
  title?: string;
  text: string;
  /** What the button says. */
  retry: string;
  onRetry: () => void;
}

/** Fills the place of what could not be fetched, and offers another try. */
export const FailureNotice = ({ icon, title, text, retry, onRetry }: FailureNoticeProps) => (
  <View style={styles.notice}>
    {icon}
    {title ? (
      <Text weight="bold" accessibilityRole="header" style={[styles.text, styles.title]}>
        {title}
      </Text>
    ) : null}
    <Text style={styles.text}>{text}</Text>
    <ButtonPrimary title={retry} size="xxlg" onPress={onRetry} />
  </View>
);

/**
 * The title is drawn with the text style first and its own after, so it changes the font size and
 * keeps the rest.
 */
const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_16,
    padding: SIZES.s_32,
  },
  text: { color: COLORS.white, fontSize: SIZES.s_16, lineHeight: SIZES.s_24, textAlign: 'center' },
  title: { fontSize: SIZES.s_18 },
});
