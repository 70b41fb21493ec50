import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
} from 'node:fs';
import { join } from 'node:path';
import { compileScript } from './bytecode';
import { root, runExpo } from './expo';
import { arrangeParts } from './webParts';

const exported = {
  web: ['--platform', 'web'],
  android: ['--platform', 'android', '--no-bytecode'],
};

export type Target = keyof typeof exported;

/** What a project's bundle is made of. */
const sources = [
  'index.ts',
  'index.js',
  'src',
  'gameplay-sdk',
  'money',
  'rummy',
  'public',
  'app.json',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
];
/** What every project is built with. */
const tools = ['package-lock.json', 'scripts/webParts.ts', 'scripts/bytecode.ts'];
const bundlesKept = 3;
const anHour = 3_600_000;

/** Builds the app for a target and returns the folder; nothing is built when no source changed. */
export async function buildBundle(target: Target, project = root): Promise<string> {
  const shelf = join(root, '.cache', 'bundles');
  const name = `${target}-${fingerprint(project)}`;
  const folder = join(shelf, name);
  if (existsSync(folder)) return folder;

  mkdirSync(shelf, { recursive: true });
  const unfinished = join(shelf, `unfinished-${process.pid}-${name}`);
  await run(project, ['export', ...exported[target], '--output-dir', unfinished]);
  if (target === 'web') arrangeParts(unfinished);
  else compileScript(unfinished);
  if (existsSync(folder)) rmSync(unfinished, { recursive: true });
  else renameSync(unfinished, folder);
  dropOldest(shelf, target);
  return folder;
}

function run(project: string, args: string[]): Promise<void> {
  return new Promise((resolve, reject) => {
    const child = runExpo(args, { cwd: project });
    const output: Buffer[] = [];
    child.stdout?.on('data', (chunk) => output.push(chunk));
    child.stderr?.on('data', (chunk) => output.push(chunk));
    child.on('error', reject);
    child.on('exit', (code) => {
      if (code === 0) resolve();
      else reject(new Error(`The bundle could not be built:\n${Buffer.concat(output)}`));
    });
  });
}

function fingerprint(project: string): string {
  const hash = createHash('sha256');
  const paths = [
    ...sources.map((name) => join(project, name)).filter((path) => existsSync(path)),
    ...tools.map((name) => join(root, name)),
  ];
  for (const file of paths.flatMap(filesIn)) hash.update(file).update(readFileSync(file));
  return hash.digest('hex').slice(0, 16);
}

function filesIn(path: string): string[] {
  if (!statSync(path).isDirectory()) return /\.test\.tsx?$/.test(path) ? [] : [path];
  return readdirSync(path)
    .sort()
    .flatMap((entry) => filesIn(join(path, entry)));
}

/** What was built or begun within the hour stays: an app that runs still fetches its parts there. */
function dropOldest(shelf: string, target: Target) {
  // Another build may just have given its folder the final name.
  const builtAt = (name: string) =>
    statSync(join(shelf, name), { throwIfNoEntry: false })?.mtimeMs ?? Date.now();
  const names = readdirSync(shelf).filter((name) => Date.now() - builtAt(name) > anHour);
  const bundles = names.filter((name) => name.startsWith(`${target}-`));
  const old = bundles.sort((a, b) => builtAt(b) - builtAt(a)).slice(bundlesKept);
  const brokenOff = names.filter((name) => name.startsWith('unfinished-'));
  for (const name of [...old, ...brokenOff]) {
    rmSync(join(shelf, name), { recursive: true, force: true });
  }
}
