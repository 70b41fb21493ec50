/*
 * Lays out the top row of a day's panel: the day's number, an optional icon, and whatever the
 * caller passes as children.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = { day: 'DLC.text.DlcDay' } as const;

interface SectionHeaderProps {
  /** The day, from 0. */
  id: number;
  /**
   * Without it no gap is left, since a null child takes no space in the row.
   */
  icon?: ImageSourcePropType;
  /** Stands at the right. */
  children?: ReactNode;
}

/**
 * The id is an index, while the player counts from 1: id 0 reads as day 1.
 */
export function SectionHeader({ id, icon, children }: SectionHeaderProps) {
  const texts = useResourceController(textKeys);
  return (
    <View style={styles.header}>
      <Text weight="bold" style={styles.day}>{`${texts.day} ${id + 1}`}</Text>
      {icon ? <Image source={icon} style={styles.icon} /> : null}
      <View style={styles.rest}>{children}</View>
    </View>
  );
}

/**
 * `rest` fills the width that remains and pushes the children to the right edge.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  day: { color: COLORS.support3, fontSize: SIZES.s_14 },
  icon: { width: SIZES.s_20, height: SIZES.s_20, resizeMode: 'contain' },
  rest: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
});
