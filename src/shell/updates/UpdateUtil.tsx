import { setUpdateAppModalVisibility } from '@/core/actions/updateAppActions';
import { Logger } from '@/core/logger';
import { serverNow } from '@/foundation/serverClock';
import { useAppDispatch, useAppSelector } from '@/store';
import { UpdateModal } from './UpdateModal';
import { setUpdateLaterClicked } from './updateLaterStorage';
import { UPDATE_UTIL_PARENT_COMPONENT } from './updateParents';
import { getFirebaseApkUrl } from './updateVersionHelpers';
import { useApkInstaller } from './useApkInstaller';
import { useUpdateCheck } from './useUpdateCheck';
import { useUpdatePrompt } from './useUpdatePrompt';

const { appStack, authStack } = UPDATE_UTIL_PARENT_COMPONENT;

interface UpdateUtilProps {
  /** In front of the login, an update is asked for because this version may no longer log in. */
  parent: typeof appStack | typeof authStack;
}

/** Finds newer versions of the app, asks the player to install them, and does it. */
export function UpdateUtil({ parent }: UpdateUtilProps) {
  const dispatch = useAppDispatch();
  const { updateDetails, updateModalState } = useAppSelector((state) => state.updateAppReducer);
  const isAtLogin = parent === authStack;
  const address = updateDetails.downloadUrl || (isAtLogin ? getFirebaseApkUrl() : '');
  useUpdateCheck();
  const { progress, isDownloading, install } = useApkInstaller(address, updateDetails.versionName);

  const putOff = () => {
    Logger.write('Update was ignored by user');
    void dispatch(setUpdateAppModalVisibility({ showUpdateModal: false }));
    setUpdateLaterClicked(`${serverNow()}`).catch((error) =>
      Logger.write('Later time not stored', error),
    );
  };
  return (
    <>
      {isAtLogin ? null : <Prompter />}
      <UpdateModal
        isVisible={updateModalState.showUpdateModal}
        isMandatory={updateDetails.isMandatoryUpdate || isAtLogin}
        isDownloading={isDownloading}
        progress={progress}
        handleLater={putOff}
        handleInstall={install}
      />
    </>
  );
}

/** Looks at the player's tables, which the store knows only once they are in. */
function Prompter() {
  useUpdatePrompt();
  return null;
}
