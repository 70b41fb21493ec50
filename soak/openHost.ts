import type { AddressInfo } from 'node:net';
import { type Answer, startServer } from '../sandbox/http/server';
import type { World } from '../sandbox/world/world';

type Host = 'api' | 'static' | 'games';

/** Starts one of the sandbox's servers at any free port, and tells the others where it is. */
export async function openHost(world: World, name: Host, answer: Answer) {
  world.hosts[name] = 'http://localhost:0';
  const server = await startServer(world, name, answer);
  world.hosts[name] = `http://localhost:${(server.address() as AddressInfo).port}`;
  return server;
}
