/*
 * Draws a tick image for the chosen tile and an empty ring for the others.
 */
import { Image, StyleSheet, View } from 'react-native';
import { documentImages } from '@/ui/images/documentImages';
import { COLORS, SIZES } from '@/ui/theme';

/** Tells the chosen one of several tiles. */
export const ChoiceMark = ({ isChosen }: { isChosen: boolean }) =>
  isChosen ? (
    <Image source={documentImages.darkBlueTickGoldenBg} style={styles.mark} />
  ) : (
    <View style={[styles.mark, styles.ring]} />
  );

/**
 * Tick and ring share the mark size, so the text beside them stays put when the choice moves.
 */
const styles = StyleSheet.create({
  mark: { width: SIZES.s_20, height: SIZES.s_20 },
  ring: {
    borderWidth: SIZES.s_1,
    borderRadius: SIZES.s_10,
    borderColor: COLORS.whiteAccentWithOpacity60,
  },
});
