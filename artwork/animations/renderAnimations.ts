import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { project } from '../allPictures';
import { bare, packaged, served } from './films';
import { type Film, film } from './lottie';

const isFilm = (entry: object): entry is Film => 'layers' in entry && Array.isArray(entry.layers);

async function documents(entry: Film | Readonly<Record<string, Film>>): Promise<object> {
  if (isFilm(entry)) return film(entry);
  const named = Object.entries(entry).map(async ([name, own]) => [name, await film(own)] as const);
  return Object.fromEntries(await Promise.all(named));
}

function write(file: string, content: object) {
  const target = join(project, file);
  mkdirSync(dirname(target), { recursive: true });
  writeFileSync(target, `${JSON.stringify(content)}\n`);
}

export async function renderAnimations() {
  for (const [name, entry] of Object.entries(packaged)) {
    write(`src/assets/animations/${name}.json`, await film(entry));
  }
  for (const [path, entry] of Object.entries(served)) {
    write(`sandbox/files/${path}`, { data: await documents(entry) });
  }
  for (const [path, entry] of Object.entries(bare))
    write(`sandbox/files/${path}`, await film(entry));
}
