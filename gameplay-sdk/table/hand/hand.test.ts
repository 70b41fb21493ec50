import { render, renderHook } from '@testing-library/react-native';
import { createElement } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { Provider } from 'react-redux';
import { EM_EVENTS, engineBus, type HandDeckRequest } from '../../engine/eventBus';
import type { TableRequest } from '../../engine/tableRequests';
import { DEFAULT_ON_LAYOUT_COORDINATES } from '../../foundation/constants/display';
import type { CardProperties } from '../../store/records/hand';
import { openTable, startStore } from '../../testing/store';
import { TableDeck } from '../decks/TableDeck';
import { discardSelected } from '../moves/discard';
import { closeFinish, finish } from '../moves/finish';
import { groupSelected } from '../moves/handMoves';
import { CardShiftState, type HandInPlay } from './CardShiftState';
import { placeSentTo } from './cardsOnScreen';
import { HandDeck } from './HandDeck';
import { HandDeckCards } from './HandDeckCards';
import { makeMyCardsObj } from './handLayout';
import {
  arrangeHand,
  followServer,
  keepHand,
  loseDiscarded,
  readHand,
  toggleCard,
} from './localHand';
import { type Place, placeOnDeck } from './place';
import { putDown } from './putDown';
import { useCarrying } from './useCarrying';

const tableId = 12;
const groups = (text: string) => text.split(' | ').map((group) => group.split(' '));
const fourteen = '1s 2s 3s | 5h 6h 7h 8h | 4c 4d 4h | 10c 10d 13d 9d';

let store: ReturnType<typeof startStore>;
let discards: Extract<TableRequest, { requestType: 'requestDiscardCard' }>[];
let told: string[];

const takeMove = (request: TableRequest) => {
  if (request.requestType === 'requestDiscardCard') discards.push(request);
};
const takeArrangement = ({ cards }: HandDeckRequest) => void told.push(show(cards));
const show = (cards: readonly (readonly string[])[]) =>
  cards.map((group) => group.join(' ')).join(' | ');

beforeEach(() => {
  store = startStore();
  openTable({ currentState: 'running', common: { tableId } });
  hold(fourteen);
  [discards, told] = [[], []];
  engineBus.on(EM_EVENTS.processUIRequest, takeMove);
  engineBus.on(EM_EVENTS.processHandDeckRequest, takeArrangement);
});
afterEach(() => {
  for (const { callback } of discards) callback?.({ message: 'The test is over' });
  engineBus.removeListener(EM_EVENTS.processUIRequest, takeMove);
  engineBus.removeListener(EM_EVENTS.processHandDeckRequest, takeArrangement);
});

function hold(text: string) {
  HandDeckCards.getInstance().setSelectedCards(tableId, []);
  keepHand(tableId, makeMyCardsObj(groups(text))[0]);
}
const hand = () => show(readHand(tableId).myCards);
const keyOf = (code: string) =>
  readHand(tableId)
    .myCardsObj.flat()
    .find(({ value }) => value === code)?.key ?? '';
const tap = (code: string) => toggleCard(tableId, keyOf(code));
const selected = () => {
  const raised = Object.values(readHand(tableId).myCardsProperties).filter((card) => card.selected);
  const listed = HandDeckCards.getInstance().getSelectedcards(tableId);
  expect(raised.map(({ id }) => id).sort()).toEqual(listed.map(({ id }) => id).sort());
  return listed.map(({ value }) => value).join(' ');
};

it('a tap selects a card, a second one lets it go', () => {
  tap('5h');
  tap('4d');
  expect(selected()).toBe('5h 4d');
  tap('5h');
  expect(selected()).toBe('4d');
});

it('a card tapped while another arrives in the hand stays selected', () => {
  tap('13d');
  arrangeHand(tableId, readHand(tableId).myCardsObj);
  expect(selected()).toBe('13d');
});

