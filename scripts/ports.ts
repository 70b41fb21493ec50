import { createServer, type Server } from 'node:net';
import { portOffsets } from './hosts';

const first = 20_000;
/** From here on the system gives ports to outgoing lines. */
const end = 32_000;
const portsEach = 20;

function hold(port: number): Promise<Server | undefined> {
  return new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(undefined));
    server.listen(port, 'localhost', () => resolve(server.unref()));
  });
}

/** The first port of these neighbours that somebody else uses. */
export async function findTaken(port: number, last: number): Promise<number | undefined> {
  for (let candidate = port; candidate <= last; candidate++) {
    const server = await hold(candidate);
    if (!server) return candidate;
    await new Promise((resolve) => server.close(resolve));
  }
  return undefined;
}

/**
 * Neighbouring ports for the app and its sandbox in a test. Two tests that look at the same moment find
 * different ones, for only one of them can hold the last port, and whoever holds it may use them all.
 */
export async function borrowPorts(): Promise<{ port: number; giveBack: () => void }> {
  for (let port = first; port < end; port += portsEach) {
    const claim = await hold(port + portsEach - 1);
    if (!claim) continue;
    const giveBack = () => void claim.close();
    const last = port + Math.max(...Object.values(portOffsets));
    if (!(await findTaken(port, last))) return { port, giveBack };
    giveBack();
  }
  throw new Error('All ports for tests are taken');
}
