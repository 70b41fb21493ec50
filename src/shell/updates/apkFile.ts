import { httpRequest } from '@/core/http/httpRequest';
import { buildConfig } from '@/platform/build';
import { deleteFile, documentsFolder, downloadFile, sha256OfFile } from '@/platform/files';

/** In the app's own folder, where no other app can put another file in its place. */
export const APK_PATH = `${documentsFolder}/update.apk`;

/**
 * The host of ours behind a package's address. Addresses come from outside, and what they lead to gets
 * installed, so no other host counts and none is asked without encryption.
 */
export function originBehind({ protocol, host }: URL): string {
  const { static: files, cdn, app } = buildConfig.hosts;
  const origin = [files, cdn, app].find((own) => new URL(own).host === host);
  if (protocol !== 'https:' || !origin) throw new Error('Packages do not come from there');
  return origin;
}

/** Gives the status of the server's answer. */
export async function downloadApk(
  address: string,
  onProgress: (percent: number) => void,
): Promise<number> {
  const url = new URL(address);
  // The sandbox serves its files without encryption, on this machine alone.
  const source = originBehind(url) + url.pathname + url.search;
  let reported = 0;
  return downloadFile({
    url: source,
    path: APK_PATH,
    onProgress: (written, total) => {
      const percent = total > 0 ? Math.min(Math.floor((written * 100) / total), 100) : 0;
      if (percent > reported) onProgress(percent);
      reported = Math.max(reported, percent);
    },
  });
}

/** An address may name the package's checksum behind "#sha256="; otherwise it lies beside the package. */
async function readChecksum(address: string): Promise<string> {
  const url = new URL(address);
  const named = new URLSearchParams(url.hash.slice(1)).get('sha256');
  if (named) return named;
  const beside = { baseURL: originBehind(url), url: `${url.pathname}.json` };
  return (await httpRequest<{ sha256: string }>(beside)).data.sha256;
}

/**
 * Fails unless this is the package that was offered. The system itself refuses one that is signed by
 * anybody else than the installed app.
 */
export async function checkApk(address: string): Promise<void> {
  const expected = await readChecksum(address);
  if ((await sha256OfFile(APK_PATH)) === expected.toLowerCase()) return;
  await deleteFile(APK_PATH);
  throw new Error('The package is not the one that was offered');
}

/** An address as logs may show it: the query of a signed link is a key. */
export const withoutQuery = (address: string): string => address.split(/[?#]/, 1)[0] ?? '';
