import { StyleSheet } from 'react-native';
import { PALETTE } from '../palette';
import { readable, SIZES } from '../sizes';

const text = {
  color: PALETTE.white,
  fontSize: readable(SIZES.s_10),
  lineHeight: SIZES.s_14,
} as const;

/** The labels that the server sends keep their own letters; the app's badges stand in capitals. */
export const badgeText = StyleSheet.create({
  plain: text,
  capitals: { ...text, textTransform: 'uppercase' },
});
