import { UPDATE_USER_ERRORS } from '@/constants/serverCodes';
import { analyticManager } from '@/core/analytics';
import { MIX_PANEL_CONSTANTS } from '@/core/analytics/events';
import { firstError } from '@/core/api/firstError';
import { updateUser } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { store } from '@/store';

/** Tells the services the player's name, now and whenever it changes. */
export function tellDisplayName(displayName: string): void {
  analyticManager.CleverTapEvents.profileSet({ displayName });
  analyticManager.MixPanelEvents.setUserProperty(MIX_PANEL_CONSTANTS.Name, displayName);
}

/** Saves the name that others see. A refusal has a reason if another name would do. */
export async function saveDisplayName(
  displayName: string,
): Promise<{ isSaved: boolean; reason: string }> {
  try {
    const { status } = await store.dispatch(updateUser({ displayName }));
    if (!status?.success) return { isSaved: false, reason: '' };
  } catch (failure) {
    Logger.write('Error thrown from updateUserFunc ', failure);
    const { code = '', message = '' } = firstError(failure) ?? {};
    const isAboutName = UPDATE_USER_ERRORS.displayNameErrorCodes.includes(code);
    return { isSaved: false, reason: isAboutName ? message : '' };
  }
  tellDisplayName(displayName);
  return { isSaved: true, reason: '' };
}
