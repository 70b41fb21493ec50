import { AppFlavor } from '@/constants/appIdentity';
import { PROMOTION_BANNER_SOURCES } from '@/constants/banners';
import { buildConfig } from '@/platform/build';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { LobbyBanners } from '../banners/LobbyBanners';
import { UnderBanners } from '../scrolling/UnderBanners';
import { Games } from './Games';

const banners =
  buildConfig.FLAVOR === AppFlavor.cash ? (
    <LobbyBanners source={PROMOTION_BANNER_SOURCES.lobbyGamesTab} showAllPromotions />
  ) : null;

/** The lobby's first tab. */
export const CashGames = () => (
  <FullScreenGradient>
    <UnderBanners banners={banners}>
      <Games />
    </UnderBanners>
  </FullScreenGradient>
);
