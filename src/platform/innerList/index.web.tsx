import { ScrollView, StyleSheet, type ViewStyle } from 'react-native';
import type { InnerListProps } from './types';

/** A list in a page that scrolls, too. While it is held, a finger on it moves the page. */
export const InnerList = ({ isHeld, ...rest }: InnerListProps) => (
  // A list with its scrolling off would keep the finger from the page as well.
  <ScrollView {...rest} style={isHeld && styles.held} />
);

const styles = StyleSheet.create({ held: { overflowY: 'hidden' } as ViewStyle });
