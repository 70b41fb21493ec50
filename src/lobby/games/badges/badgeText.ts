import { StyleSheet } from 'react-native';
import { COLORS, readable, SIZES } from '@/ui/theme';

const text = {
  color: COLORS.white,
  fontSize: readable(SIZES.s_10),
  lineHeight: SIZES.s_14,
} as const;

/** The labels that the server sends keep their own letters; the app's badges stand in capitals. */
export const badgeText = StyleSheet.create({
  plain: text,
  capitals: { ...text, textTransform: 'uppercase' },
});
