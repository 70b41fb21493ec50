/*
 * Asks a running sandbox over HTTP for short links, the log host's limit and the lobby count. The
 * tests share one sandbox, so what one of them writes is still there for the next.
 */
import { startTestSandbox, type TestSandbox } from '../testing';

let sandbox: TestSandbox;
beforeAll(async () => {
  sandbox = await startTestSandbox();
});
afterAll(() => sandbox.stop());

const post = async (address: string, body: object) => {
  const reply = await fetch(address, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
  return reply.json();
};

test('a short link leads to its place in the app', async () => {
  const link = `${sandbox.urls.app}/?code=ASHA22`;
  const { data } = await post(`${sandbox.urls.services}/links`, { link });
  // Without `manual`, fetch would follow the redirect and the `location` header could not be read.
  const { headers } = await fetch(data.shortLink, { redirect: 'manual' });
  expect(headers.get('location')).toBe(link);
});

test.each(['a:@example.com', '//example.com/', 'https://example.com/?code=ASHA22', 'javascript:1'])(
  'there is no short link to %s',
  async (link) => {
    const { status } = await post(`${sandbox.urls.services}/links`, { link });
    expect(status.errors).toMatchObject([{ code: '400' }]);
  },
);

test('large logs push out the oldest ones', async () => {
  for (let sent = 0; sent < 8; sent++) {
    // Each log repeats a single digit, so its first character tells which one it is: of 0 to 7
    // five stay, and the last begins with 7.
    await post(`${sandbox.urls.log}/logsHandler`, { logs: [`${sent}`.repeat(900_000)] });
  }
  const kept = sandbox.world.journal.read('logs');
  expect(kept).toHaveLength(5);
  expect(kept.at(-1)?.content).toMatchObject({ line: expect.stringMatching(/^7/) });
});

test('nobody is counted in the lobby who is not there', async () => {
  const reply = await fetch(`${sandbox.urls.cdn}/papi/home/summary`);
  expect((await reply.json()).data).toEqual({ onlineUsers: { count: 0 } });
});
