import { setTimeout as wait } from 'node:timers/promises';
import { createPhone, startTestSandbox, type TestSandbox } from '../testing';
import { minute } from '../world/clock';

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = await startTestSandbox();
});
afterEach(() => sandbox.stop());

test('support calls back once, however often the same request arrives', async () => {
  const phone = createPhone(sandbox);
  await phone.logIn('9000000001');
  const ask = (gameId: string) => phone.refusal('POST /ameyo/scheduleCallback', { gameId });
  expect([await ask('1'), await ask('1'), await ask('2')]).toEqual([undefined, undefined, '8001']);
  sandbox.world.clock.move(16 * minute);
  await wait(1);
  expect(await ask('2')).toBeUndefined();
  const cases = sandbox.world.journal.read('support').map(({ content }) => content);
  expect(cases).toMatchObject([{ gameId: '1' }, { what: 'An agent calls' }, { gameId: '2' }]);
});

test('feedback is kept as it was typed', async () => {
  const phone = createPhone(sandbox);
  await phone.logIn('9000000001');
  const send = (feedback: unknown) =>
    phone.refusal('POST /Zenvor/v1/sendUserFeedbacks', { payload: { baseParams: { feedback } } });
  expect([await send(' More tables '), await send('')]).toEqual([undefined, '400']);
  const [kept] = sandbox.world.journal.read('support');
  expect(kept?.content).toMatchObject({ feedback: ' More tables ' });
});
