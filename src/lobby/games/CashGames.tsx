import { StyleSheet, View } from 'react-native';
import { AppFlavor } from '@/constants/appIdentity';
import { PROMOTION_BANNER_SOURCES } from '@/constants/banners';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { buildConfig } from '@/platform/build';
import { useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { LobbyBanners } from '../LobbyBanners';
import { UnderBanners } from '../scrolling/UnderBanners';
import { Games } from './Games';
import { GamesTabs } from './GamesTabs';
import { TournamentsComingSoon } from './TournamentsComingSoon';

const banners =
  buildConfig.FLAVOR === AppFlavor.cash ? (
    <LobbyBanners source={PROMOTION_BANNER_SOURCES.lobbyGamesTab} showAllPromotions />
  ) : null;

/** The lobby's first tab. The games keep their place while the player looks at something else. */
export function CashGames() {
  const isAtTournaments = useAppSelector(
    (state) => state.lobbyReducer.currentGamesTab === GAMES_TAB_INDEXES.tournament,
  );
  return (
    <FullScreenGradient>
      <UnderBanners banners={banners}>
        <GamesTabs />
        {isAtTournaments ? <TournamentsComingSoon /> : null}
        <View aria-hidden={isAtTournaments} style={isAtTournaments ? styles.hidden : styles.shown}>
          <Games />
        </View>
      </UnderBanners>
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  shown: { flex: 1 },
  hidden: { height: 0, opacity: 0, overflow: 'hidden' },
});
