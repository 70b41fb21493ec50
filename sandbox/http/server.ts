/*
 * Runs one HTTP server for a host of the sandbox and wraps the host's answer in what all hosts
 * share. A request is noted for the journal, gets the world's time and the cross-origin headers,
 * and may then meet a fault planned for its path; if that has not settled it, the host's own
 * answer runs. Whatever throws on the way ends as a JSON refusal or a broken connection, so routes
 * can refuse by throwing. The headers are set first because refusals and preflight replies need
 * them too.
 */
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import type { HostName } from '../../scripts/hosts';
import { httpRefusal, Refusal } from '../world/refusal';
import type { World } from '../world/world';
import { envelope } from './envelope';

export interface Exchange {
  world: World;
  request: IncomingMessage;
  response: ServerResponse;
  url: URL;
}

export type Answer = (exchange: Exchange) => Promise<void> | void;

/** One host of the sandbox: lets the app's pages in, plays out the faults, and survives any request. */
export async function startServer(world: World, host: HostName, answer: Answer): Promise<Server> {
  const server = createServer(async (request, response) => {
    const exchange = { world, request, response, url: readUrl(request) };
    if (host !== 'page') noteRequest(exchange, host);
    try {
      response.setHeader('date', new Date(world.clock.now()).toUTCString());
      allowOrigin(exchange);
      if (request.method === 'OPTIONS') response.writeHead(204).end();
      else if (!(await playFault(exchange))) await answer(exchange);
    } catch (error) {
      sendFailure(exchange, error);
    }
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(Number(new URL(world.hosts[host]).port), 'localhost', resolve);
  });
  return server;
}

/**
 * Called outside the handler's try, where a throw would become an unhandled rejection. A target
 * that cannot be parsed, such as a bare double slash, therefore counts as the root path.
 */
function readUrl(request: IncomingMessage): URL {
  try {
    return new URL(request.url ?? '/', 'http://localhost');
  } catch {
    return new URL('http://localhost/');
  }
}

function noteRequest({ world, request, response, url }: Exchange, host: HostName) {
  const { method } = request;
  if (method === 'OPTIONS') return;
  const began = Date.now();
  // The close event follows a full answer and a torn connection alike. writableFinished tells them
  // apart, so dropped and lost answers are journalled as broken off.
  response.on('close', () => {
    const ms = Date.now() - began;
    const status = response.writableFinished ? response.statusCode : 'broken off';
    world.journal.write('requests', { host, method, path: url.pathname, status, ms });
  });
}

/** Cookies cross origins only when the reply names the asking origin itself. */
function allowOrigin({ request, response }: Exchange) {
  const { origin } = request.headers;
  // Set before the early return, so that caches keep answers to different origins apart even when
  // this one gets no further headers.
  response.setHeader('vary', 'origin');
  if (!origin || !isLocal(origin)) return;
  // A page may read from another origin's answer only what that names; the app sets its clock by it.
  response.setHeader('access-control-expose-headers', 'date');
  response.setHeader('access-control-allow-origin', origin);
  response.setHeader('access-control-allow-credentials', 'true');
  const headers = request.headers['access-control-request-headers'];
  if (headers) response.setHeader('access-control-allow-headers', headers);
  response.setHeader('access-control-allow-methods', 'GET, POST');
  response.setHeader('access-control-max-age', '7200');
}

const isLocal = (origin: string): boolean =>
  /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(origin);

/** Returns whether the request has had its answer already. */
async function playFault(exchange: Exchange): Promise<boolean> {
  const { world, request, response, url } = exchange;
  const fault = world.faults.next(url.pathname);
  if (!fault) return false;
  if (fault.delayMs) await wait(fault.delayMs);
  if (fault.drop) {
    request.socket.destroy();
    return true;
  }
  // The route can still run and do its work; the connection breaks when it calls end.
  if (fault.loseAnswer) response.end = () => response.destroy();
  if (fault.holdMs) {
    // Binds whatever end is by now, so together with loseAnswer the connection breaks after
    // holdMs. The replacement passes on just the body, and callers must not rely on end's other
    // arguments.
    const end = response.end.bind(response);
    Object.assign(response, { end: (body: string) => setTimeout(end, fault.holdMs, body) });
  }
  // Without a code or status the route answers as usual, through an end that may have been
  // replaced. A status of 503 alone gives the code '503'.
  if (fault.code === undefined && fault.status === undefined) return false;
  const message = fault.message ?? 'This is a fault set in the sandbox';
  const refusal = new Refusal(fault.code ?? String(fault.status), message, null, fault.status);
  sendJson(response, envelope.refusal(refusal), refusal.httpStatus);
  return true;
}

function sendFailure({ request, response }: Exchange, error: unknown) {
  // Once the head is written the status can no longer change, so a broken connection is the
  // remaining way to signal failure.
  if (response.headersSent) {
    response.destroy();
    return;
  }
  if (!(error instanceof Refusal)) console.error(`${request.method} ${request.url} failed:`, error);
  const refusal = error instanceof Refusal ? error : httpRefusal(500, 'The sandbox failed');
  sendJson(response, envelope.refusal(refusal), refusal.httpStatus);
}

export function sendJson(response: ServerResponse, value: unknown, status = 200) {
  response.writeHead(status, { 'content-type': 'application/json; charset=utf-8' });
  response.end(JSON.stringify(value));
}
