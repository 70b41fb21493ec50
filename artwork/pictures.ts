import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

export const project = join(__dirname, '..');
const tables = join(project, 'src/ui/images');

/** Files below src/assets that the picture tables name, such as "img/logo.png". */
export function namedPictures(): string[] {
  const names = readdirSync(tables)
    .filter((file) => !file.includes('.test.'))
    .map((file) => readFileSync(join(tables, file), 'utf8'))
    .flatMap((text) => [...text.matchAll(/require\('@\/assets\/(.+?)'\)/g)])
    .map((match) => match[1] ?? '');
  return [...new Set(names)].sort();
}
