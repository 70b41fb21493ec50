import {
  getShowPromotionsModalBasedOnASCount,
  incrementPromotionsModalVisibilityCountAs,
  type Promotion,
} from './promotionCounts';
import { type Occasion, useArbitration } from './useArbitration';

const count = {
  mayShow: getShowPromotionsModalBasedOnASCount,
  increment: incrementPromotionsModalVisibilityCountAs,
};

/** The popup of a promotion, which waits until it may have the player's attention. */
export const useArbitratedPopup = (id: Promotion, occasion: Occasion) =>
  useArbitration(id, occasion, count);
