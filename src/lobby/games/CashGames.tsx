import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { laterScreen } from '@/components/laterScreen';
import { AppFlavor } from '@/constants/appIdentity';
import { PROMOTION_BANNER_SOURCES } from '@/constants/banners';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { THREAD_DELAY } from '@/constants/timing';
import { Shown } from '@/foundation/ui/Shown';
import { Apart } from '@/overlays/Apart';
import { ErrorBoundary } from '@/overlays/ErrorBoundary';
import { buildConfig } from '@/platform/build';
import { covered } from '@/platform/covered';
import { getIsTournamentEnabled, useIsPrivateTableEnabled } from '@/sdk-host/featureGates';
import { useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { useLater } from '@/utils/useLater';
import { PromotionBannerPractice } from '../banners/PromotionBannerPractice';
import { LobbyBanners } from '../LobbyBanners';
import { UnderBanners } from '../scrolling/UnderBanners';
import { Games } from './Games';
import { GamesPractice } from './GamesPractice';
import { GamesTabs } from './GamesTabs';
import { Leaderboard } from './Leaderboard';
import { TournamentsComingSoon } from './TournamentsComingSoon';
import { useFreshGames } from './useFreshGames';

const isCashApp = buildConfig.FLAVOR === AppFlavor.cash;
const banners = (
  <Apart>
    {isCashApp ? (
      <LobbyBanners source={PROMOTION_BANNER_SOURCES.lobbyGamesTab} showAllPromotions />
    ) : (
      <PromotionBannerPractice />
    )}
  </Apart>
);

const Tournament = laterScreen(async () => (await import('../tournaments/Tournament')).Tournament);
const PrivateTables = laterScreen(
  async () => (await import('../privateTables/PrivateTables')).PrivateTables,
);

function fetchOtherTabs(): void {
  Tournament.fetchAhead();
  PrivateTables.fetchAhead();
}

/** The lobby's first tab. The games keep their place while the player looks at something else. */
export function CashGames() {
  useFreshGames();
  const later = useLater();
  useEffect(() => later(fetchOtherTabs, THREAD_DELAY.MEDIUM), [later]);
  const [hasTournaments] = useState(getIsTournamentEnabled);
  const [arePrivateTablesOn] = useIsPrivateTableEnabled();
  const hasPrivateTables = isCashApp && arePrivateTablesOn;
  const current = useAppSelector((state) => state.lobbyReducer.currentGamesTab);
  const isAtTournaments = current === GAMES_TAB_INDEXES.tournament;
  const isAtPrivateTables = hasPrivateTables && current === GAMES_TAB_INDEXES.privateTables;
  const hasLeaderboard = useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.isLeaderboardTabEnabled,
  );
  const isAtLeaderboard = hasLeaderboard && current === GAMES_TAB_INDEXES.leaderboard;
  const isAtGames = !isAtTournaments && !isAtPrivateTables && !isAtLeaderboard;
  return (
    <FullScreenGradient>
      <UnderBanners banners={banners}>
        <GamesTabs hasLeaderboard={hasLeaderboard} hasPrivateTables={hasPrivateTables} />
        <KeptTab isCurrent={isAtTournaments}>
          {hasTournaments ? <Tournament /> : <TournamentsComingSoon />}
        </KeptTab>
        <KeptTab isCurrent={isAtGames} isThereAtOnce>
          {isCashApp ? <Games /> : <GamesPractice />}
        </KeptTab>
        <KeptTab isCurrent={isAtLeaderboard}>
          <Leaderboard isCurrent={isAtLeaderboard} />
        </KeptTab>
        <KeptTab isCurrent={isAtPrivateTables}>
          <PrivateTables />
        </KeptTab>
      </UnderBanners>
    </FullScreenGradient>
  );
}

interface KeptTabProps {
  isCurrent: boolean;
  /** Before the first visit, too. */
  isThereAtOnce?: boolean;
  children: ReactNode;
}

/** Keeps what the player has done there while another tab shows. */
function KeptTab({ isCurrent, isThereAtOnce = false, children }: KeptTabProps) {
  const [isThere, setIsThere] = useState(isThereAtOnce);
  if (isCurrent && !isThere) setIsThere(true);
  return isThere ? (
    <View {...covered(!isCurrent)} style={isCurrent ? styles.shown : styles.hidden}>
      <Shown when={isCurrent}>
        <ErrorBoundary>{children}</ErrorBoundary>
      </Shown>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  shown: { flex: 1 },
  hidden: { height: 0, opacity: 0, overflow: 'hidden' },
});
