/*
 * Checks which moves a player is offered in a given situation, without rendering anything. Each
 * case describes how it differs from a plain one: the player's own turn before the pick, at a
 * points table for six, with a hand in two groups. The helper movesIn builds a new store from that
 * description and calls allowedMoves on its state. Small builders make the recurring situations,
 * and the table of cases pairs each with the moves expected.
 */
import { ConfigController } from '../../foundation/config/ConfigController';
import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import { UserInfo } from '../../foundation/UserInfo';
import { dispatchToStore } from '../../store/storeHolder';
import { openTable, startStore, type TableFields } from '../../testing/store';
import { makeMyCardsObj } from '../hand/handLayout';
import { keepHand } from '../hand/localHand';
import { allowedMoves, type Move } from './allowedMoves';

const tableId = 12;
const me = 1;
const rival = 2;
const points = 100;
const deals = 300;

interface Case {
  /** The player's own status; "playing" unless told otherwise. */
  status?: string;
  selected?: number;
  hand?: string[][];
  table?: TableFields;
}

/**
 * Two complete groups, for which no sorting is expected; the same cards flattened into one group
 * do bring up 'sort'.
 */
const grouped = [
  ['1s', '2s', '3s'],
  ['4d', '4h', '4c'],
];
const isPrivate = { tableType: 'PRIVATE' as const };
const offers = {
  playerMetaData: {
    expectedDropPoints: '20',
    showDropAndMove: true,
    isAutoDropEnabled: 1 as const,
  },
};

/**
 * Substate 2 with the player's own id is the time to part with a card. Substate 1 is the time to
 * pick, here for the rival.
 */
const discarding: Case = { table: { running: { runningSubState: 2, currentPlayer: me } } };
const waiting: Case = { table: { running: { runningSubState: 1, currentPlayer: rival } } };
/**
 * Keeps the running fields of the player's own turn, so the user id under finish is what decides:
 * finished(me) lets them declare, finished(rival) does not.
 */
const finished = (userId: number): Case => ({
  table: { ...discarding.table, currentState: 'finish', finish: { userId } },
});
/**
 * Replaces the common part of the situation instead of merging into it, so a case has to pass all
 * its common fields in one object, as with offers and isPrivate.
 */
const withCommon = (situation: Case, common: TableFields['common']): Case => ({
  ...situation,
  table: { ...situation.table, common },
});

function movesIn({ status = 'playing', selected = 0, hand = grouped, table }: Case): Move[] {
  const store = startStore();
  UserInfo.getInstance().setUserId(me);
  ConfigController.init({ additionalParams: { showAutoDrop: true } });
  // The fields of a case replace currentState and running whole, while common is merged last over
  // its defaults. A case with maxPlayers 2 therefore loses the 6 but keeps tableId.
  openTable({
    currentState: 'running',
    running: { runningSubState: 1, currentPlayer: me },
    ...table,
    common: { tableId, variantType: points, maxPlayers: 6, ...table?.common },
  });
  // A watcher is modelled by putting the rival's id on the player's own seat, so the logged-in
  // user has no seat at the table.
  dispatchToStore(UI_GAME_PLAY.setPlayerMeAndRestPlayers, {
    tableId,
    playerMeAndRestPlayers: [{ id: status === 'watching' ? rival : me, state: status }, []],
  });
  keepHand(tableId, makeMyCardsObj(hand)[0]);
  // The final false says that no move is waiting for its answer; how a waiting move empties the
  // bar is tested together with Controls.
  return allowedMoves(store.getState(), tableId, selected, false);
}

// The lists are compared in order, so ['drop', 'sort'] would fail with the two swapped. An empty
// case stands for the defaults of movesIn.
it.each<[string, Move[], Case]>([
  ['drop before the pick', ['drop'], {}],
  ['sort a hand in one group', ['drop', 'sort'], { hand: [grouped.flat()] }],
  ['part with the one selected card', ['finish', 'discard'], { ...discarding, selected: 1 }],
  ['part with no card unless one is selected', [], discarding],
  ['only group several cards', ['group'], { ...discarding, selected: 2 }],
  ['not part with a card out of turn', [], { ...waiting, selected: 1 }],
  ['drop ahead where others can be joined', ['autoDrop'], withCommon(waiting, offers)],
  ['not drop ahead at a private table', [], withCommon(waiting, { ...offers, ...isPrivate })],
  ['not drop from a deal for two', [], withCommon({}, { variantType: deals, maxPlayers: 2 })],
  ['not drop from a tie-breaker', [], withCommon({}, { variantType: deals, isTieBreaker: true })],
  ['do nothing while set to drop', [], withCommon({}, { autoDropEnabled: true })],
  ['do nothing while only watching', [], { ...discarding, status: 'watching', selected: 1 }],
  ['declare after their own finish', ['declare'], finished(me)],
  ["not declare after another's finish", [], finished(rival)],
  ['declare when all do', ['declare'], { table: { ...discarding.table, currentState: 'declare' } }],
  [
    'only declare after the last move of a deal',
    ['declare'],
    { table: { currentState: 'declare' } },
  ],
  [
    'switch tables after a drop',
    ['switchTable'],
    withCommon({ status: 'Dropped' }, { ...offers, playerList: [{}, {}, {}] }),
  ],
  [
    'start and fill a private table as its host',
    ['startGame', 'invite'],
    withCommon(
      { table: { currentState: 'ready' } },
      { ...isPrivate, host: me, minPlayers: 1, playerList: [{}, {}] },
    ),
  ],
])('a player can %s', (_what, moves, situation) => {
  expect(movesIn(situation)).toEqual(moves);
});
