import { eventRoutes } from '../event/eventRoutes';
import type { EndpointsOf, Route } from '../http/routes';
import { leaderboardRoutes } from '../leaderboards/leaderboardRoutes';
import { questRoutes } from '../quests/questRoutes';
import { invitationRoutes, referralRoutes } from '../referral/referralRoutes';
import { surpriseRoutes } from '../surprises/surpriseRoutes';
import { ticketRoutes } from '../tournaments/ticketRoutes';
import { tournamentRoutes } from '../tournaments/tournamentRoutes';
import { accountRoutes } from './account';
import { configurationRoutes } from './configuration';
import { freeGameRoutes } from './freeGames';
import { gameRoutes } from './games';
import { kycRoutes } from './kyc';
import { loginRoutes } from './login';
import { marketingRoutes } from './marketing';
import { packRoutes } from './packs';
import { paymentMethodRoutes } from './paymentMethods';
import { paymentRoutes } from './payments';
import { payoutAccountRoutes } from './payoutAccounts';
import { periodStatementRoutes } from './periodStatements';
import { placeRoutes } from './places';
import { playedGameRoutes } from './playedGames';
import { profileRoutes } from './profiles';
import { rewardRoutes } from './rewards';
import { statementRoutes } from './statement';
import { supportRoutes } from './support';
import { withdrawalRoutes } from './withdrawals';

const families = [
  loginRoutes,
  accountRoutes,
  profileRoutes,
  placeRoutes,
  kycRoutes,
  payoutAccountRoutes,
  configurationRoutes,
  marketingRoutes,
  eventRoutes,
  questRoutes,
  surpriseRoutes,
  leaderboardRoutes,
  rewardRoutes,
  ticketRoutes,
  freeGameRoutes,
  invitationRoutes,
  referralRoutes,
  gameRoutes,
  tournamentRoutes,
  paymentRoutes,
  packRoutes,
  paymentMethodRoutes,
  withdrawalRoutes,
  statementRoutes,
  periodStatementRoutes,
  playedGameRoutes,
  supportRoutes,
] as const;

/** Everything that the API host answers. */
export const routes: Route[] = families.flat();

export type Endpoints = EndpointsOf<(typeof families)[number]>;
