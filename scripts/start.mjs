/*
 * Prepares Node and the packages, then starts the sandbox; run needs the installed tsx.
 */
import { prepare, run } from './packages.mjs';

prepare();
run('scripts/serve.ts');
