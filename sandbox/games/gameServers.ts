/*
 * Presents the floor to the rest of the sandbox through one narrow interface. Some calls go
 * straight to the floor, while others search `floor.all()`, pass a deal through `readDeal` first,
 * or combine several floor calls. Nothing is stored here, so each answer reflects the floor at the
 * moment of the call.
 */
import type { Flavour } from '../../scripts/options';
import type { GameServers } from '../world/gameServers';
import type { Floor } from './floor';
import { describeTable } from './information';
import { seatOf } from './table/table';
import { readDeal } from './testerDeals';

/** What the rest of the sandbox may ask about the tables. */
export function gameServers(floor: Floor, flavour: Flavour): GameServers {
  return {
    tablesOf: (userId) =>
      floor.tablesOf(userId).map(({ id, variant }) => ({ tableId: id, variant })),
    playersAt: (variantId) =>
      floor
        .all()
        .filter(({ variant }) => variant.variantId === variantId)
        .reduce((sum, { players }) => sum + players.length, 0),
    openPrivateTable(host, variant) {
      // Whoever asks again has not heard of the table that nobody has come to yet.
      const unheard = floor
        .all()
        .find(
          (table) =>
            table.host === host.userId &&
            table.variant.variantId === variant.variantId &&
            table.players.length === 0,
        );
      // A new table is opened when no empty one matches, and also when the match has no entry
      // among the private tables.
      return (unheard && floor.privateTable(unheard.id)) ?? floor.openPrivate(host, variant);
    },
    seatFriends(friends, variant) {
      const [host] = friends;
      // An empty list opens no table.
      if (!host) return;
      const { tableId, token } = floor.openPrivate(host, variant);
      // The host is the first of the friends, so this loop seats the host too.
      for (const friend of friends) floor.joinPrivate(friend, tableId, token, () => {});
    },
    playAmongBots: floor.playAmongBots,
    playAtOnce: floor.playAtOnce,
    findPrivateTable: floor.findPrivate,
    describeTable(tableId, { userId }) {
      const table = floor.all().find(({ id }) => id === tableId);
      if (!table) return undefined;
      // The pin is looked up just for someone with a seat; for others the rules leave the code
      // out.
      const code = seatOf(table, userId) && floor.privateTable(tableId)?.pin;
      return describeTable(table, flavour, code);
    },
    playRound: floor.playRound,
    fixNextDeal: (deal) => floor.stackNextDeal(readDeal(deal)),
    reallocate: floor.reallocate,
    prepareTable: (player, variant, deal, scores) =>
      floor.prepare(player, variant, readDeal(deal), scores),
  };
}
