/*
 * Once the config allows it, compares the app's version with the demanded script and syncs only if
 * the script is not too old. A script that is too old is left to CodePushModal, which makes the
 * same comparison.
 */
import { useEffect } from 'react';
import { Logger } from '@/core/logger';
import { gressoClient, gressoFeatures } from '@/core/services/gressoClient';
import { readDeviceInfo } from '@/platform/device';
import { syncScript } from '@/platform/scriptUpdates';
import { useAppSelector } from '@/store';
import { isScriptTooOld } from '../updates/mandatoryScript';

/** Fetches a newer script for the next start, unless it is demanded at once: the lobby sees to that. */
export function useScriptSync(): void {
  const { appUpdateConfigForUser, mandatoryCodepushVersion: demanded } = useAppSelector(
    (state) => state.appConfigReducer.appConfig,
  );
  const maySync = !!appUpdateConfigForUser?.canSyncCodepush;
  useEffect(() => {
    if (!maySync) return;
    const sync = async () => {
      const { appVersion } = await readDeviceInfo();
      if (!isScriptTooOld(demanded, appVersion)) await syncScript();
    };
    // Catches a failure to read the device as well as one of the sync, so neither is left as an
    // unhandled rejection.
    sync().catch((error) => {
      gressoClient.trackCodepushErrorInstance(gressoFeatures.codepushSyncFail);
      Logger.write('Error on codepush sync', error);
    });
  }, [maySync, demanded]);
}
