/*
 * Joins the screens of the features into one flat list with the lobby at its head. Each feature
 * keeps its own routes and this list only spreads them, so a new screen belongs in its feature's
 * routes, and just a new feature needs a line here. The lobby is the one entry written out, as its
 * header depends on the build.
 */
import { addressRoutes } from '@/address/routes';
import type { ScreenRoute } from '@/components/routes';
import { AppFlavor } from '@/constants/appIdentity';
import { ROUTES } from '@/constants/routes';
import { depositRoutes } from '@/deposit/routes';
import { earnMoneyRoutes } from '@/earn-money/routes';
import { helpRoutes } from '@/help/routes';
import { kycRoutes } from '@/kyc/routes';
import { leaderboardRoutes } from '@/leaderboards/routes';
import { buildConfig } from '@/platform/build';
import { profileRoutes } from '@/profile/routes';
import { questRoutes } from '@/quests/routes';
import { rewardRoutes } from '@/rewards/routes';
import { walletRoutes } from '@/wallet/routes';
import { wowRoutes } from '@/wow/routes';
import { AppHeader } from '../headers/AppHeader';
import { PracticeHeader } from '../headers/PracticeHeader';
import { LobbyScreen } from './LobbyScreen';

/**
 * Chosen once, when the module loads: the flavor belongs to the build and does not change while
 * the app runs.
 */
const lobbyHeader = buildConfig.FLAVOR === AppFlavor.cash ? <AppHeader /> : <PracticeHeader />;

/** The lobby, which is the first and lies under the others, and every screen that it leads to. */
export const lobbyRoutes: readonly ScreenRoute[] = [
  { name: ROUTES.Lobby, screen: LobbyScreen, header: lobbyHeader },
  ...depositRoutes,
  ...walletRoutes,
  ...earnMoneyRoutes,
  ...rewardRoutes,
  ...leaderboardRoutes,
  ...questRoutes,
  ...wowRoutes,
  ...profileRoutes,
  ...kycRoutes,
  ...addressRoutes,
  ...helpRoutes,
];
