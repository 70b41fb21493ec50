import { spawnSync } from 'node:child_process';
import { installPackages, requireNode, root } from './packages.mjs';

requireNode();
installPackages();

const args = ['--import', 'tsx', 'soak/run.ts', ...process.argv.slice(2)];
// The engine runs without a phone: this configuration gives it stand-ins for the platform.
const env = { ...process.env, TSX_TSCONFIG_PATH: `${root}/soak/tsconfig.json` };
process.exit(spawnSync(process.execPath, args, { cwd: root, env, stdio: 'inherit' }).status ?? 1);
