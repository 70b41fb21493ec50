import { installChromium } from './chromium.mjs';
import { prepare, run } from './packages.mjs';

prepare();
run('bench/run.ts', { CHROMIUM_PATH: installChromium() });
