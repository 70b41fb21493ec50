// Runs on a machine that has only Node, so it may import nothing but Node's own modules.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

const oldestNode = [20, 19];

export function stop(line) {
  console.error(line);
  process.exit(1);
}

function requireNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  const [oldestMajor, oldestMinor] = oldestNode;
  if (major > oldestMajor || (major === oldestMajor && minor >= oldestMinor)) return;
  stop(
    `Velquaron needs Node ${oldestNode.join('.')} or later; this is Node ${process.versions.node}.`,
  );
}

/** What every command needs first. */
export function prepare() {
  requireNode();
  installPackages();
}

function installPackages() {
  const lock = readFileSync(`${root}/package-lock.json`);
  const wanted = createHash('sha256').update(lock).digest('hex');
  const stampFile = `${root}/node_modules/.installed-lock`;
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === wanted) return;

  console.log('Installing packages …');
  const command = existsSync(`${root}/node_modules`) ? 'install' : 'ci';
  const result = spawnSync('npm', [command, '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (result.status !== 0) stop('The packages could not be installed; npm says why above.');
  const installed = readFileSync(`${root}/package-lock.json`);
  writeFileSync(stampFile, createHash('sha256').update(installed).digest('hex'));
}

/** Runs a TypeScript program with this command's options, and ends with it. */
export function run(program, env = {}) {
  const child = spawn(process.execPath, ['--import', 'tsx', program, ...process.argv.slice(2)], {
    cwd: root,
    env: { ...process.env, ...env },
    stdio: 'inherit',
  });
  // The terminal sends Ctrl-C to both; the program puts its things in order, and its exit ends this process.
  process.on('SIGINT', () => {});
  process.on('SIGTERM', () => child.kill('SIGTERM'));
  child.on('exit', (code) => process.exit(code ?? 1));
}
