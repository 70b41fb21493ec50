/*
 * Loads the player's settings when a table is shown and saves the device settings when they
 * change. Sound and vibration come from device storage and are copied into the store, while the
 * game server's settings are asked for over the engine bus. Saving goes to storage and store
 * together, so both hold the same values unless a write fails.
 */
import { useEffect } from 'react';
import { storage } from '@/platform/storage';
import { EM_EVENTS, engineBus } from '../../../engine/eventBus';
import { Logger } from '../../../foundation/logger';
import { useCurrentTable, useSdkSelector } from '../../../store/hooks';
import type { GameplaySystemSettings } from '../../../store/records/table';
import { getGamePlaySystemSettings } from '../../../store/selectors/tables';
import { setGameplaySystemSettings } from '../../../store/uiGamePlayActions';

const SYSTEM_SETTINGS = ['soundEnabled', 'vibrateEnabledByUser'] as const;

/** Takes up what the player has chosen before: on this device, and at this table's game server. */
export function useGameplaySettings() {
  useEffect(() => {
    for (const name of SYSTEM_SETTINGS) void loadSetting(name);
  }, []);

  const WSUrl = useCurrentTable((table) => table.WSUrl);
  const isKnown = useSdkSelector((state) => !!state.gamePlayRoomReducer.settings[WSUrl]);
  useEffect(() => {
    // Settings already in the store for this server are not asked for again, so tables that share
    // a WSUrl share the answer.
    if (!WSUrl || isKnown) return;
    engineBus.emit(EM_EVENTS.processRoomRequest, { requestType: 'requestGetMySettings', WSUrl });
  }, [WSUrl, isKnown]);
}

async function loadSetting(name: keyof GameplaySystemSettings) {
  try {
    const stored = await storage.getItem(name);
    // The current settings are read after the await, because both names load at the same time and
    // an earlier copy would undo what the other load has set. With nothing stored the setting is
    // on; otherwise only the text 'true' turns it on.
    const settings = { ...getGamePlaySystemSettings(), [name]: !stored || stored === 'true' };
    setGameplaySystemSettings(settings);
  } catch (error) {
    Logger.write('A setting could not be read', name, error);
  }
}

/** Both are kept, whichever has changed. */
export function saveSystemSettings(settings: GameplaySystemSettings) {
  for (const name of SYSTEM_SETTINGS) {
    storage
      .setItem(name, `${settings[name]}`)
      .catch((error) => Logger.write('A setting could not be kept', name, error));
  }
  // The store does not wait for the writes, so a failed one is logged and the choice still holds
  // until the app restarts.
  setGameplaySystemSettings(settings);
}
