import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { brand } from './brand';
import { drawingOf } from './drawings';
import { host } from './drawings/host';
import { promotions } from './drawings/promotions';

export const project = join(__dirname, '..');
const tables = join(project, 'src/ui/images');

/** Files below src/assets that the picture tables name, such as "img/logo.png". */
function namedPictures(): string[] {
  const names = readdirSync(tables)
    .filter((file) => !file.includes('.test.'))
    .map((file) => readFileSync(join(tables, file), 'utf8'))
    .flatMap((text) => [...text.matchAll(/require\('@\/assets\/(.+?)'\)/g)])
    .map((match) => match[1] ?? '');
  return [...new Set(names)].sort();
}

interface Picture {
  /** From the project's folder. */
  file: string;
  drawing: string;
}

const inFolder = (folder: string, drawings: Readonly<Record<string, string>>): Picture[] =>
  Object.entries(drawings).map(([file, drawing]) => ({ file: `${folder}/${file}`, drawing }));

export const allPictures = (): Picture[] => [
  ...namedPictures().map((file) => ({ file: `src/assets/${file}`, drawing: drawingOf(file) })),
  ...inFolder('sandbox/files', { ...host, ...promotions }),
  ...inFolder('public', brand),
];
