import type { UpdateDetails } from '@/core/records/appConfig';
import { readRemoteJson, readRemoteNumber } from '@/core/remoteConfig';
import { lookUp } from '@/foundation/lookUp';
import { serverNow } from '@/foundation/serverClock';
import { buildConfig } from '@/platform/build';
import { originBehind } from './apkFile';

/**
 * How far an offered version is ahead, in tenths of its major version; what a newer major version
 * left behind is not counted. Versions without a number have no distance.
 */
export function getVersionDiff(installed: string, offered: string): number {
  const from = Number.parseFloat(installed);
  const to = Number.parseFloat(offered);
  const major = Math.trunc(to);
  return Math.trunc(to * 10 - (Math.trunc(from) === major ? from : major) * 10);
}

const isTooFarBehind = (installed: string, offered: string): boolean =>
  getVersionDiff(installed, offered) >= readRemoteNumber('app_version_skips_before_mandatory');

/** Where the package of this build lies on the static host. */
export function getFirebaseApkUrl(): string {
  const paths = readRemoteJson('app_update_urls');
  const path = lookUp(paths, buildConfig.BUILD_TYPE) ?? lookUp(paths, 'default') ?? '';
  return `https://${new URL(buildConfig.hosts.static).host}${path}`;
}

/** What remote configuration offers to the installed version. */
export function getFirebaseCurrentVersionUpdateDetails(
  installed: string,
): UpdateDetails | undefined {
  const offer = lookUp(readRemoteJson('app_version_update_config'), installed);
  if (!offer) return undefined;
  const { versionName = '', versionCode = -1, releaseNotes = '', releaseNotesUrl = '' } = offer;
  return {
    versionName,
    versionCode,
    releaseNotes,
    releaseNotesUrl,
    isMandatoryUpdate: isTooFarBehind(installed, versionName),
    downloadUrl: getFirebaseApkUrl(),
  };
}

/** A signed link to one of our hosts says under "se" until when it may be used. */
function isLinkValid(address: string): boolean {
  try {
    const url = new URL(address);
    originBehind(url);
    return Date.parse(url.searchParams.get('se') ?? '') > serverNow();
  } catch {
    return false;
  }
}

/** Settles the address and the urgency of an update that the distribution service found. */
export const getValidUpdateDetails = (installed: string, found: UpdateDetails): UpdateDetails => ({
  ...found,
  isMandatoryUpdate: found.isMandatoryUpdate || isTooFarBehind(installed, found.versionName),
  downloadUrl: isLinkValid(found.downloadUrl) ? found.downloadUrl : getFirebaseApkUrl(),
});
