import { startSandbox } from '../sandbox/main';
import { serveApp } from '../scripts/appServer';
import { buildBundle } from '../scripts/bundle';
import { hostsFor } from '../scripts/hosts';
import { emptyApp } from './emptyApp';
import type { Figure } from './figure';
import { app, emptyAppPort, joinButton, port, signedIn } from './servedApp';
import { median } from './statistics';
import { startStopwatch } from './stopwatch';

const rounds = 15;
/** What a player touches first: the field for the number, or the first game of the lobby. */
const firstTouch = `[data-testid="login-number"], ${joinButton}`;

/** From opening the page to a screen that can be used, each round beside the empty app. */
export async function measureStart(): Promise<Figure[]> {
  const stopwatch = await startStopwatch(emptyAppPort + 1);
  const folder = stopwatch.watch(await buildBundle('web'), firstTouch);
  const emptyFolder = stopwatch.watch(await emptyApp(), '[data-testid="first-screen"]');
  const sandbox = await startSandbox({ port, situation: 'returning-player', flavour: 'cash' });
  const servers = [
    await serveApp({ port, flavour: 'cash', from: { folder } }),
    await serveApp({ port: emptyAppPort, flavour: 'cash', from: { folder: emptyFolder } }),
  ];

  const addresses = [hostsFor(emptyAppPort).app, app, signedIn];
  const times: number[][] = addresses.map(() => []);
  for (let round = 0; round < rounds; round++) {
    for (const [i, address] of addresses.entries()) {
      times[i]?.push(await stopwatch.timeTo(address));
    }
  }
  for (const server of servers) server.close();
  await sandbox.stop();
  stopwatch.close();

  const [toEmpty = 0, toLogin = 0, toLobby = 0] = times.map(median);
  const figure = (name: string, time: number) => ({
    name,
    value: `${Math.round(time)} ms`,
    yardstick: `empty app ${Math.round(toEmpty)} ms, ${(time / toEmpty).toFixed(2)} times`,
  });
  return [figure('Opening to the login screen', toLogin), figure('Opening to the lobby', toLobby)];
}
