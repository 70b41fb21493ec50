import { prepare, root, run } from './packages.mjs';

prepare();
// The engine runs without a phone: this configuration gives it stand-ins for the platform.
run('soak/run.ts', { TSX_TSCONFIG_PATH: `${root}/soak/tsconfig.json` });
