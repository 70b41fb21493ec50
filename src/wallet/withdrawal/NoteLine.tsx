/*
 * Draws the text of a note in the warning colour, or in the danger colour for an error; the
 * caller's style comes last and so can override both.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { Note } from './useOutcomeNote';

/** What became of the player's request, where they made it. */
export const NoteLine = ({ note, style }: { note: Note; style?: StyleProp<TextStyle> }) => (
  <Text accessibilityRole="alert" style={[styles.text, note.isError && styles.error, style]}>
    {note.text}
  </Text>
);

const styles = StyleSheet.create({
  text: { color: COLORS.warning2, fontSize: SIZES.s_12 },
  error: { color: COLORS.danger1 },
});
