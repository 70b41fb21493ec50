import { element } from '../browser/element';
import { toHex } from './toHex';
import type { DownloadOrder, FoundFile, UploadFile } from './types';

// The drawn phone's disk: it lasts as long as the page.
const files = new Map<string, Blob>();

export const documentsFolder = 'documents';
export const cachesFolder = 'caches';

/** Gives the status of the server's answer; the file is whole when it is 200. */
export async function downloadFile(order: DownloadOrder): Promise<number> {
  const response = await fetch(order.url, { cache: 'no-store' });
  order.onStart?.();
  const total = Number(response.headers.get('content-length'));
  const parts: Uint8Array<ArrayBuffer>[] = [];
  let written = 0;
  const reader = response.body?.getReader();
  for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
    parts.push(part.value);
    written += part.value.length;
    // The announced length is smaller when the server compressed the file.
    order.onProgress?.(written, Math.max(total, written));
  }
  files.set(order.path, new Blob(parts, { type: response.headers.get('content-type') ?? '' }));
  return response.status;
}

export const fileExists = async (path: string): Promise<boolean> => files.has(path);

/** No other program writes here. */
export const newFilesIn = (_folder: string, _since: number): FoundFile[] => [];

/** All files go with the page. */
export const forgetDocuments = async (): Promise<void> => {};

export const deleteFile = async (path: string): Promise<void> => void files.delete(path);

export const readTextFile = async (path: string): Promise<string> => fileAt(path).text();

/** A text file that came with the app. */
export async function readAssetText(path: string): Promise<string> {
  const response = await fetch(`/${path}`);
  if (!response.ok) throw new Error(`The app has no file ${path}`);
  return response.text();
}

export async function sha256OfFile(path: string): Promise<string> {
  return toHex(await crypto.subtle.digest('SHA-256', await fileAt(path).arrayBuffer()));
}

/** The browser saves the file or shows it, as the player has set it. */
export async function openFile(path: string, type: string): Promise<void> {
  // What the player has picked themselves needs no saving.
  if (path.startsWith('blob:')) {
    window.open(path, '_blank');
    return;
  }
  const href = URL.createObjectURL(new Blob([fileAt(path)], { type }));
  element('a', { href, download: path.slice(path.lastIndexOf('/') + 1) }).click();
  setTimeout(() => URL.revokeObjectURL(href), 60_000);
}

export async function addFileToForm(
  form: FormData,
  field: string,
  file: UploadFile,
): Promise<void> {
  const content = await (await fetch(file.uri)).blob();
  form.append(field, new File([content], file.name, { type: file.type ?? content.type }));
}

function fileAt(path: string): Blob {
  const file = files.get(path);
  if (!file) throw new Error(`There is no file ${path}`);
  return file;
}
