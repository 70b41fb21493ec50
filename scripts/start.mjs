import { spawn } from 'node:child_process';
import { installPackages, requireNode, root } from './packages.mjs';

requireNode();
installPackages();

const child = spawn(
  process.execPath,
  ['--import', 'tsx', 'scripts/serve.ts', ...process.argv.slice(2)],
  { cwd: root, stdio: 'inherit' },
);
// The terminal sends Ctrl-C to both; the child closes its servers and its exit ends this process.
process.on('SIGINT', () => {});
process.on('SIGTERM', () => child.kill('SIGTERM'));
child.on('exit', (code) => process.exit(code ?? 0));
