import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { HastyTapShield } from '@/foundation/ui/HastyTapShield';
import { Text } from '../../foundation/components/Text';
import { CONTROLS_HEIGHT } from '../../foundation/constants/layout';

/** What one control says and offers under the results, at the right end of the bar. */
export const PostGameRow = ({ children }: { children: ReactNode }) => (
  <>
    <View style={styles.row}>{children}</View>
    <HastyTapShield pays />
  </>
);

export const PostGameText = ({ text }: { text: string }) => (
  <Text numberOfLines={3} textBreakStrategy="balanced" style={styles.text}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  row: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 0.2 * CONTROLS_HEIGHT,
  },
  text: {
    flexShrink: 1,
    color: '#ffffff',
    fontSize: 0.27 * CONTROLS_HEIGHT,
    textAlign: 'right',
    // A browser's word for lines of one length.
    textWrap: 'balance',
  } as TextStyle,
});
