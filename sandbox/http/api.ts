/*
 * Turns a list of routes into one handler: it finds the route, looks up the player, reads the
 * body, runs the endpoint and sends the result in the success envelope. Refusals and errors leave
 * as exceptions for the caller. Requests of a known player pass through `answerOnce`, which keeps
 * promises in a map looked up by world, so that a repeat shares the first outcome.
 */
import type { Account } from '../world/accounts';
import { minute } from '../world/clock';
import { Overdrawn } from '../world/ledger';
import { Condition, httpRefusal, Refusal } from '../world/refusal';
import { keep } from '../world/world';
import { readBody } from './body';
import { readCookies, sessionCookie, setCookie } from './cookies';
import { envelope } from './envelope';
import { createInput, decodePath } from './input';
import { createRouter, deviceOf, nameOf, type Route } from './routes';
import { type Answer, type Exchange, sendJson } from './server';

/** Answers the app's requests from a list of endpoints, in the one form that all replies have. */
export function answerFrom(routes: readonly Route[]): Answer {
  const find = createRouter(routes);

  return async (exchange) => {
    const { world, request, response, url } = exchange;
    // `/api` is cut only before another slash: `/api/user/summary` becomes `/user/summary`, while
    // `/apix` stays whole.
    const match = find(request.method ?? 'GET', url.pathname.replace(/^\/api(?=\/)/, ''));
    if (!match) {
      throw httpRefusal(404, `Nothing answers ${request.method} ${url.pathname}`);
    }
    // This also notes the phone, even when the missing session is refused next. That refusal comes
    // before the body is read.
    const player = findPlayer(exchange);
    if (match.route.needsSession && !player) {
      throw httpRefusal(401, 'Your session has ended. Please log in again.');
    }
    const { values, files } = await readBody(request);
    // Kept as a function so that `answerOnce` can decide whether it runs at all. Body fields are
    // spread after the query and win where names are equal.
    const answer = () =>
      refusingOverdrafts(() =>
        match.route.answer({
          world,
          player,
          input: createInput({ ...readQuery(url), ...values }, files),
          // Decoded only after the match, so an encoded slash can stand inside one part.
          part: (name) => decodePath(match.parts[name] ?? ''),
          request,
          setCookie: (name, value) => setCookie(response, name, value),
        }),
      );
    const data = await (player ? answerOnce(exchange, player, answer) : answer());
    sendJson(response, envelope.success(data));
  };
}

const answersIn = keep(() => new Map<string, Promise<unknown>>());
const answersKept = 1000;

/** Who is refused may be right later; a phone does not repeat a request by itself for so long. */
const refusalsKeptFor = minute;

/** A request that a phone sends again because the line broke gets its first answer, and does nothing. */
function answerOnce(
  { world, request }: Exchange,
  { userId }: Account,
  answer: () => Promise<unknown>,
): Promise<unknown> {
  const id = nameOf(request);
  if (!id || request.method === 'GET') return answer();
  const answers = answersIn(world);
  // The user belongs to the key, so equal request names of two players do not share an answer.
  const key = `${userId} ${id}`;
  const known = answers.get(key);
  if (known) return known;
  const first = answer();
  // Stored while still running: a repeat that arrives meanwhile waits for the same promise instead
  // of starting the work again.
  answers.set(key, first);
  // A `Condition` is forgotten at once, so the next try runs afresh; other failures are repeated
  // for a minute. The caller still gets the rejection through `first`.
  first.catch((reason) => {
    if (reason instanceof Condition) answers.delete(key);
    else world.clock.after(refusalsKeptFor, () => answers.delete(key));
  });
  // A `Map` lists its keys in the order of insertion, so the first is the oldest; entry 1001
  // pushes it out.
  const [oldest = ''] = answers.keys();
  if (answers.size > answersKept) answers.delete(oldest);
  return first;
}

function findPlayer({ world, request }: Exchange): Account | undefined {
  const cookies = readCookies(request.headers.cookie);
  const player = world.sessions.playerOf(cookies.get(sessionCookie));
  const device = deviceOf(request);
  if (device) world.phones.noteUser(device, player?.userId);
  return player;
}

function readQuery(url: URL): Record<string, unknown> {
  const values: Record<string, unknown> = {};
  // `?a=1&a=2` gives the list `['1', '2']` and `?a=1` the plain text `'1'`.
  for (const name of new Set(url.searchParams.keys())) {
    const given = url.searchParams.getAll(name);
    values[name] = given.length > 1 ? given : given[0];
  }
  return values;
}

async function refusingOverdrafts(answer: () => unknown): Promise<unknown> {
  try {
    // The `await` is needed: without it a rejected promise would leave the `try` unseen.
    return await answer();
  } catch (error) {
    if (error instanceof Overdrawn) throw new Refusal('3001', 'Your balance is too low');
    throw error;
  }
}
