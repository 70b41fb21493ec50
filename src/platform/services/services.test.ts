import { fetchAndActivate, readRemoteValue, setRemoteDefaults } from '../remoteConfigService';
import { recordServiceEvent } from './servicesHost';

const reply = (data: unknown) =>
  ({ ok: true, status: 200, json: async () => ({ status: { success: true }, data }) }) as Response;

const asked = jest.spyOn(globalThis, 'fetch');

it('keeps the order of events, and goes on after one that could not be sent', async () => {
  asked.mockRejectedValueOnce(new Error('down')).mockResolvedValue(reply({}));
  for (const name of ['first', 'second', 'third']) recordServiceEvent('engagement', { name });
  await new Promise((resolve) => setTimeout(resolve));
  const names = asked.mock.calls.map(([, init]) => JSON.parse(String(init?.body)).name);
  expect(names).toEqual(['first', 'second', 'third']);
});

it('reads remote values before defaults, and tells whether fetched ones are new', async () => {
  await setRemoteDefaults({ add_cash_min_amount: 20, enable_vibration: false });
  asked.mockResolvedValue(reply({ enable_vibration: true }));
  expect(await fetchAndActivate()).toBe(true);
  expect(await fetchAndActivate()).toBe(false);
  expect(readRemoteValue('enable_vibration')).toMatchObject({ boolean: true, source: 'remote' });
  expect(readRemoteValue('add_cash_min_amount')).toMatchObject({ number: 20, source: 'default' });
  expect(readRemoteValue('unknown')).toMatchObject({ text: '', number: 0, source: 'static' });
});
