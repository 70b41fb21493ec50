import { toLogLine } from '@/foundation/log/logLine';
import { Logger } from '../foundation/logger';
import { TableLogger } from './TableLogger';

it('tells the log of a hand only with the results of the deal', () => {
  const write = jest.spyOn(Logger, 'write').mockImplementation();
  const logger = new TableLogger();
  const hand = [['1s', '2s']];
  logger.logEvent('deal', { tableId: 7, playerCards: hand });
  logger.logEvent('grouping', { myCards: hand, cardsToMelds: { melds: [hand] } });
  logger.logEvent('finish', { card: '1s', cards: hand });
  logger.logEvent('state', { running: { pickedCard: '1s' }, finish: { finishCard: '1s' } });
  logger.logEvent('results', { orderedScoreList: [{ cards: hand }] });
  const lines = write.mock.calls.map((parts) => toLogLine(new Date(), parts));
  expect(lines.map((line) => line.includes('1s'))).toEqual([false, false, false, false, true]);
  expect(lines[0]).toContain('"tableId":7');
});
