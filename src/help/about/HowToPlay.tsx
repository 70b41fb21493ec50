/*
 * Shows the lobby's help on the games as a page of its own: scrollable, padded, on a gradient, and
 * without its title.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { GamesHelp } from '@/lobby/GamesHelp';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SIZES } from '@/ui/theme';

export const HowToPlay = () => (
  <FullScreenGradient>
    <ScrollView contentContainerStyle={styles.page}>
      <GamesHelp withTitle={false} />
    </ScrollView>
  </FullScreenGradient>
);

const styles = StyleSheet.create({ page: { padding: SIZES.s_16 } });
