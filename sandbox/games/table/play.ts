/*
 * The entrance to a table: requests from players, new arrivals and timers that ran out all become
 * changes here. Each entry point hands an action to change, which runs it inside take, lets a
 * finished deal settle and announces options, so none of them has to remember those steps.
 * Requests are looked up by name in the moves table, after the user id has been matched to a seat.
 * What happens on a timeout depends on the table's phase alone.
 */
import type {
  RequestFields,
  RequestName,
  RequestReply,
} from '../../../gameplay-sdk/engine/connection/messages';
import { update } from '../../records';
import { rematch, split } from './agreements';
import { announceOptions, remindOfOffers } from './announce';
import { rebuy, rejoin } from './buyingBack';
import { closeGame } from './ending';
import { regroup } from './hand';
import { goOut, playOn, refresh } from './passing';
import { handRecord, snapshot } from './records';
import { initiate, leave, moveOn, type Newcomer, sit } from './seats';
import { goOn, startDeal } from './sequel';
import { declare, layDownAll, show } from './showdown';
import { NotAllowed, type Outcome, type Step, type Surroundings, take } from './step';
import { type Player, playing, present, seatOf, type Table } from './table';
import {
  beginTurns,
  discard,
  drop,
  dropPoints,
  missTurn,
  pick,
  settleAfterLastMove,
} from './turns';

/**
 * Ties the fields and the reply to the request name, so a move that answers with the wrong record
 * does not compile.
 */
type Move<Name extends RequestName> = (
  step: Step,
  player: Player,
  fields: RequestFields<Name>,
) => RequestReply<Name>;

/** Everything that a seated player can do at a table. */
const moves = {
  pickCard: (step, player, { source, myCards }) => {
    // The grouping is stored before the new card arrives, as it can only match the hand without
    // it. If the cards differ, regroup leaves the hand alone and the pick goes on.
    regroup(player, myCards);
    return pick(step, player, source);
  },
  discardCard: (step, player, { discardedCard, myCards }) =>
    discard(step, player, discardedCard, myCards),
  show: (step, player, { card, cards }) => show(step, player, card, cards),
  declare: (step, player, { cards }) => declare(step, player, cards),
  drop,
  dropAndMove: (step, player, { isTableSwitch }) => moveOn(step, player, isTableSwitch),
  enableAutoDrop: (step, player, { accept, stayOnCurrentGame }) => {
    // Somebody who is already out of the deal cannot wish for a drop, so the reply then says false
    // despite the yes.
    if (accept) player.dropsNext = player.status === 'playing';
    else playOn(step, player);
    // Leaving depends on the drop: after playOn dropsNext is false, and this is false as well.
    player.leavesThen = player.dropsNext && !stayOnCurrentGame;
    return {
      type: 'auto_drop_response',
      tableId: step.table.id,
      autoDropEnabled: player.dropsNext,
    };
  },
  groupMyCards: ({ table }, player, { cards }) => {
    regroup(player, cards);
    return handRecord(table, player);
  },
  leaveTable: leave,
  initiateGame: initiate,
  markAsLastGame: ({ table }, player, { flag }) => {
    // Outside Points games the flag is ignored, and the reply says 'false'.
    player.isLastGame = flag && table.variant.game === 'points';
    const data = player.isLastGame ? 'true' : 'false';
    return { type: 'mark_as_last_game_response', tableId: table.id, data };
  },
  rebuy,
  rejoin,
  rematch: (step, player, { accept }) => rematch(step, player, accept),
  split,
  getMyDetails: (step, player) => {
    remindOfOffers(step, player);
    return snapshot(step.table, step.now, player);
  },
} satisfies { [Name in RequestName]?: Move<Name> };

export type MoveName = keyof typeof moves;

/**
 * The mapped type lets play call moveOf[name] with fields that belong to the same name; the plain
 * object would give a union of functions that cannot be called this way.
 */
const moveOf: { [Name in MoveName]: Move<Name> } = moves;

