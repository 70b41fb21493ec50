/*
 * Answers the addresses that a browser opens by itself and passes every other request to the
 * handler it wraps. `answerPagesOr` tries the table of patterns in order and hands the first
 * bracketed part to the page that matches; a page that cannot be shown throws a refusal. Short
 * links live in a map looked up by world: `shortenLink` fills it and the `/l/<id>` page reads it,
 * so both need the same world.
 */
import { randomBytes } from 'node:crypto';
import { answerAadhaarSite } from '../api/aadhaarSite';
import { openEventStream } from '../http/eventStream';
import type { Answer, Exchange } from '../http/server';
import { documentOf } from '../world/documents';
import { verifyEmail } from '../world/emails';
import { httpRefusal, Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';

const linksIn = keep(() => new Map<string, string>());

/** A short link stands for a page of the website, which opens the app at the same place. */
function readAppLink({ hosts }: World, link: string): string {
  // A relative link is resolved against the app, so `/?code=A` passes, while `//example.com/`
  // brings its own host and fails the origin check below. `canParse` goes first because `new URL`
  // throws on unreadable text, which should end in the same refusal.
  const url = URL.canParse(link, hosts.app) ? new URL(link, hosts.app) : undefined;
  if (url?.origin === new URL(hosts.app).origin) return url.href;
  throw new Refusal('400', 'This is no link to the app');
}

export function shortenLink(world: World, link: string): string {
  const id = randomBytes(4).toString('hex');
  // The link is read before `set` runs, so a refused one leaves nothing in the map.
  linksIn(world).set(id, readAppLink(world, link));
  return `${world.hosts.services}/l/${id}`;
}

const gone = () => httpRefusal(404, 'This link has expired');

const send = ({ response }: Exchange, type: string, content: string | Buffer) =>
  response.writeHead(200, { 'content-type': type }).end(content);

const redirect = ({ response }: Exchange, location: string) =>
  response.writeHead(302, { location }).end();

/** What a browser opens, by its address. What stands in the brackets is handed on. */
const pages: readonly (readonly [RegExp, (exchange: Exchange, part: string) => unknown])[] = [
  [
    /^\/live$/,
    ({ world, response, url }) => {
      const device = url.searchParams.get('device') ?? '';
      // `connect` returns the function that the stream calls once the reader has gone.
      openEventStream(response, (write) => world.phones.connect(device, write));
    },
  ],
  [
    /^\/documents\/(\w+)$/,
    (exchange, token) => {
      const content = documentOf(exchange.world, token);
      if (!content) throw gone();
      send(exchange, 'application/pdf', content);
    },
  ],
  [
    /^(\/aadhaar\/.*)$/,
    (exchange, path) => send(exchange, 'text/html', answerAadhaarSite(exchange.world, path)),
  ],
  [
    /^\/verify-email\/(\w+)$/,
    (exchange, proof) => {
      if (!verifyEmail(exchange.world, proof)) throw gone();
      const thanks = 'Thank you, your email address is verified. You can go back to the app.';
      send(exchange, 'text/plain; charset=utf-8', thanks);
    },
  ],
  [
    /^\/l$/,
    (exchange) =>
      redirect(exchange, readAppLink(exchange.world, exchange.url.searchParams.get('link') ?? '')),
  ],
  [
    /^\/l\/(\w+)$/,
    (exchange, id) => {
      const link = linksIn(exchange.world).get(id);
      if (!link) throw httpRefusal(404, 'There is no such link');
      redirect(exchange, link);
    },
  ],
];

export const answerPagesOr =
  (answerOthers: Answer): Answer =>
  (exchange) => {
    for (const [address, show] of pages) {
      const found = address.exec(exchange.url.pathname);
      // `void` drops what a page returns. The pages here finish or throw synchronously; the
      // rejection of an async one would be lost at this point.
      if (found) return void show(exchange, found[1] ?? '');
    }
    return answerOthers(exchange);
  };
