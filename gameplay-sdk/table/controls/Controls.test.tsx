/*
 * Renders the bar against a real store and follows moves from the button through the question to
 * the request and its answer. Requests are caught on the engine bus and collected in moves, and a
 * test plays the server by calling answer, or by leaving the request open. The course of the game
 * is played by updateGamePlay with a new table. The tests share moves and the hand set up before
 * each of them, so the order of steps within a test matters: a move stays under way until it is
 * answered, overtaken or timed out.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { EM_EVENTS, engineBus } from '../../engine/eventBus';
import { PICK_CARD_SOURCE } from '../../engine/protocol/enums';
import { initialRoomState } from '../../engine/records/roomState';
import type { TableRequest } from '../../engine/tableRequests';
import { ConfigController } from '../../foundation/config/ConfigController';
import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import { UserInfo } from '../../foundation/UserInfo';
import { dispatchToStore } from '../../store/storeHolder';
import { updateGamePlay } from '../../store/updateGamePlay';
import { openTable, startStore, type TableFields, tableWith } from '../../testing/store';
import { uiBus } from '../events';
import { HandDeckCards } from '../hand/HandDeckCards';
import { makeMyCardsObj } from '../hand/handLayout';
import { keepHand, readHand, toggleCard } from '../hand/localHand';
import { drop } from '../moves/dropMoves';
import { pickCard } from '../moves/pickCard';
import { Controls } from './Controls';

const tableId = 12;
const me = 1;
const common = { tableId, variantType: 100, pointDenom: 0.25 };
const mustDiscard = { runningSubState: 2, currentPlayer: me } as const;
const hand = ['1s 2s 3s', '5h 6h 7h 8h', '4c 4d 4h', '10c 10d 13d 9d'].map((g) => g.split(' '));

let moves: TableRequest[];
const takeMove = (move: TableRequest) => void moves.push(move);
/**
 * Answers the latest request: an object with a message stands for a refusal, null for success. It
 * runs inside act because the callback changes what is on screen.
 */
const answer = (failure: { message: string } | null) =>
  act(() => moves.at(-1)?.callback?.(failure, (failure ? undefined : {}) as never));

/**
 * The buttons of the bar are touched with pressIn, while those of a dialog get a full press.
 */
const touch = (name: string) => fireEvent(screen.getByRole('button', { name }), 'pressIn');
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  const store = startStore();
  ConfigController.init({ additionalParams: { isCashApp: true } });
  UserInfo.getInstance().setUserId(me);
  openTable({ currentState: 'running', common, running: mustDiscard });
  dispatchToStore(UI_GAME_PLAY.setPlayerMeAndRestPlayers, {
    tableId,
    playerMeAndRestPlayers: [{ id: me, state: 'playing' }, []],
  });
  // The selection is held by a shared instance and not by the new store, so it has to be emptied
  // or it would carry over from the test before.
  HandDeckCards.getInstance().setSelectedCards(tableId, []);
  keepHand(tableId, makeMyCardsObj(hand)[0]);
  moves = [];
  engineBus.on(EM_EVENTS.processUIRequest, takeMove);
  render(
    <Provider store={store}>
      <Controls />
    </Provider>,
  );
});
// A listener left behind would go on collecting, and the next test could count one request twice.
afterEach(() => engineBus.removeListener(EM_EVENTS.processUIRequest, takeMove));

/**
 * Picks '9d', the last card of the last group in hand, which is the card that the tests expect in
 * the request and in the event that returns it.
 */
const selectLast = () =>
  act(() => toggleCard(tableId, readHand(tableId).myCardsObj.at(-1)?.at(-1)?.key ?? ''));

it('finishes once after a question, and goes on when the server refuses', () => {
  selectLast();
  touch('FINISH');
  press('YES');
  // The first YES sends the request. The second YES and the NO come while it waits, so there must
  // still be one request and a busy button.
  press('YES');
  press('NO');
  expect(screen.getByRole('button', { name: 'YES' })).toBeBusy();
  expect(moves).toEqual([expect.objectContaining({ requestType: 'requestShowCards', card: '9d' })]);
  answer({ message: 'Please wait for your turn.' });
  expect(screen.queryByText('Finish?')).toBeNull();
  // A refusal leaves the hand as it was, and the same selection can be used to ask again.
  expect(readHand(tableId).myCards).toEqual(hand);
  touch('FINISH');
  expect(screen.getByText('Finish?')).toBeTruthy();
});

it('offers no other move of the turn until the last one has its answer', () => {
  const isOffered = (name: string) => screen.queryByRole('button', { name }) !== null;
  selectLast();
  touch('DISCARD');
  expect(['FINISH', 'DISCARD'].filter(isOffered)).toEqual([]);
  answer({ message: 'Please wait for your turn.' });
  expect(['FINISH', 'DISCARD'].filter(isOffered)).toEqual(['FINISH', 'DISCARD']);

  const pick = { runningSubState: 1, currentPlayer: me } as const;
  act(() => updateGamePlay('', tableWith({ currentState: 'running', common, running: pick })));
  expect(isOffered('DROP')).toBe(true);
  act(() => void pickCard(tableId, PICK_CARD_SOURCE.close));
  // The pick is still unanswered although the table says that it is this player's turn; the bar
  // has to go by the request and not by the table alone.
  expect(isOffered('DROP')).toBe(false);
  // Called directly, past the missing button: the list below shows that drop itself sends nothing
  // while the pick waits.
  drop(tableId, () => {});
  expect(moves.map(({ requestType }) => requestType)).toEqual([
    'requestDiscardCard',
    'requestPickCard',
  ]);
  answer({ message: 'Please wait for your turn.' });
});

