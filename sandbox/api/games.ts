import { toRupees } from '@money';
import { GAME_TYPE } from '../../gameplay-sdk/engine/connection/messages';
import { signedIn } from '../http/routes';
import { isInBonusHour } from '../quests/missions';
import { minute } from '../world/clock';
import type { JoinedTable } from '../world/gameServers';
import { Refusal } from '../world/refusal';
import {
  type Currency,
  findVariant,
  listIdOf,
  type Variant,
  variants,
  variantTypes,
} from '../world/variants';
import type { World } from '../world/world';

const names = {
  points: 'Points',
  pool101: 'Pool 101',
  pool201: 'Pool 201',
  deals: 'Deals',
  pool61: 'Pool 61',
};
const winTypes = { practice: GAME_TYPE.practice, cash: GAME_TYPE.cash };
/** For a player who does not know yet what to play: the smallest stakes, best first. */
const recommended = [79, 40, 12, 46];
const unknownPrivateTable = '3300';

export const gameRoutes = signedIn({
  'GET /v2/game/real': ({ world }) => publicList(world, 'cash'),
  'GET /v2/game/practice': ({ world }) => publicList(world, 'practice'),
  'GET /game/private/real': () => privateList('cash'),
  'GET /game/private/practice': () => privateList('practice'),
  'GET /user/recommendation': () =>
    recommended.flatMap((variantId, index) => {
      const variant = findVariant(variantId);
      if (!variant) return [];
      const { joiningFee, pointDenom } = stakeOf(variant);
      return {
        variantId,
        rank: index + 1,
        maxPlayers: variant.players,
        label: '',
        pointsValue: pointDenom,
        entryFee: joiningFee,
      };
    }),
  'GET /game/joined': ({ world, player }) => ({ games: joinedGames(world, player.userId) }),

  'POST /privateTable/create': ({ world, player, input }) => {
    const variant = findVariant(input.number('variantId'));
    if (!variant?.isPrivate) throw new Refusal('400', 'There is no such private game');
    const { tableId, pin, token } = world.games.openPrivateTable(
      player,
      variant,
      input.record('options'),
    );
    return { tableId, tablePin: pin, tableToken: token };
  },
  'GET /privateTable/info': ({ world, player, input }) => {
    // A code has six digits, so nobody may try many.
    if (!world.limits.allows(`table codes ${player.userId}`, 30, minute)) {
      throw new Refusal('429', 'Too many attempts. Please try again in a minute.');
    }
    return describePrivateTable(world, input.text('joiningCode'));
  },
  // The table is looked up by its id alone: the address of a game server that a client names proves nothing.
  'GET /table/info/:tableId': ({ world, player, part }) => {
    const information = world.games.describeTable(Number(part('tableId')), player);
    if (!information) throw new Refusal('404', 'This table is closed');
    return information;
  },
});

export const nameOfGame = ({ game }: Variant): string => names[game];

export const publicGames = (world: World) => ({
  ...publicList(world, 'cash').games,
  ...publicList(world, 'practice').games,
});

/** One entry for each kind of game, and their order. */
function listedBy<Entry>(
  offered: readonly Variant[],
  describe: (ofOneKind: Variant[], game: Variant['game']) => Entry,
) {
  const games: Record<string, Entry> = {};
  for (const [listId, ofOneKind] of groupBy(offered, listIdOf)) {
    const [{ game }] = ofOneKind as [Variant];
    games[listId] = describe(ofOneKind, game);
  }
  return { games, order: Object.keys(games) };
}

function publicList(world: World, currency: Currency) {
  const offered = variants.filter((each) => each.currency === currency && !each.isPrivate);
  return listedBy(offered, (ofOneKind, game) => {
    const playerCounts = groupBy(ofOneKind, ({ players }) => players);
    const stakes = stakeOptions(world, playerCounts);
    return {
      displayName: names[game],
      onlinePlayersCount: countPlayers(world, ofOneKind),
      options: {
        ...(game === 'points' ? { pointValue: stakes } : { entryFee: stakes }),
        playersPerTable: { values: [...playerCounts.keys()].map(String), selectedIndex: 0 },
      },
    };
  });
}

