/*
 * Decides what follows once the results of a deal have been shown. goOn picks the sequel for the
 * kind of game, which updates the statuses and then either ends the game or calls prepareDeal for
 * a countdown. When that has run out, startDeal removes those who may not play, resets what
 * belongs to a new game and deals. The statuses must be set before the players are counted,
 * because playing and the checks built on it depend on them.
 */
import type { Game } from '@rummy';
import { SPLIT_STATUS, TIMER_TYPE } from '../../../gameplay-sdk/engine/connection/messages';
import { fillUp, offerRejoin } from './buyingBack';
import { endGameFor } from './ending';
import { giveBack, leastMoney } from './money';
import { tellSeats } from './passing';
import { tableData } from './records';
import { countdownMs, rulesOf } from './rules';
import { maySplit } from './split';
import { type Step, startTimer, tell } from './step';
import { inGame, type Player, playing, present, replaceHost, type Table } from './table';
import { deal } from './turns';

/** The results have been seen: the next deal is prepared, or the game ends. */
export function goOn(step: Step) {
  sequels[step.table.variant.game](step);
}

function nextPointsGame(step: Step) {
  const { table } = step;
  // Collected before the statuses are reset below, because isAway looks for 'Dropped'.
  const leaving = table.players.filter(
    (player) => player.hasLeft || player.isLastGame || player.leavesThen || isAway(player),
  );
  table.gameId++;
  // Zero marks a new game: startDeal then checks balances again and hasEnoughPlayers asks for the
  // full minimum.
  table.deals = 0;
  for (const player of table.players) player.status = 'playing';
  // Those leaving go before prepareDeal, which would otherwise count them as players of the next
  // game.
  sendAway(step, leaving);
  prepareDeal(step);
  for (const player of present(table)) fillUp(step, player);
}

/** Offline, and dropped for missed turns: dealt in again, they would lose game after game. */
const isAway = ({ isConnected, status, missed }: Player): boolean =>
  !isConnected && status === 'Dropped' && missed > 0;

function nextPoolDeal(step: Step) {
  const { table } = step;
  const { eliminatedAt = 0 } = rulesOf(table.variant);
  // Remembers who was in the game before this deal, so that the newly eliminated can be told apart
  // from those who went out earlier.
  const before = inGame(table);
  for (const player of before) {
    // The limit itself is already too much: with eliminatedAt at 101, a score of 100 stays in and
    // 101 is out.
    player.status = player.score < eliminatedAt && !player.hasLeft ? 'playing' : 'eliminated';
  }
  const [first, ...more] = playing(table);
  // One player left wins the game. If nobody is left, it goes to the winner of the last deal.
  if (more.length === 0) return endGameFor(step, first ?? lastWinner(table));

  const eliminated = before.filter((player) => !playing(table).includes(player));
  if (maySplit(table)) {
    table.split = Object.fromEntries(playing(table).map(({ id }) => [id, SPLIT_STATUS.waiting]));
  }
  const hasOffers = table.split || eliminated.length > 0;
  // Offers give 15,000 ms times the leisure of the step, so 30,000 at a leisure of 2. Undefined
  // lets prepareDeal use its usual 10,000.
  prepareDeal(step, hasOffers ? countdownMs.withOffers * (step.leisure ?? 1) : undefined);
  offerRejoin(
    step,
    eliminated.filter(({ hasLeft }) => !hasLeft),
  );
}

/** Of a Deals game, but for the deal that parts players who are level after it. */
export const isLastDeal = ({ variant, deals }: Table): boolean =>
  variant.game === 'deals' && deals >= variant.deals;

function nextDealOfGame(step: Step) {
  const { table } = step;
  for (const player of inGame(table)) player.status = player.hasLeft ? 'eliminated' : 'playing';
  const left = playing(table);
  // With nobody left this is minus infinity and there are no leaders, which the check for fewer
  // than two players below catches.
  const most = Math.max(...left.map(({ score }) => score));
  const leaders = left.filter(({ score }) => score === most);
  const [leader, ...level] = leaders;
  const isLast = isLastDeal(table);
  // The game is over when fewer than two remain, or after the last deal when one player leads
  // alone. In a tournament it ends even when leaders are level.
  const isDecided = left.length < 2 || (isLast && (level.length === 0 || table.variant.tournament));
  if (isDecided) return endGameFor(step, leader ?? lastWinner(table));

  // After a last deal with 200, 200 and 80 chips, the first two play on and the third is out.
  // Since deals stays at or above variant.deals, each further deal is judged as a last one too,
  // until one player leads.
  if (isLast) {
    table.isTieBreaker = true;
    for (const player of left) if (!leaders.includes(player)) player.status = 'eliminated';
    tell(step, leaders, 'tieBreakerIndication', { tableId: table.id, success: true });
  }
  prepareDeal(step);
}

