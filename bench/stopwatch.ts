import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findChromium } from '../scripts/chromium.mjs';

/** What a new browser does for itself is over by then. */
const settlingMs = 1000;
/** A page that takes longer will not open any more. */
const longestMs = 30_000;

/**
 * Times how long a page takes until a player can touch it, each time in a new browser. No developer
 * tools are attached: they slow a page down, a large script more than a small one.
 */
export async function startStopwatch(port: number) {
  const address = `http://localhost:${port}`;
  const folder = mkdtempSync(join(tmpdir(), 'stopwatch-'));
  let opening = '';
  let stop = (_time: number) => {};
  const server = createServer(async (request, response) => {
    if (request.method === 'POST') stop(Number(await once(request, 'data')));
    // The name by which the page knows a phone's screen, whatever the size of the window.
    const open = `name = 'phone'; setTimeout(() => location.replace('${opening}'), ${settlingMs})`;
    response.setHeader('content-type', 'text/html').end(`<script>${open}</script>`);
  });
  await once(server.listen(port, 'localhost'), 'listening');

  return {
    /** A copy of the built app whose page reports when `target` can be touched. */
    watch(app: string, target: string): string {
      const copy = mkdtempSync(join(folder, 'app-'));
      cpSync(app, copy, { recursive: true });
      const page = join(copy, 'index.html');
      const script = `<script>${watcher(target, address)}</script>`;
      writeFileSync(page, readFileSync(page, 'utf8').replace('</head>', `${script}</head>`));
      return copy;
    },

    async timeTo(url: string): Promise<number> {
      opening = url;
      const args = [
        '--headless=new',
        '--no-sandbox',
        '--no-first-run',
        // Keeps the browser open. Nobody calls there.
        '--remote-debugging-port=0',
        // As narrow as the browser allows, and as high as a phone.
        '--window-size=500,900',
        `--user-data-dir=${mkdtempSync(join(folder, 'browser-'))}`,
        address,
      ];
      const browser = spawn(findChromium() ?? 'chromium', args, { stdio: 'ignore' });
      const ended = once(browser, 'exit');
      try {
        return await new Promise<number>((resolve, reject) => {
          stop = resolve;
          setTimeout(() => reject(new Error(`${url} cannot be touched`)), longestMs).unref();
        });
      } finally {
        browser.kill();
        await ended;
      }
    },

    close() {
      server.close();
      rmSync(folder, { recursive: true, force: true, maxRetries: 5, retryDelay: 200 });
    },
  };
}

/** Looks only when something has come: frames drawn for its sake would cost each page another time. */
const watcher = (target: string, stopwatch: string) => `
  const find = () => document.querySelector('${target}');
  const observer = new MutationObserver(() => {
    if (!find()) return;
    observer.disconnect();
    requestAnimationFrame(function look() {
      const { x, y, width, height } = find()?.getBoundingClientRect() ?? {};
      const touched = width > 0 && document.elementFromPoint(x + width / 2, y + height / 2);
      if (!touched || !find().contains(touched)) return requestAnimationFrame(look);
      // By then the frame is drawn, and the page is free to answer.
      setTimeout(() => navigator.sendBeacon('${stopwatch}', performance.now()));
    });
  });
  observer.observe(document, { childList: true, subtree: true });`;
