import { existsSync, statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { extname, join, sep } from 'node:path';
import { localeFile } from '../../scripts/localeFiles';
import { Refusal } from '../http/refusal';
import type { Answer } from '../http/server';

const root = join(__dirname, '..', '..');
const folders = {
  // The gameplay SDK asks for its pictures by their own names, which the app's bundle changes.
  '/sdk/': join(root, 'src', 'assets', 'sdk'),
  '/': join(root, 'sandbox', 'files'),
};

const types: Record<string, string> = {
  '.json': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.gif': 'image/gif',
  '.mp3': 'audio/mpeg',
  '.apk': 'application/vnd.android.package-archive',
};

export const answerStaticFile: Answer = async ({ url, response }) => {
  const path = decodePath(url.pathname);
  const [, table] = /^\/locales\/([\w-]+)\.json$/.exec(path) ?? [];
  const body = table ? JSON.stringify(await localeFile(table)) : await readFileAt(path);
  if (!body) throw new Refusal('404', `There is no file ${path}`, null, 404);
  const type = types[extname(path).toLowerCase()] ?? 'application/octet-stream';
  response.writeHead(200, { 'content-type': type, 'cache-control': 'no-cache' }).end(body);
};

function decodePath(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    throw new Refusal('400', 'The path cannot be read', null, 400);
  }
}

async function readFileAt(path: string): Promise<Buffer | undefined> {
  for (const [prefix, folder] of Object.entries(folders)) {
    const file = join(folder, path.slice(prefix.length));
    if (!path.startsWith(prefix) || !file.startsWith(folder + sep)) continue;
    if (existsSync(file) && statSync(file).isFile()) return readFile(file);
  }
  return undefined;
}
