import { analyticManager } from '@/core/analytics';
import { MIX_PANEL_CONSTANTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { tellUnsettled } from '@/utils/tellReason';
import { objectionTo, saveUser } from '../saveUser';

/** Tells the services the player's name, now and whenever it changes. */
export function tellDisplayName(displayName: string): void {
  analyticManager.CleverTapEvents.profileSet({ displayName });
  analyticManager.MixPanelEvents.setUserProperty(MIX_PANEL_CONSTANTS.Name, displayName);
}

/** Saves the name that others see. An objection stands if another name would do. */
export async function saveDisplayName(
  displayName: string,
): Promise<{ isSaved: boolean; objection?: string }> {
  const outcome = await saveUser({ displayName });
  if (outcome.is === 'done') {
    tellDisplayName(displayName);
    return { isSaved: true };
  }
  Logger.write('Error thrown from updateUserFunc ', outcome);
  const objection = objectionTo('displayName', outcome);
  if (!objection) tellUnsettled(outcome);
  return { isSaved: false, objection };
}
