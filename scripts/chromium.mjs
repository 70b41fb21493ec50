/*
 * Gives the path of a browser of the Chromium family. CHROMIUM_PATH wins unchecked, then the PATH
 * is searched by name; if both yield nothing, root on a system with apt-get installs the package
 * and the search runs again.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { stop } from './packages.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

export function findChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  // Names are the outer loop, so an earlier name in a late folder beats a later name in an early
  // one.
  for (const name of names) {
    for (const folder of (process.env.PATH ?? '').split(delimiter)) {
      if (existsSync(join(folder, name))) return join(folder, name);
    }
  }
  return undefined;
}

/** The journeys run in a real browser; where the system's package manager can bring one, it does. */
export function installChromium() {
  const found = findChromium();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    const quiet = { stdio: ['ignore', 'ignore', 'inherit'] };
    // Neither exit status is read: the second search decides whether a browser came.
    spawnSync('apt-get', ['update', '-qq'], quiet);
    spawnSync('apt-get', ['install', '-y', '-qq', 'chromium'], quiet);
  }
  return (
    findChromium() ??
    stop('Install Chromium, or set CHROMIUM_PATH to a browser of its family, and run this again.')
  );
}
