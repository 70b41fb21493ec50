import { openTable, startStore } from '../testing/store';
import type { Callback } from './connection/failures';
import type { CardGroups } from './connection/messages';
import { EM_EVENTS, engineBus } from './eventBus';
import { HandDeckController } from './HandDeckController';
import type { TableController } from './TableController';

const tableId = 12;

it('an answer about an earlier arrangement does not undo a later one', () => {
  const store = startStore();
  openTable({ common: { tableId } });
  const answers: Callback<{ myCards: CardGroups }>[] = [];
  const table = {
    roomController: {
      sdk: { ask: (...question: unknown[]) => answers.push(question[2] as never) },
      handleConnectionError() {},
    },
    tableControllerHealer: { processRequestCallback() {} },
    tableChaosMonkey: { responseWithChaos: (answer: unknown) => answer },
    tableLogger: { logEvent() {} },
    getIsDisposed: () => false,
  };
  const controller = new HandDeckController(table as unknown as TableController);
  controller.init(tableId);
  const arrange = (cards: CardGroups) =>
    engineBus.emit(EM_EVENTS.processHandDeckRequest, {
      requestType: 'requestSendNewCardGrouping',
      tableId,
      cards,
    });
  const known = () => store.getState().gamePlayHandDeckReducer.tables[tableId]?.myCards;

  arrange([['1s', '2s'], ['3s']]);
  arrange([['1s'], ['2s', '3s']]);
  answers[0]?.(null, { myCards: [['1s', '2s'], ['3s']] });
  expect(known()).toEqual([['1s'], ['2s', '3s']]);
  // The server has the last word once it has heard everything.
  answers[1]?.(null, { myCards: [['1s', '2s', '3s']] });
  expect(known()).toEqual([['1s', '2s', '3s']]);
  controller.removeListeners();
});
