import { toLogLine } from '@/foundation/log/logLine';
import { Logger } from '../foundation/logger';
import { change } from './folds/change';
import { initialTableState } from './records/tableState';
import { TableLogger } from './TableLogger';

it('tells the log of a hand only with the results of the deal', () => {
  const write = jest.spyOn(Logger, 'write').mockImplementation();
  const logger = new TableLogger();
  const hand = [['1s', '2s']];
  logger.logEvent('deal', { tableId: 7, playerCards: hand });
  logger.logEvent('grouping', { myCards: hand, cardsToMelds: { melds: [hand] } });
  // The server may refuse it.
  logger.logEvent('discard', { discardedCard: '1s', myCards: hand });
  logger.logEvent('finish', { card: '1s', cards: hand });
  logger.logEvent('state', { running: { pickedCard: '1s' }, finish: { finishCard: '1s' } });
  logger.logEvent('results', { orderedScoreList: [{ cards: hand }] });
  const lines = write.mock.calls.map((parts) => toLogLine(new Date(), parts));
  expect(lines.map((line) => line.includes('1s'))).toEqual([
    false,
    false,
    false,
    false,
    false,
    true,
  ]);
  expect(lines[0]).toContain('"tableId":7');
});

it('writes a table down whole at each new state, and in between what has changed', () => {
  const write = jest.spyOn(Logger, 'write').mockImplementation();
  const logger = new TableLogger();
  const table = initialTableState('ws://games');
  const moved = change(table, { common: { dealId: 4 }, finish: { userId: 0 } });
  const running = change(moved, { currentState: 'running' });
  write.mockClear();
  for (const record of [table, moved, running]) logger.logTable(record);
  expect(write.mock.calls.map((parts) => parts.at(-1))).toEqual([
    table,
    { common: { dealId: 4 } },
    running,
  ]);
});
