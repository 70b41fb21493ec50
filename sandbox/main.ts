/*
 * Starts the whole sandbox: one world shared by a server for each host, some of which also speak
 * over sockets. Once all servers listen, the chosen situation is played into the world, and the
 * caller gets the addresses, the world and a way to stop. Tests can import startSandbox, while
 * running the module directly starts it from the command line.
 */
import type { Server } from 'node:http';
import type { HostName } from '../scripts/hosts';
import { type Flavour, readOptions } from '../scripts/options';
import { routes } from './api';
import { answerGames } from './games/answerGames';
import { counterRoutes, logRoutes } from './hosts/collectors';
import { contentRoutes } from './hosts/content';
import { answerLobbyFeed } from './hosts/lobbyFeed';
import { answerRooms } from './hosts/rooms';
import { answerServices } from './hosts/services';
import { answerStaticFile } from './hosts/staticFiles';
import { answerFrom } from './http/api';
import { type Answer, startServer } from './http/server';
import { answerPage } from './page/answer';
import { type Situation, situationNames, situations } from './situations';
import { createWorld, type World } from './world/world';

interface SandboxOptions {
  /** The app's own port; the sandbox's servers follow it. */
  port: number;
  situation: string;
  flavour: Flavour;
}

const hosts = {
  api: answerFrom(routes),
  static: answerStaticFile,
  cdn: answerFrom(contentRoutes),
  log: answerFrom(logRoutes),
  location: answerFrom(counterRoutes),
  lobbyFeed: answerFrom([]),
  games: answerFrom([]),
  services: answerServices,
  page: answerPage,
} satisfies Partial<Record<HostName, Answer>>;

/** Hosts that also speak over sockets. */
const sockets: Partial<Record<HostName, (world: World, server: Server) => void>> = {
  lobbyFeed: answerLobbyFeed,
  games: answerGames,
  services: answerRooms,
};

export async function startSandbox({ port, situation, flavour }: SandboxOptions) {
  const world = createWorld({ port, flavour });
  // Looks at own keys only, so an inherited name such as 'toString' is refused too.
  if (!Object.hasOwn(situations, situation)) throw new Error(`Unknown situation "${situation}"`);

  const servers: Server[] = [];
  const stop = async () => {
    world.clock.stop();
    // Sockets upgraded from HTTP are not ended by closeAllConnections, so the world's connections
    // are cut here.
    for (const { cut } of world.connections.all()) cut();
    await Promise.all(servers.map(close));
  };
  try {
    for (const name of Object.keys(hosts) as (keyof typeof hosts)[]) {
      const server = await startServer(world, name, hosts[name]);
      // Recorded at once, so that a failure in a later step, such as a port in use, also closes
      // this server.
      servers.push(server);
      sockets[name]?.(world, server);
    }
    await situations[situation as Situation](world);
  } catch (error) {
    await stop();
    throw error;
  }
  return { urls: world.hosts, world, stop };
}

function close(server: Server): Promise<unknown> {
  // Refuses new connections first and then ends the open ones, which close would otherwise wait
  // for. The promise resolves even if the server was not running, so a failure here does not hold
  // up the others.
  const closed = new Promise((resolve) => server.close(resolve));
  server.closeAllConnections();
  return closed;
}

async function startAlone() {
  const { urls, stop } = await startSandbox(readOptions(process.argv.slice(2), situationNames));
  console.log(`The sandbox: ${urls.page}`);
  process.once('SIGINT', stop);
  process.once('SIGTERM', stop);
}

// False on import, so a test that loads this module starts nothing by itself.
if (require.main === module) {
  startAlone().catch((error: Error) => {
    console.error(error.message);
    process.exit(1);
  });
}
