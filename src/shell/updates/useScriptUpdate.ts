/*
 * Fetches a newer script, installs it and keeps the player informed through progress, toasts and
 * analytics. A downloaded script is remembered in a ref for as long as the component is mounted,
 * so a later call installs it without fetching it again. Failures are handled here and end in a
 * request to try again.
 */
import { useRef, useState } from 'react';
import { TOAST_DURATIONS } from '@/constants/timing';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { gressoClient, gressoFeatures } from '@/core/services/gressoClient';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import {
  checkForScriptUpdate,
  type DownloadedScript,
  type ScriptUpdate,
} from '@/platform/scriptUpdates';
import { getIsInGameplay } from '@/store/selectors';
import { useOneAtATime } from '@/utils/useOneAtATime';

type ScriptFeature = Parameters<typeof gressoClient.trackCodepushErrorInstance>[0];

const recordAction = (action: string) =>
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.CodepushMandatoryUpdate, {
    action,
  });

function askToRetry(action: string): void {
  ToastMessage({
    message: ResourceController.get('CodePushModal.RetryUpdate'),
    duration: TOAST_DURATIONS.LONG,
  });
  recordAction(action);
}

/**
 * The action names the step for analytics, the feature is counted as an error, and the text goes
 * to the log with the error itself.
 */
function reportFailure(action: string, feature: ScriptFeature, text: string, error: unknown): void {
  askToRetry(action);
  gressoClient.trackCodepushErrorInstance(feature);
  Logger.write(text, error);
}

async function installAgain(script: DownloadedScript): Promise<void> {
  try {
    await script.install();
  } catch (error) {
    const text = 'Error in installButtonClick';
    reportFailure('UpdateRollback', gressoFeatures.codepushInstallFail, text, error);
  }
}

/** Fetches the newest script and restarts the app with it. */
export function useScriptUpdate() {
  const [isUpdating, setIsUpdating] = useState(false);
  const [progress, setProgress] = useState(0);
  // Filled only once a download has completed. After a failed download it is still empty and the
  // next call starts from the check; after a failed install, or one held back by a table, the next
  // call goes to installAgain.
  const downloaded = useRef<DownloadedScript>(undefined);

  const fetchAndInstall = async () => {
    let update: ScriptUpdate | null;
    try {
      update = await checkForScriptUpdate();
    } catch (error) {
      const text = 'Error in checkUpdates while doing checkForUpdate';
      reportFailure('CheckForUpdateFailed', gressoFeatures.codepushCheckForUpdateFail, text, error);
      return;
    }
    // No update is not an error, so nothing is logged or counted as one, but the player is still
    // asked to retry.
    if (!update) {
      askToRetry('UpdateUnavailable');
      return;
    }
    try {
      // The share runs from 0 to 1 and progress in percent: 0.25 becomes 25. The script is stored
      // before the table is looked at, so returning below does not lose it.
      downloaded.current = await update.download((share) => setProgress(share * 100));
      // A join that was under way has brought the player to a table. The lobby asks again after it.
      if (getIsInGameplay()) return;
      await downloaded.current.install();
      recordAction('UpdateSuccessful');
    } catch (error) {
      const text = 'Error in checkUpdates while doing install or download';
      reportFailure('UpdateRollback', gressoFeatures.codepushDownloadInstallFail, text, error);
    }
  };

  const update = useOneAtATime(async () => {
    if (downloaded.current) {
      await installAgain(downloaded.current);
    } else {
      setIsUpdating(true);
      await fetchAndInstall();
      // Reached after failures too, because fetchAndInstall catches them itself; otherwise the
      // screen would stay in its updating state.
      setIsUpdating(false);
      setProgress(0);
    }
  });

  return { isUpdating, progress, update };
}
