import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { laterScreen } from '@/components/laterScreen';
import { AppFlavor } from '@/constants/appIdentity';
import { PROMOTION_BANNER_SOURCES } from '@/constants/banners';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { THREAD_DELAY } from '@/constants/timing';
import { buildConfig } from '@/platform/build';
import { getIsTournamentEnabled, useIsPrivateTableEnabled } from '@/sdk-host/featureGates';
import { useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { useLater } from '@/utils/useLater';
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

const Tournament = laterScreen(async () => (await import('../tournaments/Tournament')).Tournament);

/** The lobby's first tab. */
export function CashGames() {
  useFreshGames();
  const later = useLater();
  useEffect(() => later(Tournament.fetchAhead, THREAD_DELAY.MEDIUM), [later]);
  const [hasTournaments] = useState(getIsTournamentEnabled);
  const [arePrivateTablesOn] = useIsPrivateTableEnabled();
  const hasPrivateTables = isCashApp && arePrivateTablesOn;
  const current = useAppSelector((state) => state.lobbyReducer.currentGamesTab);
  const isAtTournaments = current === GAMES_TAB_INDEXES.tournament;
  const isAtPrivateTables = hasPrivateTables && current === GAMES_TAB_INDEXES.privateTables;
  return (
    <FullScreenGradient>
      <UnderBanners banners={banners}>
        <GamesTabs hasPrivateTables={hasPrivateTables} />
        <Tab isOpen={!isAtTournaments && !isAtPrivateTables} isThereFromStart>
          {isCashApp ? <Games /> : <GamesPractice />}
        </Tab>
        <Tab isOpen={isAtTournaments}>
          {hasTournaments ? <Tournament /> : <TournamentsComingSoon />}
        </Tab>
        <Tab isOpen={isAtPrivateTables}>
          <PrivateTables />
        </Tab>
      </UnderBanners>
    </FullScreenGradient>
  );
}

interface TabProps {
  isOpen: boolean;
  isThereFromStart?: boolean;
  children: ReactNode;
}

/** Content that is there from its first visit on, and keeps its place while the player looks at another. */
function Tab({ isOpen, isThereFromStart = false, children }: TabProps) {
  const [isThere, setIsThere] = useState(isThereFromStart);
  if (isOpen && !isThere) setIsThere(true);
  if (!isThere) return null;
  return (
    <View aria-hidden={!isOpen} style={isOpen ? styles.shown : styles.hidden}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  shown: { flex: 1 },
  hidden: { height: 0, opacity: 0, overflow: 'hidden' },
});