/** Lists of one length for each number of players: the same place in each list is the same stake. */
function stakeOptions(world: World, playerCounts: Map<number, Variant[]>) {
  const perStake = <Value>(tell: (variant: Variant) => Value) =>
    Object.fromEntries([...playerCounts].map(([count, stakes]) => [count, stakes.map(tell)]));

  return {
    values: perStake(({ stake }) => toRupees(stake)),
    onlinePlayersCount: perStake((variant) => countPlayers(world, [variant])),
    checkPermission: perStake(({ currency }) => currency === 'cash'),
    badges: perStake(({ currency, mark }) =>
      currency === 'practice' ? 'practice' : (mark?.badge ?? ''),
    ),
    priorityBadges: perStake((variant) => (isInBonusHour(world, variant) ? 'bonusHour' : '')),
    label: perStake(({ mark }) => mark?.label ?? null),
    sdkParams: perStake(({ variantId, stake }) => ({
      variantId,
      url: world.hosts.games,
      valueProp: toRupees(stake),
    })),
    maxDealsAllowed: perStake(({ deals }) => deals),
    isRapidVariant: perStake(({ isRapid }) => isRapid),
  };
}

function privateList(currency: Currency) {
  const offered = variants.filter((each) => each.currency === currency && each.isPrivate);
  return listedBy(offered, (ofOneKind, game) => ({
    displayName: names[game],
    variants: ofOneKind.map((variant) => ({
      variantId: variant.variantId,
      maxPlayers: variant.players,
      maxDealsAllowed: variant.deals,
      ...stakeOf(variant),
    })),
  }));
}

export function joinedGames(world: World, userId: number) {
  const tables = world.games.tablesOf(userId);
  return Object.fromEntries(tables.map((table) => [table.tableId, describeJoined(world, table)]));
}

function describeJoined({ hosts }: World, { variant }: JoinedTable) {
  const { joiningFee, pointDenom } = stakeOf(variant);
  const { tournament } = variant;
  return {
    gameId: listIdOf(variant),
    shortName: tournament ? 'Trn' : names[variant.game],
    entryFee: joiningFee,
    pointValue: pointDenom,
    wsUrl: hosts.games,
    sdkParams: { url: hosts.games },
    tableType: variant.isPrivate ? 'PRIVATE' : '',
    isRapidVariant: variant.isRapid,
    isExpressDeal: variant.deals === 1,
    ...(tournament && { ...tournament.entry, tournamentId: tournament.tournamentId }),
  };
}

function describePrivateTable({ games, hosts }: World, code: string) {
  const table = games.findPrivateTable(code);
  if (!table) throw new Refusal(unknownPrivateTable, 'Invalid Table Code');
  const { variant, tableId, token, host } = table;
  return {
    tableId,
    tableToken: token,
    wssUrl: hosts.games,
    winType: winTypes[variant.currency],
    variantType: variantTypes[variant.game],
    maxPlayers: variant.players,
    hostName: host.displayName,
    ...stakeOf(variant),
  };
}

const stakeOf = ({ game, stake }: Variant) => ({
  joiningFee: game === 'points' ? 0 : toRupees(stake),
  pointDenom: game === 'points' ? toRupees(stake) : 0,
});

export const countPlayers = ({ games }: World, of: readonly Variant[]): number =>
  of.reduce((sum, { variantId }) => sum + games.playersAt(variantId), 0);

function groupBy<Item>(items: readonly Item[], key: (item: Item) => number): Map<number, Item[]> {
  const groups = new Map<number, Item[]>();
  for (const item of items) groups.set(key(item), [...(groups.get(key(item)) ?? []), item]);
  return groups;
}
