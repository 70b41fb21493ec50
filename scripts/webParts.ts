import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { REQUEST_HEADERS } from '../src/core/api/headers';

export interface Module {
  id: number;
  code: string;
  /** Needed before the module can run. */
  needs: number[];
  /** Fetched by import() when the module asks for it. */
  asksFor: number[];
}

const address = '/_expo/static/js/web';

/** The way from the first screen to the lobby, each part asked for by the one before. */
const lobbyParts = ['backstage', 'signedInApp', 'signedIn'];

/**
 * The bundler puts all that two parts of the app share into one file, and has the page load it first:
 * the login screen would wait for code of the lobby. Here the page starts with its own code alone, and
 * each part brings what it needs and nobody before it has brought.
 */
export function arrangeParts(exported: string): void {
  const folder = join(exported, address);
  const files = readdirSync(folder).filter((file) => file.endsWith('.js'));
  const texts = new Map(files.map((file) => [file, readFileSync(join(folder, file), 'utf8')]));
  const [runtime] = files.filter((file) => file.startsWith('__expo-metro-runtime'));
  // Only an app of several parts has one.
  if (!runtime) return;

  const starter = [...texts].find(([, text]) => /^__r\(/m.test(text));
  if (!starter) throw new Error('The bundle has no file that starts the app');
  const modules = new Map([...texts.values()].flatMap(readModules).map((one) => [one.id, one]));
  const start = new Set(readModules(starter[1]).map(({ id }) => id));
  const parts = planParts(modules, start);

  const build = createHash('md5')
    .update([...texts.values()].join(''))
    .digest('hex');
  const names = new Map([...texts.values()].flatMap(readPartNames));
  const fileOf = (id: number) => `${names.get(id) ?? 'part'}-${id}-${build}.js`;
  const write = (ids: Iterable<number>) =>
    withTinyIcons(
      [...ids].map((id) => withAddresses(modules.get(id) as Module, fileOf)).join('\n'),
      exported,
    );

  for (const file of files) rmSync(join(folder, file));
  for (const [id, part] of parts) writeFileSync(join(folder, fileOf(id)), write(part));
  const startFile = `start-${build}.js`;
  const calls = starter[1].match(/^__r\(.*$/gm) ?? [];
  const startText = [texts.get(runtime)?.replace(/^\/\/# .*$/gm, ''), write(start), ...calls];
  writeFileSync(join(folder, startFile), startText.join('\n'));

  const page = join(exported, 'index.html');
  const tags = new RegExp(`(<script src="${address}/[^>]*></script>\\s*)+`);
  const toLobby = [...parts.keys()].filter((id) => lobbyParts.includes(names.get(id) ?? ''));
  const tag = `${fetchAhead(toLobby.map(fileOf))}
    <script src="${address}/${startFile}" defer></script>`;
  writeFileSync(page, readFileSync(page, 'utf8').replace(tags, tag));
}

const TINY_BYTES = 300;

/** Arrows and the like weigh less than asking for them. They come with the code that draws them. */
const withTinyIcons = (code: string, exported: string) =>
  code.replace(/"(\/assets\/[^"]+\.png)"/g, (address, path: string) => {
    const icon = readFileSync(join(exported, path));
    return icon.length > TINY_BYTES
      ? address
      : `"data:image/png;base64,${icon.toString('base64')}"`;
  });

/** Whoever has a session goes on to the lobby: its parts are on their way before anything asks for them. */
const fetchAhead = (files: string[]) => `<script>
      if (document.cookie.includes('${REQUEST_HEADERS.sessionId}='))
        for (const file of ${JSON.stringify(files)}) {
          const link = { rel: 'preload', as: 'script', fetchPriority: 'low', href: '${address}/' + file };
          document.head.append(Object.assign(document.createElement('link'), link));
        }
    </script>`;

type Modules = ReadonlyMap<number, Module>;

/** What each part holds, by the module that import() names. */
export function planParts(modules: Modules, start: Set<number>) {
  const parts = gatherParts(modules, start);
  const present = findPresent(modules, start, parts);
  return new Map(
    [...parts].map(([root, ids]) => [root, [...ids].filter((id) => !present.get(root)?.has(id))]),
  );
}

const idsOf = (modules: Modules, ids: Iterable<number>, field: 'needs' | 'asksFor') =>
  [...ids].flatMap((id) => modules.get(id)?.[field] ?? []);

/** Every part with all that it needs beside the start. */
function gatherParts(modules: Modules, start: Set<number>) {
  const parts = new Map<number, Set<number>>();
  const waiting = idsOf(modules, start, 'asksFor');
  for (const root of waiting) {
    if (start.has(root) || parts.has(root)) continue;
    const found = new Set([root]);
    for (const id of found) {
      for (const need of idsOf(modules, [id], 'needs')) if (!start.has(need)) found.add(need);
    }
    parts.set(root, found);
    waiting.push(...idsOf(modules, found, 'asksFor'));
  }
  return parts;
}

/** What is certain to be there when a part arrives, whichever way the player came. */
function findPresent(modules: Modules, start: Set<number>, parts: Map<number, Set<number>>) {
  const present = new Map<number, Set<number>>();
  const askedAtStart = new Set(idsOf(modules, start, 'asksFor'));
  const askers = [...parts].map(([root, ids]) => ({
    root,
    asked: new Set(idsOf(modules, ids, 'asksFor')),
  }));
  const waysTo = (root: number) => {
    const ways = askers
      .filter(({ root: asker, asked }) => asked.has(root) && present.has(asker))
      .map(({ root: asker }) => union(parts.get(asker), present.get(asker)));
    return askedAtStart.has(root) ? [...ways, new Set<number>()] : ways;
  };

  for (let hasChanged = true; hasChanged; ) {
    hasChanged = false;
    for (const root of parts.keys()) {
      const [first, ...others] = waysTo(root);
      if (!first) continue;
      const common = new Set([...first].filter((id) => others.every((one) => one.has(id))));
      if (common.size === present.get(root)?.size) continue;
      present.set(root, common);
      hasChanged = true;
    }
  }
  return present;
}

const union = (a: Set<number> = new Set(), b: Set<number> = new Set()) => new Set([...a, ...b]);

/** What the bundler calls the parts that it has made itself: by the source file that import() names. */
const readPartNames = (text: string) =>
  Array.from(
    text.matchAll(/"(\d+)":"[^"]*\/([^"/]+)-[0-9a-f]{32}\.js"/g),
    ([, id, name]) => [Number(id), name] as const,
  );

function readModules(text: string): Module[] {
  return text
    .split(/^(?=__(?:d|r)\(|\/\/# )/m)
    .filter((piece) => piece.startsWith('__d('))
    .map(readModule);
}

/** A module ends with its id and the table of others that it names: a list, or a record with paths. */
const ending = /,(\d+),(\[[\d,]*\]|\{"0":\d+[^{}]*"paths":\{[^{}]*\}\})\);\s*$/;

function readModule(code: string): Module {
  const [, id, table] = ending.exec(code) ?? [];
  if (!id || !table) throw new Error(`Unknown form of module: …${code.slice(-200)}`);
  const { paths, ...named } = JSON.parse(table) as Record<string, number>;
  const asked = new Set(
    paths ? Array.from(code.matchAll(/\[(\d+)\],\s*\w+\.paths\b/g), ([, place]) => place) : [],
  );
  const pick = (isAsked: boolean) =>
    Object.entries(named)
      .filter(([place]) => asked.has(place) === isAsked)
      .map(([, other]) => other);
  return { id: Number(id), code: code.trimEnd(), needs: pick(false), asksFor: pick(true) };
}

function withAddresses({ code, asksFor }: Module, fileOf: (id: number) => string): string {
  if (asksFor.length === 0) return code;
  const paths = Object.fromEntries(asksFor.map((id) => [id, `${address}/${fileOf(id)}`]));
  return code.replace(/"paths":\{[^{}]*\}\}\);$/, `"paths":${JSON.stringify(paths)}});`);
}
