import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { LOBBY_TAB_END, SIZES } from '@/ui/theme';
import { ListUnderBanners } from './ListUnderBanners';

type GameListProps = Pick<ComponentProps<typeof ListUnderBanners>, 'children' | 'onScroll'>;

/** Games to play, a row for each. */
export const GameList = (props: GameListProps) => (
  <ListUnderBanners {...props} contentContainerStyle={styles.list} />
);

const styles = StyleSheet.create({
  // The last row can be scrolled clear of the round button and the bubbles.
  list: { gap: SIZES.s_6, paddingHorizontal: SIZES.s_16, paddingBottom: LOBBY_TAB_END },
});
