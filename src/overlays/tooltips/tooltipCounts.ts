/*
 * Keeps one counter under each storage key and decides whether a tooltip may show again. The
 * decision takes a tooltip's type and finds the key itself, whereas the counter functions expect
 * the key, so their callers do that step.
 */
import { DEFAULT_TOOLTIP_VISIBILITY_COUNT, TOOLTIP_VISIBILITY_KEY_MAP } from '@/constants/tooltips';
import { Logger } from '@/core/logger';
import { REMOTE_CONFIG_VARIABLES } from '@/core/remoteConfig';
import { firebaseService } from '@/core/services/firebaseService';
import { lookUp } from '@/foundation/lookUp';
import { storage } from '@/platform/storage';

export async function getTooltipVisibilityCountAs(storageKey: string): Promise<number> {
  try {
    // A missing value becomes 0, and text that is no number becomes NaN, which `|| 0` also turns
    // into 0.
    return Number(await storage.getItem(storageKey)) || 0;
  } catch (error) {
    Logger.write('Tooltip count not read', storageKey, error);
    return 0;
  }
}

export async function incrementTooltipCountAs(storageKey: string): Promise<void> {
  const count = await getTooltipVisibilityCountAs(storageKey);
  try {
    await storage.setItem(storageKey, `${count + 1}`);
  } catch (error) {
    Logger.write('Tooltip count not saved', storageKey, error);
  }
}

/** Whether a tooltip has been seen less often than remote configuration allows. */
export async function getShowTooltipBasedOnASCount(
  tooltipType: keyof typeof TOOLTIP_VISIBILITY_KEY_MAP,
): Promise<boolean> {
  const { text } = firebaseService.remoteConfigGetValue(
    REMOTE_CONFIG_VARIABLES.tooltip_visibility_map,
  );
  try {
    const limits: Record<string, number> = JSON.parse(text || '{}');
    // A failing storage is dealt with in there and gives 0; the catch below is for limits that do
    // not parse.
    const count = await getTooltipVisibilityCountAs(TOOLTIP_VISIBILITY_KEY_MAP[tooltipType]);
    // A limit of 0 is kept by `??`, so that tooltip never passes.
    return count < (lookUp(limits, tooltipType) ?? DEFAULT_TOOLTIP_VISIBILITY_COUNT);
  } catch (error) {
    Logger.write('Tooltip limits not read', error);
    return false;
  }
}
