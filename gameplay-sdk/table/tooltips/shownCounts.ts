/*
 * Keeps one counter for each hint type in the device's storage, as decimal text under the type's
 * name. Failures are logged with the step's name and passed on, except that the limit check turns
 * them into a refusal.
 */
import { storage } from '@/platform/storage';
import { MAX_TOOLTIP_SHOW_COUNT } from '../../foundation/constants/tooltips';
import { Logger } from '../../foundation/logger';
import type { TooltipType } from './tooltipConstants';

// How often each hint has been shown on this device, ever.

async function logging<Result>(step: string, work: Promise<Result>): Promise<Result> {
  try {
    return await work;
  } catch (error) {
    Logger.write(`Error in ${step}: `, error);
    // Thrown again so that the caller still decides what a failure means.
    throw error;
  }
}

/**
 * A missing entry counts as 0.
 */
const read = async (type: TooltipType) => Number((await storage.getItem(type)) || 0);

export const getTooltipShownCount = (type: TooltipType): Promise<number> =>
  logging('getTooltipShownCount', read(type));

export const incrementTooltipShownCount = (type: TooltipType): Promise<void> =>
  logging(
    'incrementTooltipShownCount',
    read(type).then((count) => storage.setItem(type, `${count + 1}`)),
  );

/** Whoever cannot be counted is not shown. */
export const canShowTooltipBasedOnCount = (
  type: TooltipType,
  limit: number = MAX_TOOLTIP_SHOW_COUNT.DEFAULT,
): Promise<boolean> =>
  logging('canShowTooltipBasedOnCount', read(type)).then(
    (count) => count < limit,
    () => false,
  );