describe('a card let go', () => {
  const size = { ...DEFAULT_ON_LAYOUT_COORDINATES, width: 40, height: 57 };
  const open = { ...size, pageX: 300, pageY: 100 };
  const finishDeck = { ...size, pageX: 500, pageY: 100 };
  const drop = (code: string, place: Place) =>
    putDown(tableId, keyOf(code), place, new CardShiftState());
  const isAskedToFinish = () =>
    store.getState().uiGamePlayReducer.tables[tableId]?.isShowModalVisible;

  beforeEach(() => {
    TableDeck.getInstance().setTableDeckCoordinates('open', open);
    TableDeck.getInstance().setTableDeckCoordinates('finish', finishDeck);
  });

  it('over the open deck is discarded, over the finish slot a question', () => {
    drop('9d', placeOnDeck(finishDeck));
    expect([discards.length, isAskedToFinish()]).toEqual([0, true]);
    drop('9d', placeOnDeck(open));
    expect(discards[0]).toMatchObject({ discardedCard: '9d' });
    expect(show(discards[0]?.myCards ?? [])).toBe(
      '1s 2s 3s | 5h 6h 7h 8h | 4c 4d 4h | 10c 10d 13d',
    );
  });

  it('on a deck still lies there for who comes back from another table, until it is refused', () => {
    const place = () => placeSentTo(tableId, keyOf('9d'));
    drop('9d', placeOnDeck(open));
    expect(place()).toEqual(placeOnDeck(open));
    discards.pop()?.callback?.({ message: 'Please wait for your turn.' });
    expect(place()).toBeUndefined();

    drop('9d', placeOnDeck(finishDeck));
    expect(place()).toEqual(placeOnDeck(finishDeck));
    closeFinish(tableId);
    expect(place()).toBeUndefined();
  });

  it('on the finish slot waits there whatever the answer to a finish at another table', () => {
    const shows: Extract<TableRequest, { requestType: 'requestShowCards' }>[] = [];
    const stop = engineBus.on(EM_EVENTS.processUIRequest, (request) => {
      if (request.requestType === 'requestShowCards') shows.push(request);
    });
    const other = 13;
    keepHand(other, makeMyCardsObj(groups(fourteen))[0]);
    toggleCard(other, readHand(other).myCardsObj[0]?.[0]?.key ?? '');
    finish(other);
    drop('9d', placeOnDeck(finishDeck));
    shows[0]?.callback?.(null, {} as never);
    finish(tableId);
    stop();
    expect(shows.map(({ tableId: at, card }) => [at, card])).toEqual([
      [other, '1s'],
      [tableId, '9d'],
    ]);
    shows[1]?.callback?.({ message: 'The test is over' });
  });

  it('stays in the hand while the player has no card too many, or the deck has no place yet', () => {
    hold(fourteen.replace(' 9d', ''));
    drop('1s', placeOnDeck(open));
    hold(fourteen);
    TableDeck.getInstance().setTableDeckCoordinates('open', DEFAULT_ON_LAYOUT_COORDINATES);
    drop('1s', placeOnDeck(DEFAULT_ON_LAYOUT_COORDINATES));
    expect(discards).toHaveLength(0);
  });

  it('between others goes there; the server is told', () => {
    const { coordinates } = readHand(tableId).myCardsProperties[keyOf('6h')] as CardProperties;
    drop('1s', { x: coordinates.x + 1, y: -20, scale: 1 });
    expect(hand()).toBe('2s 3s | 5h 6h 1s 7h 8h | 4c 4d 4h | 10c 10d 13d 9d');
    expect(told).toEqual([hand()]);
  });
});

it('a card that a finger holds still stays above one that arrives in the hand', () => {
  const id = keyOf('5h');
  const shared = <Value>(value: Value) => ({ value }) as SharedValue<Value>;
  const order = shared(0);
  const inPlay: HandInPlay = { tableId, shifts: new CardShiftState(), movedKey: shared(id) };
  const beyondTheHand = { x: 2000, y: 0, scale: 1 };
  const card = { isCarried: false, glideTo() {}, whereNow: () => beyondTheHand };
  const { result, rerender } = renderHook(() =>
    useCarrying(readHand(tableId).myCardsProperties[id] as CardProperties, inPlay, card, order),
  );
  result.current.carry(beyondTheHand.x);
  arrangeHand(tableId, [...readHand(tableId).myCardsObj, [{ key: 'new', value: '2s' }]]);
  rerender({});
  expect(order.value).toBeGreaterThan(readHand(tableId).myCardsProperties.new?.zIndex ?? 0);
});

describe('the discard button', () => {
  it('sends one card for several presses, and keeps what the player arranges meanwhile', () => {
    tap('9d');
    discardSelected(tableId);
    discardSelected(tableId);
    expect(discards).toHaveLength(1);

    const [first = [], ...others] = readHand(tableId).myCardsObj;
    arrangeHand(tableId, [...others, first]);
    discards.pop()?.callback?.(null, {} as never);
    expect(hand()).toBe('5h 6h 7h 8h | 4c 4d 4h | 10c 10d 13d | 1s 2s 3s');
    expect(told.at(-1)).toBe(hand());
  });

  it('leaves the card selected when the server refuses it, and says why', () => {
    tap('9d');
    discardSelected(tableId);
    discards.pop()?.callback?.({ message: 'Please wait for your turn.' });
    expect([hand(), selected()]).toEqual([fourteen, '9d']);
    const { alertMessage } = store.getState().uiGamePlayReducer.tables[tableId] ?? {};
    expect(alertMessage?.message).toBe('Please wait for your turn.');
  });
});

it('seven groups are too many', () => {
  hold('1s 2s 3s | 5h 6h | 7h 8h | 4c 4d | 4h 10c | 10d 13d 9d');
  for (const code of ['1s', '13d']) tap(code);
  groupSelected(tableId);
  expect(hand()).toBe('1s 2s 3s | 5h 6h | 7h 8h | 4c 4d | 4h 10c | 10d 13d 9d');
});

it('loses the card that the server discards for the player', () => {
  const running = { isServerDiscard: true, discardedCard: '13d' };
  openTable({ currentState: 'running', common: { tableId }, running });
  hold(fourteen);
  render(createElement(HandDeck), {
    wrapper: ({ children }) => createElement(Provider, { store, children }),
  });
  expect(hand()).toBe('1s 2s 3s | 5h 6h 7h 8h | 4c 4d 4h | 10c 10d 9d');
  loseDiscarded(tableId, '9d');
  expect(readHand(tableId).myCards.flat()).toHaveLength(13);
});

it("takes the server's hand over, in which a card stays the same card", () => {
  const key = keyOf('7h');
  followServer(tableId, groups('7h 8h 9h | 1s 1s'));
  expect([hand(), keyOf('7h')]).toEqual(['7h 8h 9h | 1s 1s', key]);
});
