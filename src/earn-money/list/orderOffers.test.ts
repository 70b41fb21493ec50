/*
 * Feeds orderOffers seven promotions and expects five back: type 1, then type 2, then types 0 and
 * 4, with ids 4 and 5 left out and equals in their given order.
 */
import type { LobbyBanner } from '@/lobby/promotionsRecords';
import { orderOffers } from './orderOffers';

const promotion = (id: number, type: number, templateId: number) =>
  ({ id, type, templateId }) as LobbyBanner;

it('offers on deposits come first, then those for friends, then the plain ones', () => {
  const offers = orderOffers([
    promotion(1, 0, 1),
    promotion(2, 2, 4),
    promotion(3, 1, 2),
    promotion(4, 1, 8),
    promotion(5, 6, 2),
    promotion(6, 1, 1),
    promotion(7, 4, 1),
  ]);
  expect(offers.map(({ id }) => id)).toEqual([3, 6, 2, 1, 7]);
});
