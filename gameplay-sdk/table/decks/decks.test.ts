/*
 * Plays through picking a card, showing the moves of other players and measuring a deck, all on
 * fake timers. Before each test a new store is started with the player at turn and thirteen cards
 * in hand. What `pickCard` asks of the engine is caught from `engineBus` in `picks`, and a test
 * then plays the server by calling the `callback` of a caught request. Time passes only when a
 * test moves it on, so what happens before a card lands can be told from what happens after.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { EM_EVENTS, engineBus } from '../../engine/eventBus';
import { PICK_CARD_SOURCE } from '../../engine/protocol/enums';
import type { TableReply } from '../../engine/records/tableReplies';
import type { TableRequest } from '../../engine/tableRequests';
import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import { DEFAULT_ON_LAYOUT_COORDINATES } from '../../foundation/constants/display';
import { UserInfo } from '../../foundation/UserInfo';
import { dispatchToStore } from '../../store/storeHolder';
import { openTable, startStore } from '../../testing/store';
import { tableFrame } from '../components/measureOnScreen';
import { makeMyCardsObj } from '../hand/handLayout';
import { keepHand, readHand, toggleCard } from '../hand/localHand';
import { pickCard } from '../moves/pickCard';
import { useFlight } from './flights';
import { TableDeck } from './TableDeck';
import { useMeasuredDeck } from './useMeasuredDeck';
import { useOthersMoves } from './useOthersMoves';

// Fakes `Date` along with the timers, which the test that puts the clock back relies on.
jest.useFakeTimers();

const tableId = 12;
const me = 1;
/**
 * Groups of 3, 4 and 6 make 13 cards, so one more card makes 14.
 */
const hand = ['1s 2s 3s', '5h 6h 7h 8h', '4c 4d 4h 10c 10d 13d'].map((group) => group.split(' '));

const atTurnOf = (currentPlayer: number) =>
  ({ currentState: 'running', common: { tableId }, running: { currentPlayer } }) as const;

let store: ReturnType<typeof startStore>;
let picks: Extract<TableRequest, { requestType: 'requestPickCard' }>[];

/**
 * Other requests travel on the same bus, so only picks are kept for the counts below.
 */
const takeRequest = (request: TableRequest) => {
  if (request.requestType === 'requestPickCard') picks.push(request);
};

beforeEach(() => {
  // Comes first, so that a landing still pending from the test before falls due before the new
  // store is started and the new hand is kept.
  jest.advanceTimersByTime(60_000);
  store = startStore();
  UserInfo.getInstance().setUserId(me);
  openTable(atTurnOf(me));
  keepHand(tableId, makeMyCardsObj(hand)[0]);
  picks = [];
  engineBus.on(EM_EVENTS.processUIRequest, takeRequest);
});
afterEach(() => engineBus.removeListener(EM_EVENTS.processUIRequest, takeRequest));

const cardsInHand = () => readHand(tableId).myCards.flat().length;
/**
 * Holds just the field these tests need; `never` lets it pass for the full reply.
 */
const given = (card: string) => ({ card }) as never;
/**
 * Selection goes by key, not by code, so the key is looked up first. Of two equal cards the first
 * would be taken.
 */
const tap = (code: string) => {
  const card = readHand(tableId)
    .myCardsObj.flat()
    .find(({ value }) => value === code);
  toggleCard(tableId, card?.key ?? '');
};
/**
 * Follows the order of the properties object, not the order of the taps.
 */
const selected = () =>
  Object.values(readHand(tableId).myCardsProperties)
    .filter((card) => card.selected)
    .map(({ value }) => value);

it('picks one card for several taps, on whichever deck, and lets it land in the hand', () => {
  pickCard(tableId, PICK_CARD_SOURCE.close);
  pickCard(tableId, PICK_CARD_SOURCE.open);
  picks[0]?.callback?.(null, given('9d'));
  // The server has answered by now, but the card has not landed: this tap must not send a request
  // either.
  pickCard(tableId, PICK_CARD_SOURCE.close);
  expect(picks).toHaveLength(1);

  jest.advanceTimersByTime(200);
  // The landed card joins the end of the last group instead of opening one of its own.
  expect(readHand(tableId).myCards.at(-1)).toEqual([...(hand[2] ?? []), '9d']);
});

it('keeps the cards selected that are tapped while the picked one is on its way', () => {
  tap('13d');
  pickCard(tableId, PICK_CARD_SOURCE.close);
  // Starting a pick clears the selection, so 13d is gone. The cards tapped from here on, before
  // and after the answer, must outlast the landing.
  expect(selected()).toEqual([]);
  tap('4c');
  tap('4d');
  picks[0]?.callback?.(null, given('9d'));
  tap('4h');
  jest.advanceTimersByTime(200);
  expect(selected()).toEqual(['4c', '4d', '4h']);
});

// A pick that starts clears the selection, as the test above shows. Cards that stay selected
// therefore mean that none was started. The second case holds 13 + 1 = 14 cards.
it.each([
  ['at the turn of another player', atTurnOf(7), hand],
  ['with a card too many', atTurnOf(me), [...hand, ['9d']]],
  ['after the finish', { ...atTurnOf(me), currentState: 'finish' }, hand],
] as const)('leaves the cards selected when a deck is touched %s', (_when, table, cards) => {
  openTable(table);
  keepHand(tableId, makeMyCardsObj(cards)[0]);
  tap('4c');
  tap('4d');
  pickCard(tableId, PICK_CARD_SOURCE.close);
  expect(selected()).toEqual(['4c', '4d']);
});

