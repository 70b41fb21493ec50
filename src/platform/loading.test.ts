/** @jest-environment jsdom */
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

const modules = readdirSync(__dirname, { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .flatMap(({ name }) =>
    ['index.ts', 'index.tsx', 'index.web.ts', 'index.web.tsx'].map((file) => join(name, file)),
  )
  .filter((path) => existsSync(join(__dirname, path)));

it.each(modules)('%s loads without a native module', (path) => {
  expect(Object.keys(require(`./${path}`))).not.toHaveLength(0);
});
