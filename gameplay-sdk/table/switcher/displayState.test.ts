/*
 * Checks which display state getDisplayState derives from a table, and how getDisplayStateData
 * colours private tables. Small builders make the table records, and one long list of cases pairs
 * each expected state with a variant, the player's own status and the fields that matter. Each
 * case opens its table in a fresh store and passes the resulting record straight to
 * getDisplayState.
 */
import type { ScoreRow } from '../../engine/connection/messages';
import {
  DISPLAY_STATES,
  REJOIN_STATUS,
  type UserStatus,
  VARIANT_TYPE,
} from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { openTable, startStore, type TableFields } from '../../testing/store';
import { getDisplayState } from './displayState';
import { GAME_BUBBLE_PURPLE_BG_COLOR, getDisplayStateData } from './gameBubbleStyles';

/**
 * The id is passed to getDisplayState as an argument, so these cases don't depend on who is logged
 * in.
 */
const me = 5;
const { Points, Pool101, Deals, Tournament } = VARIANT_TYPE;

/** A table where I sit with this state, or don't sit any more. */
const table = (variantType: number, state: UserStatus | null, fields: TableFields = {}) => {
  // A state of null leaves the seat list empty, which stands for a player who has been taken off
  // the table. The seats and the variant are written after the spread of fields.common, so a case
  // can't override them by accident.
  const seats = state ? [{ id: me, displayName: 'me', state, amount: 0, position: 1 }] : [];
  return openTable({
    ...fields,
    common: {
      ...fields.common,
      tableId: 7,
      maxPlayers: 2,
      variantType,
      playerList: seats,
    },
  });
};

/**
 * Only the user, the amount and the result differ between cases; the rest is filler that the type
 * demands.
 */
const row = (userId: number, amount: number, result: UserStatus): ScoreRow => ({
  userId,
  amount,
  result,
  displayName: '',
  cards: [],
  score: 0,
  totalScore: 0,
  declareStatus: 0,
});
/** My amount comes first. */
const scores = (...amounts: number[]) => ({
  orderedScoreList: amounts.map((amount, i) => row(me + i, amount, 'Won')),
});
/**
 * A single row that still has the result Waiting: the list is not empty, yet the results are not
 * complete, so a Points table in settlement shows results and no verdict.
 */
const openScore = { orderedScoreList: [row(me, 0, 'Waiting')] };
/**
 * Takes START_GAME as well, a timer that is neither the move nor the grace timer. With it, even
 * the player's own turn must come out as running.
 */
const turnOf = (currentPlayer: number, timerType: 'PLAYER_MOVE' | 'GRACE_MOVE' | 'START_GAME') => ({
  currentPlayer,
  currentTimer: { baseTime: 1, timerType },
});

/**
 * The deal count must be above 0, or a pool table would answer startsIn before the rejoin offer is
 * looked at. The expiry decides the rest: a minute ahead gives rejoinIn, a millisecond ago gives
 * lost.
 */
const offeredToRejoin = (rejoinBaseTimeExpiry: number): TableFields => ({
  currentState: 'timerRunning',
  common: { dealCount: 3 },
  settlement: {
    showRejoin: true,
    rejoinResponse: { rejoinStatus: REJOIN_STATUS.allowed, rejoinBaseTimeExpiry },
  },
});
/**
 * By default this describes a table where no answer is needed, since auto rebuy is on. A case
 * turns it off to get rebuyIn, and adds insufficientBalance to get back to startsIn.
 */
const askedToRebuy = (answer: Partial<TableStateData['common']['rebuyResponse']>): TableFields => ({
  currentState: 'timerRunning',
  common: {
    isPracticeGame: true,
    showRebuy: true,
    rebuyResponse: { isAutoRebuyEnabled: true, insufficientBalance: false, ...answer },
  },
});

// Each case opens table 7 again, so it needs a store without the one before.
beforeEach(startStore);

