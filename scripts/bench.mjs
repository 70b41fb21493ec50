import { spawnSync } from 'node:child_process';
import { installChromium } from './chromium.mjs';
import { installPackages, requireNode, root } from './packages.mjs';

requireNode();
installPackages();
process.env.CHROMIUM_PATH = installChromium();

const args = ['--import', 'tsx', 'bench/run.ts', ...process.argv.slice(2)];
process.exit(spawnSync(process.execPath, args, { cwd: root, stdio: 'inherit' }).status ?? 1);
