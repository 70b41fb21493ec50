/*
 * Takes an app package from its address to the system's installer and tells the player when that
 * fails. A press on install downloads the file, checks it and hands it over; once a download has
 * finished, a further press goes straight to the check. The progress state decides between the two
 * ways, so it has to fall back to 0 whenever the file is gone. A ref holds the address in force,
 * by which a download that outlives its offer is recognised.
 */
import { useEffect, useRef, useState } from 'react';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_PROPERTIES } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import { readDeviceInfo } from '@/platform/device';
import { deleteFile, fileExists } from '@/platform/files';
import { installAppUpdate } from '@/platform/packageInstaller';
import { APK_PATH, checkApk, downloadApk, withoutQuery } from './apkFile';
import { removeUpdateLaterClicked } from './updateLaterStorage';

const TOAST_MS = 6000;
const FAILURES = {
  download: 'An unknown error occoured while downloading. Please contact support!',
  install: 'An unknown error occoured while installing update. Please contact support!',
} as const;

const tell = (message: string) => ToastMessage({ message, duration: TOAST_MS });

/**
 * Never rejects: each failure ends in a log line and a toast, so the caller can go on to look at
 * whether the file is still there.
 */
async function installDownloaded(address: string, toVersion: string): Promise<void> {
  try {
    if (!(await fileExists(APK_PATH))) {
      Logger.write('Update file missing', APK_PATH, withoutQuery(address));
      tell(FAILURES.install);
      return;
    }
    // Has to come before the installer is called. On a mismatch it deletes the file and throws,
    // which skips the event below as well.
    await checkApk(address);
    const { appVersion } = await readDeviceInfo();
    const { fromVersion, toVersion: to } = ANALYTIC_EVENTS_PROPERTIES.CleverTap;
    // Sent before the installer runs, so it counts attempts and not finished installs.
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.updateInstall, {
      [fromVersion]: appVersion,
      [to]: toVersion,
    });
    await installAppUpdate(APK_PATH);
  } catch (error) {
    Logger.write('Update not installed', error);
    tell(FAILURES.install);
  }
}

/** Downloads the package at an address and has it installed; one that is there is not fetched again. */
export function useApkInstaller(address: string, toVersion: string) {
  const [progress, setProgress] = useState(0);
  const [isDownloading, setIsDownloading] = useState(false);

  const wanted = useRef('');
  // A package left from another address or an earlier run must not be taken for this one, so each
  // new address starts with an empty place and progress at 0. The cleanup empties the ref, which
  // makes a download still running after unmount end silently.
  useEffect(() => {
    wanted.current = address;
    setProgress(0);
    setIsDownloading(false);
    deleteFile(APK_PATH).catch((error) => Logger.write('Old update not deleted', error));
    return () => {
      wanted.current = '';
    };
  }, [address]);

  const installFile = async () => {
    await installDownloaded(address, toVersion);
    // What was lost, or was not the right package, has to be fetched again.
    if (!(await fileExists(APK_PATH))) setProgress(0);
  };

  const download = async () => {
    setProgress(0);
    setIsDownloading(true);
    Logger.write('Starting download');
    // Holds either the status of the answer or the error thrown, so that one comparison with 200
    // below covers both kinds of failure.
    let result: unknown;
    try {
      result = await downloadApk(address, (percent) => {
        // Without this test a download for an earlier address would move the bar of the present
        // one.
        if (wanted.current === address) setProgress(percent);
      });
    } catch (error) {
      result = error;
    }
    // A newer update has been offered meanwhile, or nobody waits any more.
    if (wanted.current !== address) return;
    setIsDownloading(false);
    if (result !== 200) {
      setProgress(0);
      Logger.write('Update file download failed', result);
      tell(FAILURES.download);
      return;
    }
    setProgress(100);
    Logger.write('Attempting to install update');
    await installFile();
  };

  const install = () => {
    Logger.write('Install btn clicked');
    if (progress === 100) {
      Logger.write('Update was downloaded already');
      void installFile();
    } else {
      void download();
    }
    // Choosing to install ends the earlier "later", whether or not the install succeeds.
    removeUpdateLaterClicked().catch((error) => Logger.write('Later time not removed', error));
  };

  return { progress, isDownloading, install };
}