// The columns are the expected state, the variant, the player's status and the other fields.
// Neighbouring cases often differ in one field to pin down the order of the checks: an eliminated
// pool player sees startsIn without a deal count but lost with a count of 3. In Deals, amounts of
// 40, 40 and 10 make the first player a winner despite the tie, while 10 against 40 loses unless
// complete carries an amount of 18.
it.each<[keyof typeof DISPLAY_STATES, number, UserStatus | null, TableFields]>([
  ['waiting', Points, 'playing', { currentState: 'ready' }],
  ['startsIn', Points, 'playing', { currentState: 'timerRunning' }],
  [
    'markedAsLastGame',
    Points,
    'playing',
    { currentState: 'timerRunning', common: { isLastGame: true } },
  ],
  ['startsIn', Pool101, 'eliminated', { currentState: 'timerRunning' }],
  ['nextDealIn', Pool101, 'playing', { currentState: 'timerRunning', common: { dealCount: 3 } }],
  ['lost', Pool101, 'eliminated', { currentState: 'timerRunning', common: { dealCount: 3 } }],
  [
    'splitIn',
    Pool101,
    'playing',
    { currentState: 'timerRunning', common: { dealCount: 3, askSplit: 1 } },
  ],
  ['rejoinIn', Pool101, 'eliminated', offeredToRejoin(Date.now() + 60_000)],
  ['lost', Pool101, 'eliminated', offeredToRejoin(Date.now() - 1)],
  ['rebuyIn', Points, 'playing', askedToRebuy({ isAutoRebuyEnabled: false })],
  ['lost', Points, null, askedToRebuy({ isAutoRebuyEnabled: false })],
  [
    'startsIn',
    Points,
    'playing',
    askedToRebuy({ isAutoRebuyEnabled: false, insufficientBalance: true }),
  ],
  ['startsIn', Points, 'playing', askedToRebuy({})],
  ['nextDealIn', Deals, 'eliminated', { currentState: 'timerRunning', common: { dealCount: 3 } }],
  ['toss', Points, 'playing', { currentState: 'toss' }],
  ['dropped', Points, 'Dropped', { currentState: 'running', common: { autoDropEnabled: true } }],
  ['autoDrop', Points, 'playing', { currentState: 'running', common: { autoDropEnabled: true } }],
  ['running', Points, 'playing', { currentState: 'running', running: turnOf(9, 'PLAYER_MOVE') }],
  [
    'yourTurnPlayerMoveTimer',
    Points,
    'playing',
    { currentState: 'running', running: turnOf(me, 'PLAYER_MOVE') },
  ],
  [
    'yourTurnGraceTimer',
    Points,
    'playing',
    { currentState: 'running', running: turnOf(me, 'GRACE_MOVE') },
  ],
  ['running', Points, 'playing', { currentState: 'running', running: turnOf(me, 'START_GAME') }],
  ['finish', Points, 'playing', { currentState: 'finish' }],
  ['declareIn', Points, 'playing', { currentState: 'finish', finish: { userId: me } }],
  ['declareIn', Points, 'playing', { currentState: 'declare' }],
  ['running', Pool101, 'eliminated', { currentState: 'declare' }],
  ['results', Points, 'playing', { currentState: 'settlement', settlement: openScore }],
  ['won', Points, 'playing', { currentState: 'settlement', settlement: scores(12.5, -12.5) }],
  ['lost', Points, 'playing', { currentState: 'settlement', settlement: scores(0, 5) }],
  [
    'results',
    Points,
    'Waiting',
    { currentState: 'settlement', settlement: { orderedScoreList: [row(9, 5, 'Won')] } },
  ],
  ['results', Deals, 'playing', { currentState: 'settlement', settlement: scores(12.5) }],
  ['won', Deals, 'playing', { currentState: 'complete', settlement: scores(40, 40, 10) }],
  ['lost', Deals, 'playing', { currentState: 'complete', settlement: scores(10, 40) }],
  [
    'won',
    Deals,
    'playing',
    { currentState: 'complete', settlement: scores(10, 40), complete: { amount: 18 } },
  ],
  ['results', Points, 'playing', { currentState: 'complete', settlement: scores(10) }],
  ['results', Tournament, 'playing', { currentState: 'complete', settlement: scores(10) }],
  ['lost', Pool101, 'eliminated', { currentState: 'complete', settlement: scores(10) }],
  ['results', Pool101, 'playing', { currentState: 'complete', settlement: scores(10) }],
  [
    'won',
    Pool101,
    'playing',
    {
      currentState: 'complete',
      settlement: { ...scores(10), isTableSettled: true },
      complete: { amount: 30 },
    },
  ],
  ['toBeDetermined', Points, 'playing', { currentState: 'constructor' as never }],
])('a bubble shows "%s" (variant %d, %s)', (expected, variant, state, fields) => {
  // The last case uses "constructor" as its table state, a name that every plain object inherits.
  // It must end in toBeDetermined like any unknown state, which a lookup in an object literal
  // would not ensure.
  expect(getDisplayState(table(variant, state, fields), me)).toBe(DISPLAY_STATES[expected]);
});

// Undefined must be accepted, as a table can be asked for before its record exists.
it('shows a table that is not there yet as loading', () => {
  expect(getDisplayState(undefined, me)).toBe(DISPLAY_STATES.loading);
});

it('paints private tables purple, except where red warns', () => {
  const { won, lost } = DISPLAY_STATES;
  // The private look replaces the green of won, which is a state without urgency.
  expect(getDisplayStateData(won, 'PRIVATE').bgColor).toBe(GAME_BUBBLE_PURPLE_BG_COLOR);
  // Lost has no private override, so its red stays. The test looks for the darkest stop of that
  // gradient.
  expect(getDisplayStateData(lost, 'PRIVATE').bgColor).toContain('#A50219');
  // Without a table type no override applies, which shows that the purple above comes from PRIVATE
  // and not from the state.
  expect(getDisplayStateData(won).bgColor).not.toBe(GAME_BUBBLE_PURPLE_BG_COLOR);
});
