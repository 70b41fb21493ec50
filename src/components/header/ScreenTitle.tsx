import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

interface ScreenTitleProps {
  /** A locale key; a text that is none shows as it is. */
  title?: string;
  /** Whose texts hold the key, if not the app's. */
  source?: string;
}

export function ScreenTitle({ title = '', source }: ScreenTitleProps) {
  const { text } = useResourceController(
    useMemo(() => ({ text: title }), [title]),
    source,
  );
  return title ? (
    <Text weight="bold" accessibilityRole="header" numberOfLines={2} style={styles.title}>
      {text}
    </Text>
  ) : null;
}

const styles = StyleSheet.create({
  title: { color: COLORS.white, fontSize: SIZES.s_16, textTransform: 'uppercase' },
});
