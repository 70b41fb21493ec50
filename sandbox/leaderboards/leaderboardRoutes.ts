/*
 * Lets signed-in players list the leaderboards, join a group of them and claim a prize. Boards
 * follow from the timetable, scores from played games and prize states from the ledger, so the
 * routes mostly combine what those give at the world's present time. Looking at the list also has
 * effects: it seats idle regulars for new games and may set an alarm for the next opening. A first
 * join starts a chain of alarms that follows the group's boards to its end.
 */
import { signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { sendPush } from '../world/messages';
import { requirePermission } from '../world/permissions';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';
import { claimPrize, leagueOf, prizesFor, rewardStatusOf } from './prizes';
import { letRegularsPlay } from './regulars';
import { hasJoined, join, participantsOf, standingsOf } from './standings';
import { type Board, boardAt, endedBoards, findBoard } from './timetable';

const codes = { closed: '7021', noDeposit: '7022' };
const ranksShown = 50;

export const leaderboardRoutes = signedIn({
  'GET /leaderboard/getGameplayLeaderboards': ({ world, player }) => {
    letRegularsPlay(world);
    announceNext(world, player);
    const now = world.clock.now();
    // What a player had no part in is not theirs to look back at.
    const ended = endedBoards(now).filter((board) =>
      standingsOf(world, board).some((entry) => entry.player === player.userId),
    );
    const boards = [...ended, boardAt(now)];
    // Each board carries its own group object, so groups are matched by id. The map keeps the
    // order of first appearance, and as ended boards come oldest first, the running or next group
    // is last.
    const groups = new Map(boards.map(({ group }) => [group.id, group]));
    return [...groups.values()].map(({ id }) =>
      describeGroup(
        world,
        player,
        boards.filter(({ group }) => group.id === id),
      ),
    );
  },

  'POST /leaderboard/joinGameplayLeaderboard': ({ world, player, input }) => {
    requirePermission(world, player, 'playGame');
    const board = boardAt(world.clock.now());
    const { group } = board;
    // Between groups boardAt gives the next one, so joining ahead works, while the id of a group
    // that is over no longer matches.
    if (input.number('lbId') !== group.id) {
      throw new Refusal(codes.closed, 'This leaderboard is closed');
    }
    if (player.depositCount === 0) {
      throw new Refusal(codes.noDeposit, 'Add cash to join this leaderboard');
    }
    // Has to come before join, after which hasJoined is true. A repeated join thus starts no
    // second chain of messages.
    if (!hasJoined(world, group, player.userId)) announcePrizes(world, player, board);
    join(world, group, player.userId);
    return {};
  },

  'POST /leaderboard/claim': ({ world, player, input }) => {
    requirePermission(world, player, 'claimReward');
    const board = findBoard(input.number('rewardId'));
    if (!board) throw new Refusal('404', 'There is no such leaderboard');
    claimPrize(world, player, board);
    return {};
  },
});

/**
 * Pairs of player and group that already have an alarm, so that looking again does not add another
 * message.
 */
const announcedIn = keep(() => new Set<string>());

/** Whoever looks while no board runs is told when the next one opens. */
function announceNext(world: World, { userId }: Account) {
  const { group, startsAt } = boardAt(world.clock.now());
  // Above zero only between groups: at 11:45, with the next opening at 12:00, it is 15 minutes.
  // While a board runs, its start has passed and no alarm is set.
  const wait = startsAt - world.clock.now();
  const key = `${userId} ${group.id}`;
  if (wait <= 0 || announcedIn(world).has(key)) return;
  announcedIn(world).add(key);
  world.clock.after(wait, () =>
    sendPush(
      world,
      {
        channel: 'Promotions',
        title: `${group.name} is open`,
        body: 'Join the leaderboard for free and play for the prizes.',
        data: {},
      },
      userId,
    ),
  );
}

/** Tells of a prize as each board of the group ends, for it soon lapses. */
function announcePrizes(world: World, player: Account, board: Board) {
  world.clock.after(board.endsAt - world.clock.now(), () => {
    const isWon = rewardStatusOf(world, player, board) === 'UNCLAIMED';
    // A won prize keeps the status 'UNCLAIMED' after its claim time, so the limit is checked here
    // as well. An alarm that rings too late then sends nothing.
    if (isWon && world.clock.now() < board.claimUntil) {
      const title = `You have won a prize in ${board.group.name}`;
      const body = 'Claim it under Leaderboard within an hour.';
      sendPush(world, { channel: 'Promotions', title, body, data: {} }, player.userId);
    }
    // Ids count half hours, so id + 1 is the following board. After a group's last board comes a
    // pause, findBoard gives undefined and the chain ends. It goes on whether or not this board
    // was won.
    const next = findBoard(board.id + 1);
    if (next?.group.id === board.group.id) announcePrizes(world, player, next);
  });
}

function describeGroup(world: World, player: Account, boards: readonly Board[]) {
  // The caller takes the group id from these same boards, so there is at least one.
  const { group } = boards[0] as Board;
  return {
    parentLeaderboard: {
      id: group.id,
      name: group.name,
      imageUrl: `${world.hosts.static}/app/tournaments/cup.png`,
      joined: hasJoined(world, group, player.userId) ? 'JOINED' : 'NOT_JOINED',
      startTime: group.opensAt,
      endTime: group.endsAt,
    },
    leaderboards: Object.fromEntries(
      boards.map((board) => [board.id, describeBoard(world, player, board)]),
    ),
    prizeStructure: prizesFor(world, player, group).map(({ start, end, amount }) => ({
      start,
      end,
      reward: { instantCashList: [{ amount }], bonusList: [] },
    })),
  };
}

function describeBoard(world: World, player: Account, board: Board) {
  const reward = { id: board.id, status: rewardStatusOf(world, player, board) };
  return {
    id: board.id,
    status: statusOf(world, board, reward.status),
    startTime: board.startsAt,
    endTime: board.endsAt,
    claimStartTime: board.endsAt,
    claimEndTime: board.claimUntil,
    totalParticipants: participantsOf(world, board).size,
    reward,
    scoreBoard: scoreBoardOf(world, player, board),
    cohorts: leagueOf(world, player, board.group).cohort,
  };
}

function statusOf({ clock }: World, { startsAt, endsAt, claimUntil }: Board, reward: string) {
  const now = clock.now();
  if (now < startsAt) return 'UPCOMING';
  if (now < endsAt) return 'RUNNING';
  // Only a missed prize makes a board 'EXPIRED'; one without a win stays 'COMPLETED' at any age.
  // The moment claimUntil itself is already too late, as in claimPrize.
  return reward === 'UNCLAIMED' && now >= claimUntil ? 'EXPIRED' : 'COMPLETED';
}

/** The best, and the player wherever they stand. */
const scoreBoardOf = (world: World, { userId }: Account, board: Board) =>
  Object.fromEntries(
    standingsOf(world, board).flatMap(({ player, name, score }, index) => {
      // Equal scores still get separate ranks, in the order of the standings. A player at rank 73
      // is added as a 51st entry under the key 73. For others self is left out, not set to false.
      const rank = index + 1;
      const self = player === userId;
      const entry = { rank, score, playerName: name, ...(self && { self }) };
      return self || rank <= ranksShown ? [[rank, entry]] : [];
    }),
  );
