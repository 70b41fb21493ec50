/*
 * Lays its children in a row on a rounded gradient, whose colours follow from the skin; without a
 * skin it is white.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import type { LabelSkin } from '../../foundation/constants/display';

/**
 * The type asks for an entry per skin, so a new skin needs its colours here. Two equal colours
 * give a plain fill.
 */
const SKINS: Readonly<Record<LabelSkin, readonly string[]>> = {
  success: ['green', 'green'],
  danger: ['red', 'red'],
  warning: ['#FFFFFF', '#FFE0A1'],
  info: ['#FFFFFF', '#C7FFF7'],
  default: ['#ffffff', '#ffffff'],
};

interface LabelProps {
  skin?: LabelSkin;
  children: ReactNode;
}

/** The pill on which the table speaks to the player. */
export const Label = ({ skin = 'default', children }: LabelProps) => (
  <Gradient colors={SKINS[skin]} style={styles.label}>
    {children}
  </Gradient>
);

const styles = StyleSheet.create({
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    borderRadius: 30,
    paddingVertical: 3,
    paddingHorizontal: 10,
  },
});
