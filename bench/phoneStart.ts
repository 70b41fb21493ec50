import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { signIn } from '../gameplay-sdk/testing/nativeRequests';
import { startSandbox } from '../sandbox/main';
import { buildBundle } from '../scripts/bundle';
import { hostsFor } from '../scripts/hosts';
import type { Figure } from './figure';
import { startScript } from './phone/startScript';
import { port } from './servedApp';

/** The script knows the sandbox by its usual ports. */
async function readScript(): Promise<string> {
  const folder = join(await buildBundle('androidSource'), '_expo/static/js/android');
  const [file = ''] = readdirSync(folder);
  const script = readFileSync(join(folder, file), 'utf8');
  return script.replace(
    /localhost:400(\d)/g,
    (_host, place) => `localhost:${port + Number(place)}`,
  );
}

/** How much of its script a phone has run when the player can begin. */
export async function measurePhoneStart(): Promise<Figure[]> {
  const script = await readScript();
  const sandbox = await startSandbox({ port, situation: 'returning-player', flavour: 'cash' });
  const measure = async (name: string, testID: string, cookies = {}): Promise<Figure> => {
    const phone = startScript(script, cookies);
    const { modules, bytes } = await phone.untilDrawn(testID);
    phone.stop();
    return { name, value: `${modules} modules, ${Math.round(bytes / 1024)} KB` };
  };
  const signedIn = await signIn(hostsFor(port).page, '9000000001');
  const figures = [
    await measure('Phone, script run before the login screen', 'login-number'),
    await measure('Phone, script run before the lobby', 'stake', signedIn),
  ];
  await sandbox.stop();
  return figures;
}
