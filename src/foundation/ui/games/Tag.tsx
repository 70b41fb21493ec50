import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { SIZES } from '../sizes';

const HEIGHT = SIZES.s_14;

interface TagProps {
  image: ImageSourcePropType;
  /** Width by height, which a longer text may exceed. */
  ratio: number;
  children: ReactNode;
}

/** Hangs from the upper edge of a row. */
export const Tag = ({ image, ratio, children }: TagProps) => (
  <View style={[styles.tag, { minWidth: HEIGHT * ratio }]}>
    <Image source={image} style={styles.image} resizeMode="stretch" />
    {children}
  </View>
);

const styles = StyleSheet.create({
  tag: {
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SIZES.s_10,
  },
  image: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
