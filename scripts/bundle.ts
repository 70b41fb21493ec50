import { spawn } from 'node:child_process';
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
import { arrangeParts } from './webParts';

export type Target = 'web' | 'android';

const root = join(__dirname, '..');
const sources = [
  'index.ts',
  'src',
  'gameplay-sdk',
  'rummy',
  'public',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];
const bundlesKept = 3;

/** Builds the app for a target and returns the folder; nothing is built when no source changed. */
export async function buildBundle(target: Target, project = root): Promise<string> {
  const shelf = join(root, '.cache', 'bundles');
  const name = `${target}-${fingerprint(project)}`;
  const folder = join(shelf, name);
  if (existsSync(folder)) return folder;

  mkdirSync(shelf, { recursive: true });
  const unfinished = join(shelf, `unfinished-${process.pid}-${name}`);
  await expo(project, ['export', '--platform', target, '--output-dir', unfinished]);
  if (target === 'web') arrangeParts(unfinished);
  if (existsSync(folder)) rmSync(unfinished, { recursive: true });
  else renameSync(unfinished, folder);
  dropOldest(shelf, target);
  return folder;
}

export const offline = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

function expo(project: string, words: string[]): Promise<void> {
  const command = join(root, 'node_modules', 'expo', 'bin', 'cli');
  return new Promise((resolve, reject) => {
    const child = spawn(process.execPath, [command, ...words], {
      cwd: project,
      env: { ...process.env, ...offline },
    });
    const output: Buffer[] = [];
    child.stdout.on('data', (chunk) => output.push(chunk));
    child.stderr.on('data', (chunk) => output.push(chunk));
    child.on('error', reject);
    child.on('exit', (code) => {
      if (code === 0) resolve();
      else reject(new Error(`The bundle could not be built:\n${Buffer.concat(output)}`));
    });
  });
}

function fingerprint(project: string): string {
  const hash = createHash('sha256');
  for (const source of sources) {
    const path = join(project, source);
    if (existsSync(path)) addToHash(path);
  }
  addToHash(join(__dirname, 'webParts.ts'));
  return hash.digest('hex').slice(0, 16);

  function addToHash(path: string) {
    if (statSync(path).isDirectory()) {
      for (const entry of readdirSync(path).sort()) addToHash(join(path, entry));
    } else if (!/\.test\.tsx?$/.test(path)) {
      hash.update(path).update(readFileSync(path));
    }
  }
}

function dropOldest(shelf: string, target: Target) {
  const age = (name: string) => statSync(join(shelf, name)).mtimeMs;
  const bundles = readdirSync(shelf).filter((name) => name.startsWith(`${target}-`));
  for (const name of bundles.sort((a, b) => age(b) - age(a)).slice(bundlesKept)) {
    rmSync(join(shelf, name), { recursive: true, force: true });
  }
}
