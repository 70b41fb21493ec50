import { StyleSheet } from 'react-native';
import { useScreenParameters } from '@/components/useScreenParameters';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import type { ROUTES } from '@/constants/routes';
import { LeaderboardTab } from '@/leaderboards/routes';
import { LOBBY_TAB_END } from '@/ui/theme';
import { ListUnderBanners } from '../scrolling/ListUnderBanners';
import { useIsTabOpen } from '../useIsTabOpen';

/** The boards of the day. A link may lead to one of them. */
export function Leaderboard({ isCurrent }: { isCurrent: boolean }) {
  const isInSight = useIsTabOpen(LOBBY_TAB_INDEXES.games) && isCurrent;
  return (
    <ListUnderBanners contentContainerStyle={styles.page}>
      <LeaderboardTab isShown={isInSight} link={useScreenParameters<typeof ROUTES.Lobby>()} />
    </ListUnderBanners>
  );
}

// The last line can be scrolled clear of the round button.
const styles = StyleSheet.create({ page: { flexGrow: 1, paddingBottom: LOBBY_TAB_END } });
