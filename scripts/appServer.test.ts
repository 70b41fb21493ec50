import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { serveApp } from './appServer';

const page = (configuration: string) => `<head>${configuration}</head>`;
const configurationFile = '<script src="/build-config.js" defer></script>';

let server: Server;
let address: string;

beforeAll(async () => {
  const folder = mkdtempSync(join(tmpdir(), 'app-'));
  mkdirSync(join(folder, 'code'));
  writeFileSync(join(folder, 'index.html'), page(configurationFile));
  writeFileSync(join(folder, 'code', 'app.js'), 'the code');
  server = await serveApp({
    port: 0,
    flavour: 'practice',
    from: { folder },
  });
  rmSync(folder, { recursive: true });
  address = `http://localhost:${(server.address() as AddressInfo).port}`;
});
afterAll(() => server.close());

it.each([
  ['/', 200, '<head><s'],
  ['/dl/lobby?gamesTab=1', 200, '<head><s'],
  ['/code/app.js', 200, 'the code'],
  ['/code/gone.js', 404, ''],
  ['/%zz', 200, '<head><s'],
  ['//', 200, '<head><s'],
])('%s is answered with %i', async (path, status, text) => {
  const reply = await fetch(address + path);
  expect([reply.status, (await reply.text()).slice(0, 8)]).toEqual([status, text]);
});

it('leads on from a number to the name that the cookies belong to', async () => {
  const { address: number, family, port } = server.address() as AddressInfo;
  const host = family === 'IPv6' ? `[${number}]` : number;
  const reply = await fetch(`http://${host}:${port}/dl/lobby?gamesTab=1`);
  expect(reply.url).toBe(`${address}/dl/lobby?gamesTab=1`);
});

it('lets no foreign page frame the app', async () => {
  const { headers } = await fetch(address);
  expect(headers.get('content-security-policy')).toBe("frame-ancestors 'self'");
});

it('tells the page its flavour and where the servers are', async () => {
  const script = await (await fetch(`${address}/build-config.js`)).text();
  const { FLAVOR, hosts } = JSON.parse(script.replace(/^[^{]*|;\s*$/g, ''));
  expect([FLAVOR, Object.keys(hosts)]).toEqual(['practice', expect.arrayContaining(['api'])]);
});

it('writes into the page what the configuration file holds', async () => {
  const [opened, script] = await Promise.all(
    ['/', '/build-config.js'].map(async (path) => (await fetch(address + path)).text()),
  );
  expect(opened).toBe(page(`<script>${script}</script>`));
});
