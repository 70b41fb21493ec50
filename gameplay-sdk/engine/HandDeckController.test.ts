/*
 * Checks how HandDeckController weighs the player's own arrangement against what the server says
 * of the hand. The table is a stub whose ask keeps each question with its callback, so a test
 * decides when and in what order answers come. Arrangements go in through engineBus, server news
 * through processUIResponse, and the outcome is read from the store.
 */
import { openTable, startStore } from '../testing/store';
import { type Callback, connectionError } from './connection/failures';
import type { CardGroups } from './connection/messages';
import { EM_EVENTS, engineBus } from './eventBus';
import { HandDeckController } from './HandDeckController';
import type { TableController } from './TableController';

const tableId = 12;

type Regrouped = Callback<{ myCards: CardGroups }>;

let store: ReturnType<typeof startStore>;
let controller: HandDeckController;
let asked: { cards: CardGroups; answer: Regrouped }[];

beforeEach(() => {
  store = startStore();
  openTable({ common: { tableId } });
  asked = [];
  const table = {
    roomController: {
      sdk: {
        ask: (_name: string, { cards }: { cards: CardGroups }, answer: Regrouped) =>
          asked.push({ cards, answer }),
      },
      handleConnectionError() {},
    },
    tableControllerHealer: { processRequestCallback() {} },
    tableChaosMonkey: { responseWithChaos: (answer: unknown) => answer },
    tableLogger: { logEvent() {} },
    getIsDisposed: () => false,
  };
  controller = new HandDeckController(table as unknown as TableController);
  controller.init(tableId);
});
// engineBus outlives the test, and a controller still listening for table 12 would take the next
// test's requests too.
afterEach(() => controller.removeListeners());

const arrange = (cards: CardGroups) =>
  engineBus.emit(EM_EVENTS.processHandDeckRequest, {
    requestType: 'requestSendNewCardGrouping',
    tableId,
    cards,
  });
const known = () => store.getState().gamePlayHandDeckReducer.tables[tableId]?.myCards;

it('an answer about an earlier arrangement does not undo a later one', () => {
  arrange([['1s', '2s'], ['3s']]);
  arrange([['1s'], ['2s', '3s']]);
  // The newer arrangement is still unanswered and has the same three cards, so it is shown in
  // place of this reply.
  asked[0]?.answer(null, { myCards: [['1s', '2s'], ['3s']] });
  expect(known()).toEqual([['1s'], ['2s', '3s']]);
  // The server has the last word once it has heard everything.
  asked[1]?.answer(null, { myCards: [['1s', '2s', '3s']] });
  expect(known()).toEqual([['1s', '2s', '3s']]);
});

it('a hand arranged without a line stays so, and the server hears of it afterwards', () => {
  const cards = [['1s'], ['2s', '3s']];
  const snapshot = (...playerCards: CardGroups) =>
    controller.processUIResponse({ tableId, data: { type: 'table_data_response', playerCards } });
  arrange(cards);
  asked[0]?.answer(connectionError('NOT_CONNECTED'));
  // The same cards as arranged: the arrangement wins over the snapshot and, as the line had
  // broken, is sent again.
  snapshot(['1s', '2s', '3s']);
  expect(known()).toEqual(cards);
  expect(asked.map((question) => question.cards)).toEqual([cards, cards]);

  // By then the server may have discarded for the player.
  asked[1]?.answer(connectionError('REQUEST_TIMEOUT'));
  // 3s is missing here, so the arrangement no longer fits; the server's hand is shown and no third
  // question goes out.
  snapshot(['1s', '2s']);
  expect(known()).toEqual([['1s', '2s']]);
  expect(asked).toHaveLength(2);
});

it('a table that is opened again before the answer shows the hand as it was arranged', () => {
  const data = { type: 'table_data_response', playerCards: [['1s', '2s', '3s']] };
  controller.processUIResponse({ tableId, data });
  arrange([['1s'], ['2s', '3s']]);
  expect(known()).toEqual([['1s'], ['2s', '3s']]);
  // A card that has gone or come is for the server to say.
  arrange([['1s'], ['2s']]);
  // The last arrangement lacks 3s, so the hand shown before it stays.
  expect(known()).toEqual([['1s'], ['2s', '3s']]);
});

it.each([
  ['before', ['pick', 'arrange']],
  ['after', ['arrange', 'pick']],
])(
  'a picked card that the hand takes up %s the engine is there for who comes back',
  (_when, steps) => {
    const snapshot = (...playerCards: CardGroups) =>
      controller.processUIResponse({ tableId, data: { type: 'table_data_response', playerCards } });
    snapshot(['1s', '2s']);
    // Both orders end alike: the three arranged cards match the two stated ones plus the picked
    // 3s, whichever step comes last.
    for (const step of steps) {
      if (step === 'arrange') arrange([['1s'], ['2s', '3s']]);
      else
        controller.processUIResponse({ tableId, data: { type: 'pick_card_response', card: '3s' } });
    }
    expect(known()).toEqual([['1s'], ['2s', '3s']]);
    // The server may have discarded it since.
    asked[0]?.answer(connectionError('NOT_CONNECTED'));
    // A full statement of the hand clears the picked card, so its two cards no longer match the
    // three arranged.
    snapshot(['1s', '2s']);
    expect(known()).toEqual([['1s', '2s']]);
  },
);

it('an answer that a discard has overtaken brings no card back', () => {
  arrange([['1s', '2s', '3s']]);
  const data = { type: 'discard_card_response', card: '3s', myCards: [['1s', '2s']] };
  controller.processUIResponse({ tableId, data });
  // The discard has raised the count of partings since the question left, so this successful
  // answer is not applied to the hand.
  asked[0]?.answer(null, { myCards: [['1s', '2s', '3s']] });
  expect(known()).toEqual([['1s', '2s']]);
});

it('shows no group without cards', () => {
  // The blank goes from the first group and the empty second group goes entirely, which leaves two
  // groups of three.
  const data = { type: 'sync_cards_response', myCards: [['5h', ''], [], ['j']] };
  controller.processUIResponse({ tableId, data });
  expect(known()).toEqual([['5h'], ['j']]);
});
