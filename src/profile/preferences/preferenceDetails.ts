/*
 * Works out which preferences are in effect from the stored choices and the phone's calendar
 * permissions, and names the preferences that this build flavor offers.
 */
import { AppFlavor } from '@/constants/appIdentity';
import {
  APP_PREFERENCES,
  CASH_APP_PREFERENCES_DETAILS,
  PRACTICE_APP_PREFERENCES_DETAILS,
  type PreferencesMap,
} from '@/constants/preferences';
import { Logger } from '@/core/logger';
import ResourceController from '@/locale';
import { buildConfig } from '@/platform/build';
import { CalendarReadPermissionCheck, CalendarWritePermissionCheck } from '@/utils/permissions';

/** Reminders go to the calendar unless the player has switched them off or the phone forbids it. */
export async function getPreferencesMapUpdated(
  preferencesMap?: PreferencesMap | null,
): Promise<PreferencesMap | undefined> {
  // Lets the caller tell a missing map from an empty one, in which nothing has been decided yet.
  if (!preferencesMap) return undefined;
  try {
    const permissions = await Promise.all([
      CalendarWritePermissionCheck(),
      CalendarReadPermissionCheck(),
    ]);
    // Only an absent choice falls back to true. With both permissions `{}` gives true and a stored
    // false stays false; a stored true without the write permission gives false.
    const isWanted = preferencesMap[APP_PREFERENCES.calendarPreference] ?? true;
    return { ...preferencesMap, calendarPreference: isWanted && permissions.every(Boolean) };
  } catch (error) {
    Logger.write('Error inside getPreferencesMapUpdated function', error);
    // When a check fails the stored choices are passed on as they are, so an undecided one stays
    // absent.
    return { ...preferencesMap };
  }
}

export const getAppPreferencesDetails = () =>
  buildConfig.FLAVOR === AppFlavor.cash
    ? CASH_APP_PREFERENCES_DETAILS
    : PRACTICE_APP_PREFERENCES_DETAILS;

export const getPreferencesTabDetailsText = (): string =>
  Object.values(getAppPreferencesDetails())
    .map(({ title }) => ResourceController.get(title))
    .join(', ');
