/*
 * Counts the shows of each promotion and holds them against a limit. The counts share one JSON
 * object under one storage key, so raising one means reading them all, changing a field and
 * writing them all back. Failures of storage are logged and not passed on.
 */
import {
  DEFAULT_PROMOTIONS_MODAL_VIBILITY_COUNT,
  type PROMOTIONS_MODAL_TYPES,
} from '@/constants/tooltips';
import { Logger } from '@/core/logger';
import { readRemoteJson } from '@/core/remoteConfig';
import { lookUp } from '@/foundation/lookUp';
import { storage } from '@/platform/storage';

export type Promotion = keyof typeof PROMOTIONS_MODAL_TYPES;

const KEY = 'PROMOTIONS_MODAL_VISIBILITY_COUNT';

/**
 * Rejects when the stored text is not JSON, which both callers catch.
 */
const readCounts = async (): Promise<Partial<Record<Promotion, number>>> =>
  JSON.parse((await storage.getItem(KEY)) || '{}');

export async function getPromotionsModalVisibilityCountAs(promotion: Promotion): Promise<number> {
  try {
    return (await readCounts())[promotion] ?? 0;
  } catch (error) {
    Logger.write(`Error inside getPromotionsModalVisibilityCountAs for key ${promotion}: ${error}`);
    return 0;
  }
}

export async function incrementPromotionsModalVisibilityCountAs(
  promotion: Promotion,
): Promise<void> {
  // A failed read skips the write, so counts that cannot be read are not overwritten with a fresh
  // 1.
  try {
    const counts = await readCounts();
    const raised = { ...counts, [promotion]: (counts[promotion] ?? 0) + 1 };
    await storage.setItem(KEY, JSON.stringify(raised));
  } catch (error) {
    Logger.write('Promotion count not saved', promotion, error);
  }
}

/** Whether a promotion has been seen less often than remote configuration allows. */
export async function getShowPromotionsModalBasedOnASCount(promotion: Promotion): Promise<boolean> {
  const limits = readRemoteJson('promotions_modal_visibility_map');
  // With `??` a limit of 0 stands and hides the promotion, as 0 < 0 is false. With a limit of 2,
  // the counts 0 and 1 pass and 2 does not.
  const limit = lookUp(limits, promotion) ?? DEFAULT_PROMOTIONS_MODAL_VIBILITY_COUNT;
  return (await getPromotionsModalVisibilityCountAs(promotion)) < limit;
}