it('tells why a pick was refused, and takes the next one at once', () => {
  pickCard(tableId, PICK_CARD_SOURCE.close);
  // An error comes as the first argument. Its message ends up in the table's UI state, and no time
  // has to pass before the next request.
  picks[0]?.callback?.({ message: 'Please wait for your turn.' });
  const { alertMessage } = store.getState().uiGamePlayReducer.tables[tableId] ?? {};
  expect(alertMessage?.message).toBe('Please wait for your turn.');
  pickCard(tableId, PICK_CARD_SOURCE.close);
  expect(picks).toHaveLength(2);
});

it('picks again though the phone has put its clock back', () => {
  pickCard(tableId, PICK_CARD_SOURCE.close);
  picks[0]?.callback?.(null, given('9d'));
  // Sets the clock back ten minutes without firing any timer, so the first card is still due to
  // land when the second pick has to get through.
  jest.setSystemTime(Date.now() - 600_000);
  pickCard(tableId, PICK_CARD_SOURCE.close);
  expect(picks).toHaveLength(2);
});

it('does not add a picked card twice when the hand was read from the server meanwhile', () => {
  pickCard(tableId, PICK_CARD_SOURCE.open);
  picks[0]?.callback?.(null, given('9d'));
  // The server's hand already holds 9d when the flight lands: the count must stay at 14 and not
  // become 15.
  keepHand(tableId, makeMyCardsObj([...hand, ['9d']])[0]);
  jest.advanceTimersByTime(200);
  expect(cardsInHand()).toBe(14);
});

describe("the others' moves", () => {
  // `findSeat` takes a seat of zero width for one not measured yet, so the width here matters.
  const seat = { ...DEFAULT_ON_LAYOUT_COORDINATES, width: 30, height: 30, pageX: 100, pageY: 40 };
  // Emits all the news within one `act`, so that the hook's result is read only after the last of
  // them.
  const hear = (...news: Partial<TableReply>[]) =>
    act(() => {
      for (const data of news) {
        engineBus.emit(EM_EVENTS.processUIResponse, {
          responseType: '',
          tableId,
          data: data as TableReply,
        });
      }
    });
  // Returns the live result object: read `current` anew after each step, since a copy would not
  // change.
  const watch = () =>
    renderHook(() => {
      useOthersMoves(tableId);
      return useFlight()?.card;
    }).result;

  // Only user 7 gets a place on the screen, which leaves user 8 as the unknown seat.
  beforeEach(() =>
    dispatchToStore(UI_GAME_PLAY.setPlayerCoordinates, { tableId, userId: 7, coordinates: seat }),
  );

  // The second column is the card in the air, undefined when none flies. A pick with an empty
  // `card` flies as "backface" from the closed deck, and my own discard starts from where the card
  // lies in the hand, not from a seat.
  it.each<[string, string | undefined, Partial<TableReply>]>([
    ['a card from the pile', '9d', { type: 'pickb_response', userId: 7, card: '9d' }],
    ['a hidden card', 'backface', { type: 'pickb_response', userId: 7, card: '' }],
    ['a discard', '4h', { type: 'discardb_response', userId: 7, card: '4h' }],
    ['what the server takes from me', '4h', { type: 'discardb_response', userId: me, card: '4h' }],
    ['nothing for my own pick', undefined, { type: 'pickb_response', userId: me, card: '9d' }],
    ['nothing to an unknown seat', undefined, { type: 'discardb_response', userId: 8, card: '4h' }],
    ['nothing when the table is read again', undefined, { type: 'table_data_response' }],
  ])('flies %s', (_what, card, news) => {
    const flying = watch();
    hear(news);
    expect(flying.current).toBe(card);
    act(() => void jest.advanceTimersByTime(200));
    expect(flying.current).toBeUndefined();
  });

  it('shows only the last of several moves that come at once', () => {
    const flying = watch();
    // Each flight replaces the one before at once, so of the three only 11s is left to be seen.
    hear(
      { type: 'discardb_response', userId: 7, card: '4h' },
      { type: 'pickb_response', userId: 7, card: '4h' },
      { type: 'discardb_response', userId: 7, card: '11s' },
    );
    expect(flying.current).toBe('11s');
  });
});

it('finds a deck where it lies after the phone was turned', () => {
  const { result } = renderHook(() => useMeasuredDeck('open'));
  // The faked `measureLayout` reads this variable at each call, so changing it moves the deck from
  // 90 to 300.
  let left = 90;
  tableFrame.current = {} as never;
  result.current.ref.current = {
    measureLayout: (_frame: unknown, take: (...place: number[]) => void) => take(left, 70, 40, 60),
  } as never;
  result.current.onLayout();
  jest.advanceTimersByTime(20);
  left = 300;
  // `onLayout` is not called a second time: the new place can only come from the measuring that
  // follows a turn of the phone.
  act(() => Dimensions.set({ window: { width: 800, height: 360, scale: 1, fontScale: 1 } }));
  jest.advanceTimersByTime(20);
  expect(TableDeck.getInstance().getTableDeckCoordinates().open.pageX).toBe(300);
});
