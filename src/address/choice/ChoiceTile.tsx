/*
 * Lays out a pressable row of mark, name, optional description and trailing children. It keeps no
 * state: the parent decides which tile is chosen and what a press does, and isChosen sets only the
 * role and checked state given to screen readers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

interface ChoiceTileProps {
  name: string;
  description?: string;
  /**
   * Has to be changed by the caller along with isChosen, which does not alter it.
   */
  mark: ReactNode;
  /** Stands at the end. */
  children?: ReactNode;
  /** Missing for what is no choice, but a button. */
  isChosen?: boolean;
  /**
   * Changes only the colour of the name. A dimmed tile can still be pressed, which BannedStates
   * needs to open its sheet.
   */
  isDimmed?: boolean;
  onPress: () => void;
}

/** One of several things to choose from. */
export const ChoiceTile = ({
  name,
  description,
  mark,
  children,
  isChosen,
  isDimmed = false,
  onPress,
}: ChoiceTileProps) => (
  <TouchableView
    accessibilityLabel={name}
    accessibilityRole={isChosen === undefined ? 'button' : 'radio'}
    aria-checked={isChosen}
    onPress={onPress}
    style={styles.tile}
  >
    {mark}
    <View style={styles.texts}>
      <Text weight="bold" style={[styles.name, isDimmed && styles.dimmed]}>
        {name}
      </Text>
      {description ? <Text style={styles.description}>{description}</Text> : null}
    </View>
    {children}
  </TouchableView>
);

/**
 * texts takes up the free width and so pushes the children to the end of the row.
 */
const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    minHeight: SIZES.s_48,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  texts: { flex: 1, gap: SIZES.s_2 },
  name: { color: COLORS.white, fontSize: SIZES.s_14 },
  dimmed: { color: COLORS.whiteAccentWithOpacity60 },
  description: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_18,
  },
});
