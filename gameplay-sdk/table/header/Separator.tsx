/*
 * Draws a vertical gradient line scaled to the header: at a height of 40 it is 24 high, with 12 of
 * space on either side.
 */
import { StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { HEADER_HEIGHT } from '../../foundation/constants/layout';
import { HEADER_ITEM_SEPARATOR_GRADIENT } from '../../foundation/constants/style';

/** A thin line between two things in the header. */
export const Separator = () => (
  <Gradient colors={HEADER_ITEM_SEPARATOR_GRADIENT} style={styles.line} />
);

const styles = StyleSheet.create({
  line: { width: 1, height: 0.6 * HEADER_HEIGHT, marginHorizontal: 0.3 * HEADER_HEIGHT },
});
