import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { Text } from './Text';
import { SIZES } from './theme';

interface ListItemProps {
  /** A number, for what has an order. */
  mark?: string;
  text: string;
  weight?: ComponentProps<typeof Text>['weight'];
  style?: StyleProp<TextStyle>;
}

/** One point of a list. Its later lines begin under the first, not under the mark. */
export const ListItem = ({ mark = UNICODE_SYMBOLS.bullet, text, weight, style }: ListItemProps) => (
  <View style={styles.item}>
    <Text style={style}>{mark}</Text>
    <Text weight={weight} style={[style, styles.text]}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: SIZES.s_8 },
  text: { flex: 1 },
});
