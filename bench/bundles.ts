import { readdirSync, readFileSync, statSync } from 'node:fs';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { buildBundle } from '../scripts/bundle';
import { emptyApp } from './emptyApp';
import type { Figure } from './figure';

export async function measureBundles(): Promise<Figure[]> {
  const web = await buildBundle('web');
  const android = codeOf(await buildBundle('android'), '.hbc');
  const empty = codeOf(await emptyApp());
  return [
    {
      name: 'Browser, code of the login screen',
      value: size(startOf(web)),
      yardstick: `empty app ${size(empty)}`,
    },
    { name: 'Browser, code of the lobby', value: size(lobbyOf(web)) },
    { name: 'Browser, all parts', value: size(codeOf(web)) },
    { name: 'Android, all code', value: size(android) },
  ];
}

/** What the page itself asks for; the rest comes when a screen needs it. */
function startOf(folder: string): Buffer {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="(\/_expo\/[^"]+)"/g)];
  return Buffer.concat(scripts.map(([, path = '']) => readFileSync(join(folder, path))));
}

/** What is fetched at the login, on top of the login's own code. A feature's screens come later. */
function lobbyOf(folder: string): Buffer {
  const scripts = join(folder, '_expo/static/js/web');
  const lobby = readdirSync(scripts).find((file) => file.startsWith('signedInApp-'));
  if (!lobby) throw new Error('The bundle has no part for the lobby');
  return readFileSync(join(scripts, lobby));
}

function codeOf(folder: string, type = '.js'): Buffer {
  const code: Buffer[] = [];
  for (const entry of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    const path = join(folder, entry);
    if (extname(path) === type && statSync(path).isFile()) {
      code.push(readFileSync(path));
    }
  }
  return Buffer.concat(code);
}

function size(code: Buffer): string {
  const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`;
  return `${kilobytes(code.length)}, ${kilobytes(gzipSync(code).length)} compressed`;
}
