import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppFlavor } from '@/constants/appIdentity';
import { PROMOTION_BANNER_SOURCES } from '@/constants/banners';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { buildConfig } from '@/platform/build';
import { useIsPrivateTableEnabled } from '@/sdk-host/featureGates';
import { useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { LobbyBanners } from '../LobbyBanners';
import { PrivateTables } from '../privateTables/PrivateTables';
import { UnderBanners } from '../scrolling/UnderBanners';
import { Games } from './Games';
import { GamesPractice } from './GamesPractice';
import { GamesTabs } from './GamesTabs';
import { TournamentsComingSoon } from './TournamentsComingSoon';
import { useFreshGames } from './useFreshGames';

const isCashApp = buildConfig.FLAVOR === AppFlavor.cash;
const banners = isCashApp ? (
  <LobbyBanners source={PROMOTION_BANNER_SOURCES.lobbyGamesTab} showAllPromotions />
) : null;

/** The lobby's first tab. The games keep their place while the player looks at something else. */
export function CashGames() {
  useFreshGames();
  const [arePrivateTablesOn] = useIsPrivateTableEnabled();
  const hasPrivateTables = isCashApp && arePrivateTablesOn;
  const current = useAppSelector((state) => state.lobbyReducer.currentGamesTab);
  const isAtTournaments = current === GAMES_TAB_INDEXES.tournament;
  const isAtPrivateTables = hasPrivateTables && current === GAMES_TAB_INDEXES.privateTables;
  const isAtGames = !isAtTournaments && !isAtPrivateTables;
  const [werePrivateTablesOpen, keepPrivateTables] = useState(false);
  if (isAtPrivateTables && !werePrivateTablesOpen) keepPrivateTables(true);
  return (
    <FullScreenGradient>
      <UnderBanners banners={banners}>
        <GamesTabs hasPrivateTables={hasPrivateTables} />
        {isAtTournaments ? <TournamentsComingSoon /> : null}
        <View aria-hidden={!isAtGames} style={isAtGames ? styles.shown : styles.hidden}>
          {isCashApp ? <Games /> : <GamesPractice />}
        </View>
        {werePrivateTablesOpen ? (
          <View
            aria-hidden={!isAtPrivateTables}
            style={isAtPrivateTables ? styles.shown : styles.hidden}
          >
            <PrivateTables />
          </View>
        ) : null}
      </UnderBanners>
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  shown: { flex: 1 },
  hidden: { height: 0, opacity: 0, overflow: 'hidden' },
});
