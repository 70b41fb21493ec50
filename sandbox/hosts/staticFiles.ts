import { existsSync, statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { extname, join, sep } from 'node:path';
import { gzipSync } from 'node:zlib';
import { helpCenterFile, localeFile } from '../../scripts/localeFiles';
import { decodePath } from '../http/input';
import type { Answer } from '../http/server';
import { httpRefusal } from '../world/refusal';

const root = join(__dirname, '..', '..');
const folders = {
  // The gameplay SDK asks for its pictures by their own names, which the app's bundle changes.
  '/sdk/': join(root, 'src', 'assets', 'sdk'),
  '/': join(root, 'sandbox', 'files'),
};

/** Pictures that the app shows before it has heard from the server. */
const otherNames: Record<string, string> = {
  '/promotions/Offer Lobby 4_1597672148071 (1)_1597951404736.png': '/app/banners/welcome.png',
  '/promotions/Offer 4_1597672141394 (1)_1597951451502.png': '/app/banners/deposit-bonus-10.png',
  '/beta/app/gifts/In-app-pop-up-Banner-image1.png': '/app/gifts/welcome.png',
};

const types: Record<string, string> = {
  '.json': 'application/json; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.mp3': 'audio/mpeg',
  '.apk': 'application/vnd.android.package-archive',
};

export const answerStaticFile: Answer = async ({ world, url, response }) => {
  const asked = decodePath(url.pathname);
  const path = Object.hasOwn(otherNames, asked) ? (otherNames[asked] ?? asked) : asked;
  const [, folder, table] = /^\/locales\/(helpCenter\/)?([\w-]+)\.json$/.exec(path) ?? [];
  const texts = table && (await (folder ? helpCenterFile : localeFile)(table));
  const body = table ? texts && JSON.stringify(texts) : await readFileAt(path);
  if (!body) throw httpRefusal(404, `There is no file ${path}`);

  const extension = extname(path);
  const type = types[extension] ?? 'application/octet-stream';
  // Files name pictures of this host, whose address depends on where the sandbox runs.
  const isText = extension === '.json';
  // A page that is opened again in the middle of a game shows its cards at once.
  const keeping = type.startsWith('image/') ? 'max-age=3600' : 'no-cache';
  response.writeHead(200, {
    'content-type': type,
    'cache-control': keeping,
    ...(isText && { 'content-encoding': 'gzip' }),
  });
  response.end(isText ? gzipSync(String(body).replaceAll('{static}', world.hosts.static)) : body);
};

async function readFileAt(path: string): Promise<Buffer | undefined> {
  for (const [prefix, folder] of Object.entries(folders)) {
    const file = join(folder, path.slice(prefix.length));
    if (!path.startsWith(prefix) || !file.startsWith(folder + sep)) continue;
    if (existsSync(file) && statSync(file).isFile()) return readFile(file);
  }
  return undefined;
}