/**
 * Looks at own keys only, so an inherited name such as 'toString' is not taken for a move.
 */
export const isMove = (name: string): name is MoveName => Object.hasOwn(moves, name);

export function play<Name extends MoveName>(
  table: Table,
  surroundings: Surroundings,
  userId: number,
  name: Name,
  fields: RequestFields<Name>,
): Outcome<RequestReply<Name>> {
  return change(table, surroundings, (step) => {
    const player = seatOf(step.table, userId);
    // Thrown before any move runs, so a stranger to the table cannot change it.
    if (!player) throw new NotAllowed('notAtTable', 'You do not sit at this table');
    return moveOf[name](step, player, fields);
  });
}

export const join = (table: Table, surroundings: Surroundings, newcomer: Newcomer) =>
  change(table, surroundings, (step) => sit(step, newcomer));

/** What happens when nobody has done anything before the table's timer ran out. */
export function timeUp(table: Table, surroundings: Surroundings): Outcome<void> {
  return change(table, surroundings, (step) => {
    // The phases 'waiting' and 'closed' have no case, so there only the closing steps of change
    // run.
    switch (table.phase) {
      case 'countdown':
        return startDeal(step);
      case 'toss':
        return beginTurns(step);
      case 'turn':
        missTurn(step);
        // Has to follow missTurn, because it looks for players whose status is 'Dropped' by then.
        return leaveAsWished(step);
      case 'finish':
      case 'declare':
        return layDownAll(step);
      case 'settled':
        return goOn(step);
      case 'over':
        return closeGame(step);
    }
  });
}

/** Some players wanted to be dropped so that they can play elsewhere. */
function leaveAsWished(step: Step) {
  for (const player of present(step.table)) {
    // The wish alone is not enough: as long as the player is still in the deal, nobody is moved
    // away.
    if (player.leavesThen && player.status === 'Dropped') leave(step, player);
  }
}

/** Changes what the table knows of a player without being a move. */
export const note = (
  table: Table,
  surroundings: Surroundings,
  userId: number,
  facts: Partial<Pick<Player, 'isConnected' | 'missedLimit'>>,
): Outcome<void> =>
  change(table, surroundings, (step) => {
    const player = seatOf(step.table, userId);
    // An unknown user is passed over silently, unlike in play.
    if (player) update(player, facts);
  });

/**
 * Brings a Pool game near its end. The scores begin with this player's; everybody else but one has
 * dropped, so the deal is over as soon as this player drops too.
 */
export const bringNearEnd = (
  table: Table,
  surroundings: Surroundings,
  userId: number,
  scores: readonly number[],
): Outcome<void> =>
  change(table, surroundings, (step) => {
    const others = playing(step.table).filter(({ id }) => id !== userId);
    // The user goes first so that scores[0] is theirs. With scores [90, 70] and three players, the
    // user gets 90, the next 70 and the third 0.
    const players = [...playing(step.table).filter(({ id }) => id === userId), ...others];
    players.forEach((player, i) => {
      player.score = scores[i] ?? 0;
    });
    // The first of the others stays in, so two remain and goOut does not settle the deal. This
    // needs the user to be still playing; otherwise the last drop would leave one player alone and
    // end it.
    for (const other of others.slice(1)) {
      // The false makes goOut tell the dropped players too, as they did not ask for it.
      goOut(step, other, 'Dropped', dropPoints(step.table, other), false);
    }
    refresh(step, present(step.table));
  });

/**
 * The reply is fixed before the deal is settled, so it shows the table as the action left it,
 * unless it shares objects with the table. If the action throws, neither closing step runs.
 */
function change<Reply>(
  table: Table,
  surroundings: Surroundings,
  action: (step: Step) => Reply,
): Outcome<Reply> {
  return take(table, surroundings, (step) => {
    const reply = action(step);
    settleAfterLastMove(step);
    announceOptions(step, table);
    return reply;
  });
}
