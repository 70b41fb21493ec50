/*
 * Answers HTTP requests for the page from which a tester watches and changes a simulated world.
 * One ordered chain of tests on the path picks the answer, and the first match wins: static files,
 * journals and other readings come before the cross-site check, signing in and turning switches
 * after it. Helpers throw an HTTP refusal when they find nothing, and leave writing that answer to
 * the caller. Each request works on the world that its exchange carries, so this code keeps no
 * state of its own.
 */
import { randomUUID } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { toRupees } from '@money';
import { readBody } from '../http/body';
import { deviceCookie, sessionCookie, setCookie } from '../http/cookies';
import { openEventStream } from '../http/eventStream';
import { createInput } from '../http/input';
import { type Answer, type Exchange, sendJson } from '../http/server';
import type { Account } from '../world/accounts';
import { attachmentOf } from '../world/attachments';
import { type JournalRecord, recordKinds } from '../world/journal';
import { purseOf } from '../world/ledger';
import { httpRefusal } from '../world/refusal';
import type { World } from '../world/world';
import { paintSpecimen, specimens } from './specimens';
import { switches, switchGroups } from './switches';

/**
 * Only a path listed here leads to a file on disk; the path from the URL is a key and is not
 * joined into a file name.
 */
const files: Record<string, string> = {
  '/': 'index.html',
  '/page.css': 'page.css',
  '/page.js': 'page.js',
};
const types = { html: 'text/html', css: 'text/css', js: 'text/javascript' };

/**
 * These are functions so that a request reads the world as it stands at that moment, not as it
 * stood when the module loaded.
 */
const readings: Record<string, (world: World) => unknown> = {
  '/players': (world) => world.accounts.all().map((account) => describePlayer(world, account)),
  '/configuration': ({ configuration }) => configuration,
  '/faults': ({ faults }) => faults.all(),
  '/world': ({ clock, hosts, connections }) => ({
    now: clock.now(),
    app: hosts.app,
    online: connections.playersOnline(),
  }),
  '/specimens': () => specimens,
  '/switches': () => switchGroups,
};

/** The sandbox's own page, and the same for tests: plain JSON to read, switches to turn. */
export const answerPage: Answer = async (exchange) => {
  const { world, request, response, url } = exchange;
  const path = url.pathname;
  const file = find(files, path);
  // A journal is read at its kind's name, so the path "/sms" asks for the records of kind "sms".
  const journal = recordKinds.find((kind) => path === `/${kind}`);
  const read = find(readings, path);

  // A missing Host header becomes the text "undefined", which matches neither address form, so the
  // page is then served without a redirect.
  if (path === '/' && /^(127\.|\[::1\])/.test(`${request.headers.host}`)) {
    // The session's cookies belong to the name, at which the app is found.
    response.writeHead(302, { location: world.hosts.page }).end();
  } else if (file) {
    // The extension picks the type: "page.css" splits into "page" and "css", which gives
    // "text/css".
    const type = types[file.split('.')[1] as keyof typeof types];
    response.writeHead(200, { 'content-type': `${type}; charset=utf-8` });
    response.end(await readFile(join(__dirname, 'public', file)));
  } else if (journal) sendJson(response, world.journal.read(journal).map(flatten));
  else if (read) sendJson(response, read(world));
  else if (path.startsWith('/specimens/')) await sendSpecimen(exchange);
  else if (path.startsWith('/attachments/')) sendAttachment(exchange);
  else if (path === '/live') {
    // One stream carries the records of different kinds, so the kind is added here for the page to
    // choose a list by. It comes last and so wins over a content field of the same name.
    openEventStream(response, (write) =>
      world.journal.follow((record) => write({ ...flatten(record), kind: record.kind })),
    );
  } else if (request.headers['sec-fetch-site'] === 'cross-site') {
    // This must stay above the two routes below, because signing in sets cookies on a mere GET.
    // Clients that send no such header, as plain HTTP clients do, pass.
    throw httpRefusal(403, 'Other websites may change nothing here');
  } else if (path === '/sign-in') signIn(exchange);
  else if (request.method === 'POST' && path.startsWith('/switches/')) {
    await turnSwitch(exchange, path.slice('/switches/'.length));
  } else throw httpRefusal(404, `There is nothing at ${path}`);
};

async function sendSpecimen({ response, url }: Exchange) {
  const picture = await paintSpecimen(url.pathname.slice('/specimens/'.length));
  if (!picture) throw httpRefusal(404, `There is no specimen ${url.pathname}`);
  response.writeHead(200, { 'content-type': 'image/png' }).end(picture);
}

/** What it is was judged by its content; the browser shall not guess anew. */
function sendAttachment({ world, response, url }: Exchange) {
  const file = attachmentOf(world, url.pathname.slice('/attachments/'.length));
  if (!file) throw httpRefusal(404, 'This file is no longer kept');
  response
    .writeHead(200, { 'content-type': file.type, 'x-content-type-options': 'nosniff' })
    .end(file.content);
}

async function turnSwitch({ world, request, response }: Exchange, name: string) {
  const chosen = find(switches, name);
  if (!chosen) throw httpRefusal(404, `There is no switch "${name}"`);
  // The body is read outside the try, so a failure there keeps its own error. Whatever the turn
  // itself throws, even a Refusal made with 404, is answered as 400 with its message.
  const { values } = await readBody(request);
  try {
    sendJson(response, chosen.turn(world, createInput(values)));
  } catch (error) {
    // A tester learns from any error; tests look at the status alone.
    throw httpRefusal(400, (error as Error).message);
  }
}

/** Opens the app with a live session: the browser sends a cookie to every port of this host. */
function signIn({ world, response, url }: Exchange) {
  const account = world.accounts.findByMobile(url.searchParams.get('mobile') ?? '');
  if (!account) throw httpRefusal(404, 'This number has no account');
  setCookie(response, sessionCookie, world.sessions.begin(account));
  // A new random id for each sign-in, so two sign-ins of one player do not share a device cookie.
  setCookie(response, deviceCookie, randomUUID());
  response.writeHead(302, { location: world.hosts.app }).end();
}

function describePlayer({ ledger }: World, account: Account) {
  // Balances are converted here, so the page can add and show them as rupees.
  const rupeesIn = (purse: 'deposits' | 'winnings' | 'bonus' | 'chips') =>
    toRupees(ledger.balance(purseOf(account.userId, purse)));
  return {
    ...account,
    purses: {
      deposits: rupeesIn('deposits'),
      winnings: rupeesIn('winnings'),
      bonus: rupeesIn('bonus'),
      chips: rupeesIn('chips'),
    },
  };
}

/**
 * The content is spread first, so the record's own id and time win over content fields with these
 * names.
 */
const flatten = ({ id, at, content }: JournalRecord) => ({ ...content, id, at });

/**
 * Looks at own keys only: a name such as "constructor" would otherwise find something inherited
 * from Object and pass for an entry.
 */
const find = <Value>(table: Record<string, Value>, key: string): Value | undefined =>
  Object.hasOwn(table, key) ? table[key] : undefined;
