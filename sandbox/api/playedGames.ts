/*
 * Shows a player the cash games they have played, deal by deal, and makes invoices for those that
 * are not points games. The app first asks for an invoice's number by game id, then downloads the
 * PDF by that number. Invoices are not stored: the number is computed again for each of the
 * player's games until one matches.
 */
import { toRupees } from '@money';
import { signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';
import { linkToDocument } from '../world/documents';
import { cashGamesOf, type PlayedDeal, type PlayedGame } from '../world/playedGames';
import { Refusal } from '../world/refusal';
import { variantTypes } from '../world/variants';
import type { World } from '../world/world';
import { nameOfGame } from './games';
import { pdfOf } from './pdf';

/**
 * Limits the history list alone; an invoice can be had for older games that are still found.
 */
const historyMs = 15 * day;
/**
 * Any other result is shown as Lost by describeDeal.
 */
const results: Record<string, string> = { Won: 'Won', Dropped: 'Dropped' };

/** A player's games and their invoices. Whatever id a request names, only the player's own are found. */
export const playedGameRoutes = signedIn({
  'GET /game/history': ({ world, player }) => ({
    myGamesList: cashGamesOf(world, player.userId)
      .filter(({ endedAt }) => endedAt > world.clock.now() - historyMs)
      .map((game) => describeGame(player, game)),
  }),

  'GET /invoice/invoiceStatement': ({ world, player, input }) => {
    const gameId = input.number('gameId');
    const game = findGame(world, player, (each) => each.gameId === gameId);
    // Points games have no invoice: their number is empty here, and the download passes over them.
    const isPointsGame = game.variant.game === 'points';
    return {
      invoiceNo: isPointsGame ? '' : invoiceNumber(player, game),
      invoiceDate: new Date(game.endedAt).toISOString(),
      isPointsGame,
    };
  },

  'GET /invoice/downloadInvoice': ({ world, player, input }) => {
    const invoiceNo = input.text('invoiceNo');
    const game = findGame(
      world,
      player,
      (each) => each.variant.game !== 'points' && invoiceNumber(player, each) === invoiceNo,
    );
    return linkToDocument(world, invoiceOf(player, game));
  },
});

/**
 * The search covers this player's games, so another player's id or invoice number ends in the same
 * 404 as one that does not exist.
 */
function findGame(world: World, { userId }: Account, isWanted: (game: PlayedGame) => boolean) {
  const game = cashGamesOf(world, userId).find(isWanted);
  if (!game) throw new Refusal('404', 'You have played no such game');
  return game;
}

/**
 * Built from the two ids alone, so game 12 of player 7 is VQ-12-7 each time. Changing the form
 * would make numbers already handed out unfindable.
 */
const invoiceNumber = ({ userId }: Account, { gameId }: PlayedGame) => `VQ-${gameId}-${userId}`;

function invoiceOf(player: Account, game: PlayedGame): Buffer {
  const { variant, gameId, endedAt, results: prizes } = game;
  // Fixes the zone, so the date does not depend on where the server runs.
  const zone = { timeZone: 'Asia/Kolkata', timeZoneName: 'short' } as const;
  const date = new Date(endedAt).toLocaleString('en-IN', zone);
  // A player without an entry in the results gets a prize of 0.
  return pdfOf('Velquaron - Invoice (sample)', [
    `Invoice     ${invoiceNumber(player, game)}`,
    `Date        ${date}`,
    `Player      ${player.displayName}`,
    `Game        ${nameOfGame(variant)}, ${gameId}`,
    `Entry fee   Rs. ${toRupees(variant.stake).toFixed(2)}`,
    `Prize       Rs. ${toRupees(prizes.get(player.userId) ?? 0).toFixed(2)}`,
  ]);
}

function describeGame({ userId }: Account, game: PlayedGame) {
  const { gameId, tableId, variant, endedAt, deals } = game;
  const isPoints = variant.game === 'points';
  // A negative result is shown as a win of 0. The users are the keys of the results, and a game
  // without a cancelled flag counts as not cancelled.
  return {
    gameId,
    tableId,
    variantType: variantTypes[variant.game],
    endTime: endedAt,
    entryFee: toRupees(variant.stake),
    numberOfDeals: deals.length,
    maxPlayers: variant.players,
    winAmount: toRupees(Math.max(0, game.results.get(userId) ?? 0)),
    gameCancelled: game.isCancelled ?? false,
    users: [...game.results.keys()],
    deals: deals.map((deal) => describeDeal(deal, isPoints, userId)),
  };
}

/**
 * Cards are joined by commas within a group and by colons between groups: a group of A and B next
 * to a group of C gives A,B:C. The viewer matters because a dropped hand is blanked for everybody
 * but its owner.
 */
const describeDeal = ({ joker, rows }: PlayedDeal, isPoints: boolean, viewer: number) => ({
  joker,
  orderedScoreList: rows.map(({ player, name, cards, result, points, total, amount }) => ({
    userId: player,
    displayName: name,
    state: results[result] ?? 'Lost',
    // Whoever drops has not laid down their hand, so it stays their own.
    cards:
      result === 'Dropped' && player !== viewer
        ? ''
        : cards.map((group) => group.join(',')).join(':'),
    score: points,
    ...(isPoints ? { amount: toRupees(amount) } : { finalScore: total, amount }),
  })),
});