const sequels: Record<Game, (step: Step) => void> = {
  points: nextPointsGame,
  pool61: nextPoolDeal,
  pool101: nextPoolDeal,
  pool201: nextPoolDeal,
  deals: nextDealOfGame,
};

function lastWinner(table: Table): Player {
  // Relies on a settled deal with a 'Won' row whose player is still in the list.
  const winner = table.lastDeal?.rows.find(({ result }) => result === 'Won')?.player;
  return table.players.find(({ id }) => id === winner) as Player;
}

/**
 * A pool table for six needs all six to begin, unless it is private or a tournament, but goes on
 * with two once the first deal has been played.
 */
const hasEnoughPlayers = (table: Table): boolean =>
  playing(table).length >= (table.deals > 0 ? 2 : rulesOf(table.variant).minPlayers);

/** Starts the countdown if there are enough players, and tells everybody. */
export function prepareDeal(step: Step, ms = countdownMs.usual) {
  const { table } = step;
  const isEnough = hasEnoughPlayers(table);
  table.phase = isEnough ? 'countdown' : table.players.length > 0 ? 'waiting' : 'closed';
  // Removes the old timer in every case, so that a waiting or closed table has none running.
  delete table.timer;
  if (isEnough) startTimer(step, TIMER_TYPE.startGame, ms);
  tellSeats(step, present(table), 'join_game_response');
}

/** The countdown is over. Whoever may not play, or cannot pay for the dearest hand, has to go. */
export function startDeal(step: Step) {
  const { table } = step;
  // Only a new game checks who may play; later deals of the same game skip this. An empty reason
  // means that the player may stay, and any other text becomes their message.
  if (table.deals === 0) {
    const reasonFor = ({ id, money }: Player) =>
      step.whyBarred(id) ?? (money < leastMoney(table) ? tooLittleMoney : '');
    sendAway(
      step,
      table.players.filter((player) => reasonFor(player) !== ''),
      reasonFor,
    );
  }
  // Offers to split or rejoin made after the previous deal lapse here.
  delete table.split;
  if (table.deals === 0) {
    table.scores = [];
    for (const player of table.players) player.score = firstScore(table);
  }
  for (const player of table.players) player.canRejoin = false;
  // Sending players away may have left too few, so the table is counted again and may go back to
  // waiting.
  if (!hasEnoughPlayers(table)) prepareDeal(step);
  else deal(step, playing(table));
}

/** Deals games are played with chips: enough of them that nobody can run out. */
const firstScore = ({ variant }: Table): number =>
  variant.game === 'deals' ? rulesOf(variant).limit * variant.deals : 0;

const tooLittleMoney = 'Your balance at this table is too low for the next game';

/** Takes players off the table, with their money, and tells each the reason. */
function sendAway(
  step: Step,
  players: readonly Player[],
  reasonFor: (player: Player) => string = () => '',
) {
  const { table } = step;
  // The reasons are worked out before any money is given back, since reasonFor compares the
  // player's balance.
  const reasons = new Map(players.map((player) => [player, reasonFor(player)]));
  for (const player of players) giveBack(step, player);
  table.players = table.players.filter((player) => !players.includes(player));
  replaceHost(table, players);
  const gone = players.filter(({ hasLeft }) => !hasLeft);
  if (gone.length === 0) return;
  tellSeats(step, present(table), 'leaveb_response');
  // These players are no longer in table.players, so news to the seats does not reach them and
  // they get their own.
  tell(step, gone, 'updateTable', (player) => ({
    ...tableData(table, 'leaveb_response', step.now, player),
    message: reasons.get(player) ?? '',
  }));
}
