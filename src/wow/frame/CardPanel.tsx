/*
 * Wraps its children in a rounded panel with the same dotted picture in two opposite corners, the
 * lower one turned by half a circle.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { eventImages } from '@/ui/images/eventImages';
import { COLORS, SIZES } from '@/ui/theme';

/** The dark panel under everything that the event page lists. */
export const CardPanel = ({ children }: { children: ReactNode }) => (
  <View style={styles.panel}>
    <Image source={eventImages.wowDots} style={[styles.dots, styles.atTop]} />
    <Image source={eventImages.wowDots} style={[styles.dots, styles.atBottom]} />
    {children}
  </View>
);

/**
 * The clipping cuts the dots to the rounded corners. They are placed absolutely, so they take no
 * room from the children.
 */
const styles = StyleSheet.create({
  panel: {
    overflow: 'hidden',
    flexGrow: 1,
    minHeight: SIZES.s_88,
    justifyContent: 'center',
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.blackWithOpacity32,
  },
  dots: { position: 'absolute', width: SIZES.s_56, height: SIZES.s_32 },
  atTop: { top: 0, right: 0 },
  atBottom: { bottom: 0, left: 0, transform: [{ rotate: '180deg' }] },
});
