import { readdirSync, readFileSync, statSync } from 'node:fs';
import {
  request as ask,
  createServer,
  type IncomingMessage,
  type Server,
  type ServerResponse,
} from 'node:http';
import { connect } from 'node:net';
import { extname, join, sep } from 'node:path';
import { gzipSync } from 'node:zlib';
import { hostsFor } from './hosts';
import type { Flavour } from './options';

interface AppServerOptions {
  port: number;
  flavour: Flavour;
  /** A folder with the built app, or the port of the bundler that builds it on request. */
  from: { folder: string } | { bundlerPort: number };
}

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.mp3': 'audio/mpeg',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};
const worthCompressing = new Set(['.html', '.js', '.css', '.json', '.svg', '.ttf']);

/** Serves the app to a browser, with the build configuration that a phone finds in its package. */
export async function serveApp(options: AppServerOptions): Promise<Server> {
  const { from } = options;
  const configuration = buildConfiguration(options);
  const answer =
    'folder' in from ? fileServer(from.folder, configuration) : proxyTo(from.bundlerPort);
  const server = createServer((request, response) => {
    // The app shows itself in a phone's frame; a foreign page could make players tap unseen buttons.
    response.setHeader('content-security-policy', "frame-ancestors 'self'");
    if (/^(127\.|\[::1\])/.test(`${request.headers.host}`)) {
      // The session's cookies belong to the name.
      const location = `http://localhost:${request.socket.localPort}${request.url}`;
      response.writeHead(302, { location }).end();
    } else if (pathOf(request) === '/build-config.js') {
      response.writeHead(200, { 'content-type': types['.js'], 'cache-control': 'no-store' });
      response.end(configuration);
    } else answer(request, response);
  });
  if ('bundlerPort' in from) passSockets(server, from.bundlerPort);
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(options.port, 'localhost', resolve);
  });
  return server;
}

function buildConfiguration({ port, flavour }: AppServerOptions): string {
  const configuration = {
    FLAVOR: flavour,
    BUILD_TYPE: 'debug',
    SENTRY_ENABLED: true,
    hosts: hostsFor(port),
    // Bengaluru, for computers that cannot tell where they stand.
    standInPosition: { latitude: 12.97, longitude: 77.59 },
  };
  return `window.velquaronBuild = ${JSON.stringify(configuration)};\n`;
}

const configurationTag = '<script src="/build-config.js" defer></script>';

/** Writes the configuration into the page: to fetch it by itself would delay every start on a slow line. */
function fileServer(folder: string, configuration: string) {
  const files = readFolder(folder);
  const page = `${files.get('/index.html')}`.replace(
    configurationTag,
    () => `<script>${configuration}</script>`,
  );
  const compressed = new Map<string, Buffer>();

  return (request: IncomingMessage, response: ServerResponse) => {
    const path = pathOf(request);
    // Every address without a file is a place inside the app.
    const name = files.has(path) || extname(path) !== '' ? path : '/index.html';
    const file = files.get(name);
    if (!file) {
      response.writeHead(404).end();
      return;
    }
    const extension = extname(name);
    response.setHeader('content-type', types[extension] ?? 'application/octet-stream');
    if (name === '/index.html') {
      response.setHeader('cache-control', 'no-store');
      response.end(page);
      return;
    }
    response.setHeader(
      'cache-control',
      /[-.][0-9a-f]{32}\./.test(name) ? 'public, max-age=31536000, immutable' : 'no-cache',
    );
    if (worthCompressing.has(extension) && /gzip/.test(`${request.headers['accept-encoding']}`)) {
      const body = compressed.get(name) ?? gzipSync(file);
      compressed.set(name, body);
      response.setHeader('content-encoding', 'gzip');
      response.end(body);
    } else response.end(file);
  };
}

/** All at once, because a later build may clear the folder away while the app is still served. */
function readFolder(folder: string): Map<string, Buffer> {
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  return new Map(
    names
      .filter((name) => statSync(join(folder, name)).isFile())
      .map((name) => [`/${name.replaceAll(sep, '/')}`, readFileSync(join(folder, name))]),
  );
}

function proxyTo(port: number) {
  return (request: IncomingMessage, response: ServerResponse) => {
    const { method, url, headers } = request;
    const passed = ask({ port, host: 'localhost', method, path: url, headers }, (reply) => {
      response.writeHead(reply.statusCode ?? 502, reply.headers);
      reply.pipe(response);
    });
    // Whoever opens the app at once sees it as soon as it is there.
    passed.on('error', () =>
      response.writeHead(502, { refresh: '1' }).end('The bundler does not answer yet.'),
    );
    request.pipe(passed);
  };
}

/** Fast refresh talks to the bundler over websockets. */
function passSockets(server: Server, port: number) {
  server.on('upgrade', (request, socket, head) => {
    const bundler = connect(port, 'localhost', () => {
      const lines = [`${request.method} ${request.url} HTTP/1.1`];
      for (let i = 0; i < request.rawHeaders.length; i += 2) {
        lines.push(`${request.rawHeaders[i]}: ${request.rawHeaders[i + 1]}`);
      }
      bundler.write(`${lines.join('\r\n')}\r\n\r\n`);
      bundler.write(head);
      bundler.pipe(socket).pipe(bundler);
    });
    bundler.on('error', () => socket.destroy());
    socket.on('error', () => bundler.destroy());
  });
}

function pathOf(request: IncomingMessage): string {
  try {
    return decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname);
  } catch {
    return '/';
  }
}
