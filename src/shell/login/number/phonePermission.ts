import { AppFlavor } from '@/constants/appIdentity';
import { Logger } from '@/core/logger';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { buildConfig } from '@/platform/build';
import { askForPhoneCalls, PhoneCallPermissionCheck } from '@/utils/permissions';
import { reportToProduct } from '../report';

let hasBeenRefused = false;

/**
 * The cash app may insist on the phone's state before a login. Asks once for each time that the
 * player wants to go on, and tells whether they may. A phone that cannot ask keeps nobody out.
 */
export async function passPhonePermission(): Promise<boolean> {
  const isWanted =
    buildConfig.FLAVOR === AppFlavor.cash && readRemoteBoolean('enable_phone_permission');
  if (!isWanted || (await PhoneCallPermissionCheck())) return true;
  if (hasBeenRefused) reportToProduct('PhonePermissionPopUpSeen');
  try {
    hasBeenRefused = !(await askForPhoneCalls());
    return !hasBeenRefused;
  } catch (error) {
    Logger.write('Phone permission not asked for', error);
    return true;
  }
}
