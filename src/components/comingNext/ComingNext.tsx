import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

interface ComingNextProps {
  icon: ComponentType<{ width?: number; height?: number }>;
  title: string;
  text: string;
  /** A way on, for there is nothing to do here yet. */
  action: { title: string; onPress: () => void };
}

/** Tells what a page will offer and where to go meanwhile. */
export function ComingNext({ icon: Icon, title, text, action }: ComingNextProps) {
  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.medallion}>
          <Icon width={SIZES.s_48} height={SIZES.s_48} />
        </View>
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
        <View style={styles.action}>
          <ButtonPrimary title={action.title} size="xxxlg" fullWidth onPress={action.onPress} />
        </View>
      </ScrollView>
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_12,
    padding: SIZES.s_32,
  },
  medallion: {
    width: SIZES.s_104,
    height: SIZES.s_104,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: SIZES.s_12,
    borderRadius: SIZES.s_52,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  title: { color: COLORS.white, fontSize: SIZES.s_22, textAlign: 'center' },
  text: {
    maxWidth: SIZES.s_270,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
  action: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    maxWidth: SIZES.s_312,
    marginTop: SIZES.s_16,
  },
});
