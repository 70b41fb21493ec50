import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { signIn } from '../gameplay-sdk/testing/nativeRequests';
import { startSandbox } from '../sandbox/main';
import { buildBundle } from '../scripts/bundle';
import { phoneScripts } from '../scripts/bytecode';
import { hostsFor } from '../scripts/hosts';
import { borrowPorts } from '../scripts/ports';
import type { Figure } from './figure';
import { startScript } from './phone/startScript';
import type { Match } from './phone/surface';

/** The script knows the sandbox by its usual ports. */
async function readScript(port: number): Promise<string> {
  const folder = join(await buildBundle('android'), phoneScripts);
  const file = readdirSync(folder).find((name) => name.endsWith('.js')) ?? '';
  const script = readFileSync(join(folder, file), 'utf8');
  return script.replace(
    /localhost:400(\d)/g,
    (_host, place) => `localhost:${port + Number(place)}`,
  );
}

const mobile = '9000000001';

const isLogin: Match = ({ testID }) => testID === 'login-number';
const isCode: Match = ({ testID }) => testID === 'login-code';
const isContinue: Match = ({ accessibilityLabel }) => accessibilityLabel === 'Continue';
const isGame: Match = ({ testID }) => testID === 'stake';
const isWayToTable: Match = ({ accessibilityLabel }) =>
  /^Back to your table/.test(`${accessibilityLabel}`);
const isTable: Match = ({ text }) => text === 'JOKER';
const waysToPay: Match[] = [
  ({ accessibilityLabel }) => /^Add cash/.test(`${accessibilityLabel}`),
  ({ accessibilityLabel }) => /^Continue • ₹/.test(`${accessibilityLabel}`),
  ({ text }) => text === 'Google Pay',
];
const isPaid: Match = ({ text }) => text === 'Successfully Added';

type Phone = ReturnType<typeof startScript>;

async function enter(phone: Phone, field: Match, answer: string): Promise<void> {
  phone.type(field, answer);
  await phone.untilDrawn(({ text }) => text === answer);
  phone.press(isContinue);
}

async function logIn(phone: Phone, page: string): Promise<void> {
  await enter(phone, isLogin, mobile);
  await phone.untilDrawn(isCode);
  const messages = await (await fetch(`${page}/sms`)).json();
  await enter(phone, isCode, messages.at(-1).code);
  await phone.untilDrawn(isGame);
}

async function pay(phone: Phone): Promise<void> {
  for (const way of waysToPay) {
    await phone.untilDrawn(way);
    phone.press(way);
  }
}

/** How much of its script a phone has run when the player can begin. Nothing shows unless it works. */
export async function measurePhoneStart(): Promise<Figure[]> {
  const { port, giveBack } = await borrowPorts();
  const { page } = hostsFor(port);
  const script = await readScript(port);
  const sandbox = await startSandbox({ port, situation: 'your-turn', flavour: 'cash' });
  const newPhone = startScript(script, {});
  const toLogin = await newPhone.untilDrawn(isLogin);
  await logIn(newPhone, page);
  await pay(newPhone);
  const toPayment = await newPhone.untilDrawn(isPaid);
  newPhone.stop();

  const phone = startScript(script, await signIn(page, mobile));
  const toLobby = await phone.untilDrawn(isGame);
  await phone.untilDrawn(isWayToTable);
  phone.press(isWayToTable);
  const toTable = await phone.untilDrawn(isTable);
  phone.stop();
  await sandbox.stop();
  giveBack();

  return Object.entries({
    'the login screen': toLogin,
    'the lobby': toLobby,
    'the table': toTable,
    'a payment is made': toPayment,
  }).map(([place, { modules, bytes }]) => ({
    name: `Phone, script run before ${place}`,
    value: `${modules} modules, ${Math.round(bytes / 1024)} KB`,
  }));
}
