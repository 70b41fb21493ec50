import { execFileSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './expo';

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** The phone's scripts in an exported bundle. */
export const phoneScripts = join('_expo', 'static', 'js', 'android');

/** Compiles a phone's script as the making of a package does. The script itself stays beside the result. */
export function compileScript(folder: string) {
  const compiler = join(
    root,
    'node_modules/hermes-compiler/hermesc',
    `${compilers[process.platform]}`,
  );
  for (const name of readdirSync(join(folder, phoneScripts))) {
    const script = join(folder, phoneScripts, name);
    const result = script.replace(/\.js$/, '.hbc');
    execFileSync(compiler, ['-emit-binary', '-O', '-w', '-out', result, script], { stdio: 'pipe' });
  }
}
