/*
 * Starts the bundler's command line as a child in the project folder and hands the child to the
 * caller. A handler on this process's exit kills it, and is removed once the child has exited.
 */
import { type ChildProcess, type SpawnOptions, spawn } from 'node:child_process';
import { join } from 'node:path';

export const root = join(__dirname, '..');

const offline = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

type Options = Omit<SpawnOptions, 'env'> & { env?: Record<string, string> };

/** Runs a command of the bundler, which ends with this process at the latest. */
export function runExpo(args: string[], options: Options = {}): ChildProcess {
  const command = join(root, 'node_modules', 'expo', 'bin', 'cli');
  // Later spreads win: an env value from the caller beats the offline settings, which beat the
  // shell's.
  const child = spawn(process.execPath, [command, ...args], {
    cwd: root,
    ...options,
    env: { ...process.env, ...offline, ...options.env },
  });
  const end = () => child.kill();
  process.once('exit', end);
  child.once('exit', () => process.off('exit', end));
  return child;
}
