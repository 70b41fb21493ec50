import { issueRoomToken } from '../hosts/rooms';
import { signedIn } from '../http/routes';
import { isLeaderboardWaiting } from '../referral/leaderboard';

const brandId = 2;
const organisationId = '30';

export const configurationRoutes = signedIn({
  'GET /app/config': ({ world, player }) => ({
    ...world.configuration.app,
    // Boards are played for money.
    ...(world.flavour === 'practice' && { isLeaderboardTabEnabled: false }),
    isUserHvp: player.isHighValue,
    ulmarcExperiments: {
      ...world.configuration.app.ulmarcExperiments,
      VQ_callbackExperiment: { value: player.isCalledBack ? 'TEST_A' : 'CONTROL' },
    },
    ...player.appConfig,
  }),
  'GET /app/flags/highlight': ({ world, player }) => ({
    ...world.configuration.highlightFlags,
    ...(isLeaderboardWaiting(world, player) && { highlightReferralLeaderboard: true }),
  }),
  'GET /app/location/config': ({ world }) => world.configuration.location,
  'GET /app/kyc/config': ({ world }) => world.configuration.kyc,
  'GET /gamePlay/config': ({ world }) => world.configuration.gamePlay,

  'POST /partner/user/auth': ({ player }) => ({
    userId: player.userId,
    brandId,
    orgId: organisationId,
    userConfig: {},
  }),

  'GET /vexaSdk/getAccessToken': ({ world, player }) => ({
    token: issueRoomToken(world, player),
  }),
});
