/*
 * Decides what a player does at a table and carries it out. `nextMove` reads the table's state and
 * gives a text for the occasion together with a move; it sends nothing itself. The caller runs the
 * move with the requests, the table's id and its state, and can tell by the text whether the
 * occasion is still the same. The moves read the hand from the screen when they run, not when they
 * are chosen.
 */
import { bestDeclaration } from '@rummy';
import { GamesController } from '../../gameplay-sdk/engine/GamesController';
import {
  GAME_TABLE_RUNNING_STATES,
  NUMBER_OF_CARD_IN_DISCARD_STATE,
  PICK_CARD_SOURCE,
  REJOIN_STATUS,
  REMATCH_STATUS,
  USER_STATUS,
  VARIANT_TYPE,
} from '../../gameplay-sdk/engine/protocol/enums';
import type { TableStateData } from '../../gameplay-sdk/engine/records/tableState';
import type { TableRequestType } from '../../gameplay-sdk/engine/tableRequests';
import { chooseDiscard, wantsOpenCard } from '../../sandbox/games/bots/brain';
import { chance, oneOf } from '../random';
import { handOnScreen } from './onScreen';
import type { Requests } from './requests';

/** What a player may look up while others play. */
export const lookups = [
  'requestGetDiscardedCards',
  'requestGetScoreCard',
  'requestGetTableHistory',
  'requestGetGameDetails',
] as const satisfies TableRequestType[];

/**
 * Asks for the joined games and ignores a failure. It takes no arguments, so it serves both as a
 * move and as what follows a leave.
 */
const dropGoneTables = () => GamesController.getJoinedGames().catch(() => {});
/**
 * Runs two seconds after the answer, without holding up the move that asked for it.
 */
const takeUpTables = () => setTimeout(() => GamesController.refreshJoinedGamesConnection(), 2000);

/**
 * Returns nothing: what came of a move shows in the table's later state.
 */
type Move = (requests: Requests, tableId: number, table: TableStateData) => void;

const pickCard: Move = ({ ask, arrange }, tableId, { running, common }) => {
  const hand = handOnScreen(tableId);
  const source = wantsOpenCard(hand.flat(), running.openDeckCard, common.joker)
    ? PICK_CARD_SOURCE.open
    : PICK_CARD_SOURCE.close;
  // Once the pick is answered, the card is put into the last group: [[a, b], [c]] with d becomes
  // [[a, b], [c, d]], and an empty hand becomes [[d]].
  ask(tableId, 'requestPickCard', { myCards: hand, source }, ({ card }: { card: string }) =>
    arrange(tableId, [...hand.slice(0, -1), [...(hand.at(-1) ?? []), card]]),
  );
};

const partWithCard: Move = ({ ask }, tableId, { common }) => {
  const hand = handOnScreen(tableId).flat();
  // The picked card is still on its way into the hand.
  if (hand.length !== NUMBER_OF_CARD_IN_DISCARD_STATE) return;
  // The choice splits the hand into one card to part with and the groups that remain. Only
  // complete groups may finish the game.
  const { card, groups, isComplete } = chooseDiscard(hand, common.joker);
  if (isComplete) ask(tableId, 'requestShowCards', { card, cards: groups });
  else ask(tableId, 'requestDiscardCard', { discardedCard: card, myCards: groups });
};

const declare: Move = ({ ask }, tableId, { common }) => {
  const hand = handOnScreen(tableId);
  // One declaration in ten goes out as the hand lies, without looking for the best groups.
  const isCareless = chance() < 0.1;
  const cards = isCareless ? hand : bestDeclaration(hand.flat(), common.joker).groups;
  ask(tableId, 'requestSendDeclare', { cards });
};

const dropOut: Move = ({ ask }, tableId, { common }) => {
  // Where the table offers to drop and move, that request replaces the plain drop, and the
  // connections are refreshed afterwards.
  if (!common.playerMetaData.showDropAndMove) return ask(tableId, 'requestDropPlayer');
  ask(tableId, 'requestDropAndMovePlayer', { isTableSwitch: false }, takeUpTables);
};

