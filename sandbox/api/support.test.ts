/*
 * Sends callbacks, tickets and feedback to the support desk and reads in the world's journal what
 * has arrived there. Each test starts a new sandbox, so the journal holds nothing but its own
 * cases.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { createPhone, startTestSandbox, type TestSandbox } from '../testing';
import { minute } from '../world/clock';

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = await startTestSandbox();
});
afterEach(() => sandbox.stop());

const casesOf = ({ world }: TestSandbox) =>
  world.journal.read('support').map(({ content }) => content);

test('support calls back once, however often the same request arrives, and again when asked later', async () => {
  const phone = createPhone(sandbox);
  await phone.logIn('9000000001');
  const ask = (topic: string) => phone.refusal('POST /ameyo/scheduleCallback', { topic });
  // The repeated request is accepted without a word, and only one about something else is refused
  // while a call is awaited.
  expect([await ask('1'), await ask('1'), await ask('2')]).toEqual([undefined, undefined, '8001']);
  const untilCalled = () => {
    // The call comes after half of 15 minutes. Eight minutes are past these 7.5, so the agent has
    // called and the case is closed.
    sandbox.world.clock.move(8 * minute);
    return wait(1);
  };
  await untilCalled();
  expect(await ask('1')).toBeUndefined();
  await untilCalled();
  // Five requests leave only two cases and two calls: neither the repetition nor the refusal is
  // written down.
  expect(casesOf(sandbox)).toMatchObject([
    { topic: '1' },
    { what: 'An agent calls' },
    { topic: '1' },
    { what: 'An agent calls' },
  ]);
});

test('a ticket is taken with pictures and documents, by what they really are', async () => {
  const phone = createPhone(sandbox);
  await phone.logIn('9000000001');
  const send = (...contents: string[]) => {
    const form = new FormData();
    for (const content of contents) {
      // Type and name are false on purpose, since the type has to come from the content. Latin1
      // makes one byte of each character, so that \x89 stays the single byte with which a PNG
      // begins.
      const file = new Blob([Buffer.from(content, 'latin1')], { type: 'text/html' });
      form.append('file', file, '../<b>.png');
    }
    form.append('description', 'x'.repeat(900));
    return phone.refusal('POST /_uploads/api/freshdesk/createTicket', form);
  };
  const png = '\x89PNG and so on';
  // In turn: a content of no accepted kind, a picture of more than 5 MB, and one file more than
  // the four allowed.
  expect(await send('<script>')).toBe('415');
  expect(await send(`${png}${' '.repeat(5 * 1024 * 1024)}`)).toBe('413');
  expect(await send(png, png, png, png, png)).toBe('413');
  expect(await send(png, '%PDF-1.4')).toBeUndefined();

  const [ticket, ...others] = casesOf(sandbox);
  // The three refused tickets must not have left anything behind.
  expect(others).toEqual([]);
  const { files } = ticket as { files: { id: string; type: string }[] };
  expect(files.map(({ type }) => type)).toEqual(['image/png', 'application/pdf']);
  const shown = await fetch(`${sandbox.urls.page}/attachments/${files[0]?.id}`);
  expect(shown.headers.get('content-type')).toBe('image/png');
  expect(Buffer.from(await shown.arrayBuffer()).toString('latin1')).toBe(png);
});

// The last category is a name that every plain object inherits; it must not pass for a known one.
test.each([
  { hcCategory: 'withdrawals', transactionId: '10000001' },
  { hcCategory: 'recentGames', gameId: '1' },
  { hcCategory: 'constructor', gameId: '1' },
])('nobody gets support for what is not theirs: %j', async (fields) => {
  const phone = createPhone(sandbox);
  await phone.logIn('9000000001');
  expect(await phone.refusal('POST /ameyo/scheduleCallback', fields)).toBe('404');
  expect(casesOf(sandbox)).toEqual([]);
});

test('feedback is kept as it was typed', async () => {
  const phone = createPhone(sandbox);
  await phone.logIn('9000000001');
  const send = (feedback: unknown) =>
    phone.refusal('POST /Zenvor/v1/sendUserFeedbacks', { payload: { baseParams: { feedback } } });
  // The spaces around the text stay, but an empty text is refused.
  expect([await send(' More tables '), await send('')]).toEqual([undefined, '400']);
  expect(casesOf(sandbox)).toMatchObject([{ feedback: ' More tables ' }]);
});
