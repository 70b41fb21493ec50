import type { Flavour } from '../scripts/options';
import { routes } from './api';
import { answerFrom } from './http/api';
import { startServer } from './http/server';
import { type Situation, situations } from './situations';
import { createWorld } from './world/world';

export interface SandboxOptions {
  port: number;
  situation: string;
  flavour: Flavour;
}

export async function startSandbox({ port, situation, flavour }: SandboxOptions) {
  const world = createWorld({ port, flavour });
  situations[situation as Situation](world);

  const servers = [await startServer(world, port + 1, answerFrom(routes))];

  return {
    urls: world.hosts,
    world,
    async stop() {
      world.clock.stop();
      for (const server of servers) {
        server.closeAllConnections();
        await new Promise((resolve) => server.close(resolve));
      }
    },
  };
}