const passTheTime: Move = ({ ask, arrange }, tableId) => {
  // A single draw decides: 0.05 looks something up, 0.12 reverses the groups, 0.16 sets the auto
  // drop, and 0.17 or more, 83% of the draws, does nothing.
  const luck = chance();
  if (luck < 0.1) ask(tableId, oneOf(lookups));
  else if (luck < 0.15) arrange(tableId, [...handOnScreen(tableId)].reverse());
  else if (luck < 0.17) ask(tableId, 'requestAutoDrop', { accept: chance() < 0.7 });
};

const betweenDeals: Move = ({ ask, answerSplit }, tableId, { common, settlement }) => {
  // Rejoining comes first: the table must both show the offer and allow it.
  if (settlement.showRejoin && settlement.rejoinResponse.rejoinStatus === REJOIN_STATUS.allowed) {
    return ask(tableId, 'requestRejoin');
  }
  if (common.askSplit) return answerSplit(tableId, chance() < 0.7);
  // Nobody gives up a tournament.
  if (common.variantType === VARIANT_TYPE.Tournament) return;
  // Two separate draws: 5% leave, and a tenth of the remaining 95% change the last game mark.
  if (chance() < 0.05) ask(tableId, 'requestLeaveTable', {}, dropGoneTables);
  else if (chance() < 0.1) ask(tableId, 'requestMarkAsLastGame', { flag: chance() < 0.5 });
};

const afterTheGame: Move = ({ ask }, tableId, { common }) => {
  const { rematchStatus, rematchSuccess } = common.rematchResponse;
  // Null means that the rematch is not settled yet; after either outcome the player leaves
  // instead.
  const isAsked = rematchStatus === REMATCH_STATUS.enable && rematchSuccess === null;
  if (isAsked && chance() < 0.6) {
    ask(tableId, 'requestRematch', { accept: true }, takeUpTables);
  } else ask(tableId, 'requestLeaveTable', {}, dropGoneTables);
};

const awaitRound: Move = ({ ask }, tableId) => ask(tableId, 'requestTournamentRoundInfo');

/** What there is to do at a table now, under a text that changes with the occasion. */
export function nextMove(table: TableStateData, userId: number): [about: string, Move] | undefined {
  const { currentState, running, finish, common } = table;
  // Names the deal as well as the state, so that the same state in the next deal counts as a new
  // occasion.
  const at = `${common.dealId} ${currentState}`;
  // Undefined when the player has no seat in the list, which is treated below like a table that is
  // gone.
  const me = common.playerList.find(({ id }) => id === userId);
  const isIn = me?.state === USER_STATUS.Playing;
  // Comes before the switch, because a closed or left table may still carry a state that would
  // lead to a move.
  if (table.hasLeftTable || common.isTableClosed || !me) return [`${at} gone`, dropGoneTables];
  switch (currentState) {
    case 'running': {
      const { runningSubState, currentPlayer } = running;
      if (!isIn) return undefined;
      // Whose turn it is belongs to the text, so the player may pass the time once more when the
      // turn goes on.
      if (currentPlayer !== userId) return [`${at} ${currentPlayer}`, passTheTime];
      if (runningSubState === GAME_TABLE_RUNNING_STATES.discard) {
        return [`${at} discard`, partWithCard];
      }
      return chance() < 0.03 ? [`${at} drop`, dropOut] : [`${at} pick`, pickCard];
    }
    case 'finish':
      // The one who finished declares first; the others wait for the state `declare`.
      return finish.userId === userId ? [`${at} mine`, declare] : undefined;
    case 'declare':
      return isIn ? [at, declare] : undefined;
    case 'timerRunning':
      return [at, betweenDeals];
    case 'complete':
      // A qualified player stays and asks about the tournament's round, where others take a
      // rematch or leave.
      return [at, me.state === USER_STATUS.Qualified ? awaitRound : afterTheGame];
  }
  // In other states, such as the toss, there is nothing for the player to do.
  return undefined;
}
