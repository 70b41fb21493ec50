/*
 * Keeps the preference map as JSON under one storage key; failures to read or write are logged and
 * not thrown.
 */
import type { PreferencesMap } from '@/constants/preferences';
import { Logger } from '@/core/logger';
import { storage } from '@/platform/storage';

const KEY = 'PREFERENCES_MAP_AS';

/** A preference that is absent has not been decided. */
export async function getASPreferencesMap(): Promise<PreferencesMap> {
  try {
    const stored: unknown = JSON.parse((await storage.getItem(KEY)) ?? '{}');
    // Valid JSON can still be `null` or a number, and either is read as an empty map.
    return typeof stored === 'object' && stored !== null ? stored : {};
  } catch (error) {
    Logger.write('Preferences not read', error);
    return {};
  }
}

/**
 * Replaces the whole map, so the caller has to include the entries it wants to keep.
 */
export async function setASPreferencesMap(preferences: PreferencesMap): Promise<void> {
  try {
    await storage.setItem(KEY, JSON.stringify(preferences));
  } catch (error) {
    Logger.write('Preferences not stored', error);
  }
}
