import { MILLISEC_IN_A_DAY } from '@/constants/timing';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { serverNow } from '@/foundation/serverClock';
import { generateNanoId } from '@/platform/random/generateNanoId';
import { storage } from '@/platform/storage';

// The names of the requests whose end is not known, by what the player wants with each. Whoever asks
// again sends the same request again, which the server fulfils once, however late the first one comes.
// They stay on the device, because the app may be closed before an answer is there.

const KEY = 'OPEN_WITHDRAWALS';

interface OpenRequest {
  requestId: string;
  since: number;
  /** When the newest withdrawal was placed that was known before; missing without a list of them. */
  knownUntil?: string;
  /** Whether the server has answered it each time; all that came was no money then. */
  isAnswered: boolean;
}

type OpenRequests = Record<string, OpenRequest>;

/** Tells texts apart without saying what they are. */
function fingerprint(text: string): string {
  let mixed = 0x811c9dc5;
  for (const character of text) {
    mixed = Math.imul(mixed ^ (character.codePointAt(0) ?? 0), 0x01000193);
  }
  return (mixed >>> 0).toString(36);
}

/** A wish names the player's account, or a code, which have no business in the device's storage. */
const own = (wish: string) => fingerprint(`${UserInfo.getInstance().getUserId()}: ${wish}`);

let open: Promise<OpenRequests> | undefined;

async function readStored(): Promise<OpenRequests> {
  try {
    const stored: unknown = JSON.parse((await storage.getItem(KEY)) ?? '{}');
    return typeof stored === 'object' && stored !== null ? (stored as OpenRequests) : {};
  } catch (error) {
    Logger.write('Open withdrawals not read', error);
    return {};
  }
}

/** Without storage they last as long as the app runs. */
async function keep(requests: OpenRequests): Promise<void> {
  open = Promise.resolve(requests);
  try {
    await storage.setItem(KEY, JSON.stringify(requests));
  } catch (error) {
    Logger.write('Open withdrawals not stored', error);
  }
}

async function readOpen(): Promise<OpenRequests> {
  open ??= readStored();
  const isRecent = ([, { since }]: [string, OpenRequest]) =>
    serverNow() - since < MILLISEC_IN_A_DAY;
  return Object.fromEntries(Object.entries(await open).filter(isRecent));
}

interface Opened extends OpenRequest {
  /** Whether it was asked for before, and nobody told the player how that went. */
  isRepeated: boolean;
}

/** The name under which to ask for this: the one before, while nobody knows what became of it. */
export async function openRequest(wish: string, knownUntil?: string): Promise<Opened> {
  const requests = await readOpen();
  const before = requests[own(wish)];
  const request = before ?? {
    requestId: generateNanoId(),
    since: serverNow(),
    knownUntil,
    isAnswered: true,
  };
  // Whoever closes the app now has heard no answer.
  await keep({ ...requests, [own(wish)]: { ...request, isAnswered: false } });
  return { ...request, isRepeated: before !== undefined };
}

/** The player knows how it went; whoever wants the same again wants another one. */
export async function closeRequests(...wishes: readonly string[]): Promise<void> {
  const closed = wishes.map(own);
  const others = Object.entries(await readOpen()).filter(([key]) => !closed.includes(key));
  await keep(Object.fromEntries(others));
}

/** The server said no, or not yet. What it never answered before may still come through. */
export async function noteRefusal(wish: string, { isAnswered }: Opened, isOver: boolean) {
  if (!isAnswered) return;
  if (isOver) return closeRequests(wish);
  const requests = await readOpen();
  const request = requests[own(wish)];
  if (request) await keep({ ...requests, [own(wish)]: { ...request, isAnswered } });
}
