/*
 * Shows three promotions until they are refused, under different remote limits, and compares how
 * often each one got through.
 */
import { PROMOTIONS_MODAL_TYPES } from '@/constants/tooltips';
import { firebaseService } from '@/core/services/firebaseService';
import { storage } from '@/platform/storage';
import {
  getShowPromotionsModalBasedOnASCount,
  incrementPromotionsModalVisibilityCountAs,
} from './promotionCounts';

const { pool61Promotions, vorozEzaraPromotions, expressPromotions } = PROMOTIONS_MODAL_TYPES;

/**
 * The bound of 9 ends the loop even if a promotion is never refused.
 */
async function showsOf(promotion: keyof typeof PROMOTIONS_MODAL_TYPES): Promise<number> {
  let shows = 0;
  for (; shows < 9 && (await getShowPromotionsModalBasedOnASCount(promotion)); shows++) {
    await incrementPromotionsModalVisibilityCountAs(promotion);
  }
  return shows;
}

// A remote map replaces the built-in limits as a whole. With only `pool61Promotions` set to 1,
// `expressPromotions` falls from its built-in 3 to the general default of 2.
it.each([
  ['built-in limits', '', [0, 2, 3]],
  ['a limit for one', '{"pool61Promotions":1}', [1, 2, 2]],
  ['limits that cannot be read', '{', [0, 2, 3]],
])('with %s each promotion shows so often', async (_what, text, expected) => {
  // Counts outlast a case, so each case starts with empty storage.
  await storage.multiRemove(await storage.getAllKeys());
  jest
    .spyOn(firebaseService, 'remoteConfigGetValue')
    .mockReturnValue({ text, boolean: false, number: 0, source: 'remote' });
  const shows: number[] = [];
  for (const promotion of [pool61Promotions, vorozEzaraPromotions, expressPromotions]) {
    shows.push(await showsOf(promotion));
  }
  expect(shows).toEqual(expected);
});