it('no longer asks when the turn has passed', () => {
  selectLast();
  touch('FINISH');
  const passed = { runningSubState: 1, currentPlayer: 2 } as const;
  act(() => updateGamePlay('', tableWith({ currentState: 'running', common, running: passed })));
  expect(screen.queryByText('Finish?')).toBeNull();
  // The turn comes back with the card still in hand. The question must stay away, which shows that
  // it was closed and not merely hidden.
  act(() =>
    updateGamePlay('', tableWith({ currentState: 'running', common, running: mustDiscard })),
  );
  expect(screen.queryByText('Finish?')).toBeNull();
});

it('asks about no drop that has become dear: somebody else finishes', () => {
  ConfigController.init({ additionalParams: { isCashApp: true, showAutoDrop: true } });
  const othersTurn = (currentState: 'running' | 'finish') =>
    tableWith({
      currentState,
      common: { ...common, playerMetaData: { showDropAndMove: true, isAutoDropEnabled: 1 } },
      running: { runningSubState: 1, currentPlayer: 2 },
    });
  act(() => updateGamePlay('', othersTurn('running')));
  touch('DROP');
  expect(screen.getByText('DROP AND MOVE')).toBeTruthy();
  // The two tables differ in currentState alone, so nothing else can have closed the question.
  act(() => updateGamePlay('', othersTurn('finish')));
  expect(screen.queryByText('DROP AND MOVE')).toBeNull();
});

it.each<[string, TableFields]>([
  ['a hand has to be declared', { currentState: 'declare' }],
  ['the player is out', { common: { playerList: [{ id: me, state: 'Dropped' }] } }],
])('asks about a drop before the turn while others pick and discard, until %s', (_what, end) => {
  // The fields are spread after currentState and can replace it, while their common part is
  // merged. The first case thus turns 'running' into 'declare', and the second adds a player list.
  const othersTurn = (runningSubState: 1 | 2, fields: TableFields = {}) =>
    tableWith({
      currentState: 'running',
      ...fields,
      common: { ...common, ...fields.common, canDropBeforeTurn: true },
      running: { runningSubState, currentPlayer: 2 },
    });
  act(() => updateGamePlay('', othersTurn(1)));
  touch('DROP');
  // The other player now holds a picked card. The question has to outlast this step and end with
  // the next one.
  act(() => updateGamePlay('', othersTurn(2)));
  expect(screen.getByText('Drop?')).toBeTruthy();
  act(() => updateGamePlay('', othersTurn(2, end)));
  expect(screen.queryByText('Drop?')).toBeNull();
});

it('names the price of a drop, and drops once', () => {
  const pick = { runningSubState: 1, currentPlayer: me } as const;
  const playerMetaData = { expectedDropPoints: '50', showDropAndMove: false };
  act(() =>
    updateGamePlay(
      '',
      tableWith({ currentState: 'running', common: { ...common, playerMetaData }, running: pick }),
    ),
  );
  touch('DROP');
  // The price is the expected points times pointDenom: 50 * 0.25 = 12.50.
  expect(screen.getByText(/Drop Points: 50 points \(₹12\.50\)/)).toBeTruthy();
  press('YES');
  press('YES');
  expect(moves).toHaveLength(1);
  answer(null);
  expect(screen.queryByText('Drop?')).toBeNull();
});

it('takes back the wish to drop when the others declare, once more after the line was down', () => {
  const overtaken = { ...common, autoDropEnabled: true };
  act(() => updateGamePlay('', tableWith({ currentState: 'declare', common: overtaken })));
  answer({ message: 'You are offline.' });
  // The new room state reaches useAutoDrop as a change of the line, so its effect sends the
  // withdrawal again, although the table has not changed.
  act(() => updateGamePlay('updateRoom', initialRoomState('ws://table')));
  const withdrawal = expect.objectContaining({ requestType: 'requestAutoDrop', accept: false });
  expect(moves).toEqual([withdrawal, withdrawal]);
  answer(null);
});

it('gives the card back when the turn passes before the answer comes', () => {
  const returned: unknown[] = [];
  const stop = uiBus.on('startFinishNoAnimation', ({ card }) => void returned.push(card));
  selectLast();
  touch('FINISH');
  press('YES');
  expect(returned).toEqual([]);
  const passed = { runningSubState: 1, currentPlayer: 2 } as const;
  act(() => updateGamePlay('', tableWith({ currentState: 'running', common, running: passed })));
  // Checked before the answer arrives: the passing of the turn returns the card, and the late
  // refusal is not needed for it.
  expect(returned).toEqual(['9d']);
  answer({ message: 'You cannot finish now' });
  stop();
});

it('lets go of a question whose answer never comes', () => {
  jest.useFakeTimers();
  selectLast();
  touch('FINISH');
  press('YES');
  // A minute without an answer is enough to free the dialog; until then NO would have no effect,
  // as the first test shows.
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByRole('button', { name: 'YES' })).not.toBeBusy();
  press('NO');
  expect(screen.queryByText('Finish?')).toBeNull();
  jest.useRealTimers();
});
