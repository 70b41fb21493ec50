/*
 * Looks for a newer app version on mount and puts it into the store, where the prompt and the
 * modal pick it up. The distribution service is asked first if the user's configuration allows it,
 * with remote configuration as the fallback. Whichever source answers, the offer must pass the
 * same version test before it is dispatched.
 */
import { useEffect } from 'react';
import { appUpdateAvailable } from '@/core/actions/updateAppActions';
import { BUNDLE_VERSION } from '@/core/identity/bundleVersion';
import { Logger } from '@/core/logger';
import type { UpdateDetails } from '@/core/records/appConfig';
import { readDeviceInfo } from '@/platform/device';
import { checkForAppUpdate } from '@/platform/packageInstaller';
import { useAppDispatch, useAppSelector } from '@/store';
import { withoutQuery } from './apkFile';
import {
  getFirebaseCurrentVersionUpdateDetails,
  getValidUpdateDetails,
} from './updateVersionHelpers';

/** Asks the distribution service, when it may be asked, and otherwise remote configuration. */
async function findUpdate(mayAskService: boolean): Promise<UpdateDetails | undefined> {
  const { appVersion } = await readDeviceInfo();
  if (mayAskService) {
    try {
      const found = await checkForAppUpdate();
      // Shortened for the log only; the details passed on keep the full address, since a signed
      // link does not work without its query.
      const downloadUrl = withoutQuery(found.downloadUrl);
      Logger.write('Found new update', { ...found, downloadUrl });
      return getValidUpdateDetails(appVersion, found);
    } catch (error) {
      // No return here: an error from the service leads on to remote configuration.
      Logger.write('The distribution service offers no update', error);
    }
  }
  return getFirebaseCurrentVersionUpdateDetails(appVersion);
}

function isNewer({ versionCode }: UpdateDetails): boolean {
  // The offer's version code is measured against the bundle version, not the app version. With
  // bundle 454 a code of 500 passes and 454 does not; nor does the -1 that stands in for an absent
  // code.
  const isCompatible = versionCode > Number(BUNDLE_VERSION);
  Logger.write(
    isCompatible
      ? 'Update is compatible'
      : `Update is not compatible, Got version ${versionCode} but having version ${BUNDLE_VERSION} was installed`,
  );
  return isCompatible;
}

/** Puts a newer version of the app into the store, if there is one. */
export function useUpdateCheck(): void {
  const dispatch = useAppDispatch();
  const mayAskService = useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.appUpdateConfigForUser?.canShowAppUpdateModal,
  );
  // The permission counts as false until the configuration is in the store, so the check may run
  // once without the service and again when the value turns true.
  useEffect(() => {
    findUpdate(mayAskService)
      .then((update) => {
        if (update && isNewer(update)) void dispatch(appUpdateAvailable(update));
      })
      .catch((error) => Logger.write('Update check failed', error));
  }, [mayAskService, dispatch]);
}
