import { CryptoDigestAlgorithm, digest } from 'expo-crypto';
import { Directory, File, FileMode, Paths } from 'expo-file-system';
import { createDownloadResumable } from 'expo-file-system/legacy';
import { startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { mimeTypeOf } from './mimeType';
import { toHex } from './toHex';
import type { DownloadOrder, FoundFile, UploadFile } from './types';

const withoutSlash = (uri: string) => uri.replace(/\/$/, '');
const mayRead = 1;

export const documentsFolder = withoutSlash(Paths.document.uri);
/** The system may empty it at any time. */
export const cachesFolder = withoutSlash(Paths.cache.uri);

/** Gives the status of the server's answer; the file is whole when it is 200. */
export async function downloadFile(order: DownloadOrder): Promise<number> {
  order.onStart?.();
  // The library's newer interface keeps the status to itself.
  const download = createDownloadResumable(order.url, order.path, {}, (progress) =>
    order.onProgress?.(progress.totalBytesWritten, progress.totalBytesExpectedToWrite),
  );
  const result = await download.downloadAsync();
  if (!result) throw new Error('The download was cancelled');
  return result.status;
}

export const fileExists = async (path: string): Promise<boolean> => new File(path).exists;

/** What has been written into a folder of the caches since a moment. */
export function newFilesIn(folder: string, since: number): FoundFile[] {
  const place = new Directory(Paths.cache, folder);
  const files = place.exists ? place.list().filter((entry) => entry instanceof File) : [];
  return files
    .filter(({ size, lastModified }) => size > 0 && (lastModified ?? 0) >= since)
    .map(({ uri, name, size }) => ({ uri, name, size }));
}

/** Here the libraries leave what the player has photographed, picked and made smaller. */
const pictureFolders = ['ImagePicker', 'DocumentPicker', 'ImageManipulator'];

/** Deletes the copies of the player's documents, and the statements that they have opened. */
export async function forgetDocuments(): Promise<void> {
  for (const entry of new Directory(Paths.cache).list()) {
    if (pictureFolders.includes(entry.name) || entry.name.endsWith('.pdf')) entry.delete();
  }
}

export async function deleteFile(path: string): Promise<void> {
  const file = new File(path);
  if (file.exists) file.delete();
}

export const readTextFile = (path: string): Promise<string> => new File(path).text();

/** A text file that came with the app. */
export const readAssetText = (path: string): Promise<string> => new File(`asset:///${path}`).text();

const partSize = 4 * 1024 * 1024;

/** Part by part: the library needs twice a file's size at once, more than a cheap phone has for a package. */
function readBytes(path: string): Uint8Array<ArrayBuffer> {
  const file = new File(path).open(FileMode.ReadOnly);
  try {
    const bytes = new Uint8Array(file.size ?? 0);
    for (let at = 0; at < bytes.length; at += partSize) bytes.set(file.readBytes(partSize), at);
    return bytes;
  } finally {
    file.close();
  }
}

export const sha256OfFile = async (path: string): Promise<string> =>
  toHex(await digest(CryptoDigestAlgorithm.SHA256, readBytes(path)));

/** Shows the file in another app, which the player chooses. */
export async function openFile(path: string, type: string): Promise<void> {
  try {
    const data = new File(path).contentUri;
    await startActivityAsync('android.intent.action.VIEW', { data, type, flags: mayRead });
  } catch {
    const kind = type.slice(type.indexOf('/') + 1);
    await Linking.openURL(`market://search?c=apps&q=${encodeURIComponent(kind)}`);
  }
}

/** The file is read once the form is sent. */
export async function addFileToForm(
  form: FormData,
  field: string,
  file: UploadFile,
): Promise<void> {
  const { uri, name, type } = file;
  const part = { uri, name, type: type || mimeTypeOf(name) };
  form.append(field, part as unknown as Blob);
}
