import { AppFlavor } from '@/constants/appIdentity';
import { OLD_APP_LOGIN_ERROR_CODE } from '@/constants/serverCodes';
import { setUpdateAppModalVisibility } from '@/core/actions/updateAppActions';
import { buildConfig } from '@/platform/build';
import { store } from '@/store';

/** Offers the newer version where a login was refused for the app's age. Tells whether it shows. */
export function offerUpdateAfter(refusal: unknown): boolean {
  const isTooOld =
    Array.isArray(refusal) && refusal.some((error) => error?.code === OLD_APP_LOGIN_ERROR_CODE);
  if (isTooOld) void store.dispatch(setUpdateAppModalVisibility({ showUpdateModal: true }));
  return isTooOld && buildConfig.FLAVOR === AppFlavor.cash;
}
