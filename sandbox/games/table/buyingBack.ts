/*
 * Handles money and places between games: topping up a player's table money before the next deal,
 * and letting players who are out of a pool game return for another stake. Offers are built from
 * the purse, the table and its timer, and told to the players; an accepted one goes through payIn,
 * which raises the money and notes the payment. The canRejoin flag links the two halves of a
 * rejoin: offerRejoin sets it, rejoin requires and clears it. Both kinds of purchase are open only
 * during the countdown.
 */
import { toRupees } from '@money';
import {
  type OutcomeRecord,
  REJOIN_STATUS,
  type RejoinOfferRecord,
  TIMER_TYPE,
} from '../../../gameplay-sdk/engine/connection/messages';
import { update } from '../../records';
import { inWords } from '../../world/variants';
import { leastMoney, missingMoney, payIn, tellBalance } from './money';
import { tellSeats } from './passing';
import { rulesOf } from './rules';
import { offerEnded, type Step, tell } from './step';
import { inGame, type Player, playing, present, type Table } from './table';

/** Brings what the next deal needs. Whoever may not be there, or has paid for nothing yet, is asked. */
export function fillUp(step: Step, player: Player) {
  const { table } = step;
  const missing = missingMoney(table, player);
  if (missing === 0) return;
  // Built before payIn, because afterwards missingMoney is 0 and the offer would name no amount.
  const offer = rebuyOffer(step, player);
  if (offer.data.isAutoRebuyEnabled && !offer.data.insufficientBalance) {
    payIn(step, player, 'rebuy');
    tellBalance(step, player);
    offer.message = `We have added ${inWords(table.variant.currency, missing, step.flavour)} to your table balance`;
  }
  // Sent in both cases. With an automatic payment it is a notice, otherwise a question that rebuy
  // answers.
  tell(step, [player], 'askForRebuy', offer);
}

/**
 * A purse that holds exactly the missing amount is enough, as in requireMoney. Guests and players
 * who were idle are never charged without being asked.
 */
export const rebuyOffer = ({ table, purseOf }: Step, player: Player) => ({
  tableId: table.id,
  message: 'Your balance is too low for the next game',
  data: {
    insufficientBalance: purseOf(player.id) < missingMoney(table, player),
    isAutoRebuyEnabled: !player.wasIdle && !player.isGuest,
    amount: toRupees(missingMoney(table, player)),
  },
});

export function rebuy(step: Step, player: Player): OutcomeRecord<'game_rebuy_response'> {
  const { table } = step;
  const isOpen = table.phase === 'countdown' && table.variant.game === 'points';
  // A second request after a successful one ends here, since nothing is missing any more.
  if (!isOpen || missingMoney(table, player) === 0) throw offerEnded();
  payIn(step, player, 'rebuy');
  tellSeats(step, present(table), 'join_game_response');
  return { type: 'game_rebuy_response', tableId: table.id, success: true, message: '' };
}

export function offerRejoin(step: Step, eliminated: readonly Player[]) {
  const { table } = step;
  const { eliminatedAt = 0, firstDrop } = rulesOf(table.variant);
  // The new score must leave room for one first drop. With eliminatedAt 101 and firstDrop 20, a
  // highest score of 79 allows it (80 + 20 = 100), but 80 does not (81 + 20 = 101).
  const isAllowed = rejoinScore(table) + firstDrop < eliminatedAt;
  // Written in both cases, so a yes from an earlier round does not survive.
  for (const player of eliminated) player.canRejoin = isAllowed;
  if (eliminated.length === 0) return;
  tell(step, eliminated, 'askForRejoin', (player) => rejoinOffer(step, player));
  if (isAllowed) tellWhoMayRejoin(step, playing(table));
}

/**
 * Sends the whole list each time, even an empty one, so that it replaces what the players knew
 * before.
 */
export function tellWhoMayRejoin(step: Step, to: readonly Player[]) {
  const eligible = step.table.players.filter(({ canRejoin }) => canRejoin);
  tell(
    step,
    to,
    'playersEligibleToRejoin',
    eligible.map(({ id }) => String(id)),
  );
}

/** Whoever comes back starts one point behind the last. */
const rejoinScore = (table: Table): number =>
  Math.max(...inGame(table).map(({ score }) => score)) + 1;

/**
 * The flag outweighs the purse: without canRejoin the status is notAllowed, however much money
 * there is. A balance that is not finite is shown as 0.
 */
export function rejoinOffer({ table, now, purseOf }: Step, player: Player): RejoinOfferRecord {
  const balance = purseOf(player.id);
  const status = balance < leastMoney(table) ? 'insufficientBalance' : 'allowed';
  return {
    tableId: table.id,
    rejoinStatus: REJOIN_STATUS[player.canRejoin ? status : 'notAllowed'],
    timerType: TIMER_TYPE.rejoin,
    baseTime: Math.max(0, (table.timer?.endsAt ?? 0) - now),
    joiningFee: toRupees(table.variant.stake),
    accountBalance: toRupees(Number.isFinite(balance) ? balance : 0),
    maxScore: rejoinScore(table) - 1,
    message: '',
  };
}

/** Comes back into a pool game, one point behind the last. */
export function rejoin(step: Step, player: Player): OutcomeRecord<'game_rejoin_response'> {
  const { table } = step;
  if (table.phase !== 'countdown' || !player.canRejoin) throw offerEnded();
  payIn(step, player, 'rejoin');
  // Must be read before update gives the player this score; afterwards the highest score would
  // already include it.
  const score = rejoinScore(table);
  const entry = table.scores.at(-1)?.scores.find((each) => each.player === player.id);
  if (entry) entry.rejoinedAt = score;
  update(player, { score, status: 'playing', canRejoin: false });
  // With one more player in the game there is nothing left to share.
  delete table.split;
  tellSeats(step, present(table), 'join_game_response');
  tellWhoMayRejoin(step, playing(table));
  return { type: 'game_rejoin_response', tableId: table.id, success: true, message: '' };
}
