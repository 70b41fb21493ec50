import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import { TournamentIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { COLORS, LOBBY_TAB_END, SIZES } from '@/ui/theme';
import { ListUnderBanners } from '../../scrolling/ListUnderBanners';

interface NothingHereProps {
  title: string;
  isFaint?: boolean;
  /** What the player can do instead. */
  children: ReactNode;
}

/** Stands in the place of the list. */
export const NothingHere = ({ title, isFaint, children }: NothingHereProps) => (
  <ListUnderBanners contentContainerStyle={styles.page}>
    <Image
      source={TournamentIcons.emptyTournamentsImage}
      resizeMode="contain"
      style={[styles.picture, isFaint && styles.faint]}
    />
    <Text weight="bold" style={styles.title}>
      {title}
    </Text>
    {children}
  </ListUnderBanners>
);

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    gap: SIZES.s_8,
    padding: SIZES.s_16,
    paddingBottom: LOBBY_TAB_END,
  },
  picture: { width: SIZES.s_150, height: SIZES.s_150 },
  faint: { opacity: 0.6 },
  title: { color: COLORS.white, fontSize: SIZES.s_24, lineHeight: SIZES.s_32, textAlign: 'center' },
});
