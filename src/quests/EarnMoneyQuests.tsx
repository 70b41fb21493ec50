/*
 * Puts the quests, without their title, into a scroll view on a gradient, with extra room below so
 * that the last one can be scrolled clear of the edge.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SIZES } from '@/ui/theme';
import { Quests } from './Quests';

/** The missions on a page of their own. */
export const EarnMoneyQuests = () => (
  <FullScreenGradient>
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <Quests showTitle={false} />
    </ScrollView>
  </FullScreenGradient>
);

const styles = StyleSheet.create({ page: { padding: SIZES.s_12, paddingBottom: SIZES.s_70 } });
