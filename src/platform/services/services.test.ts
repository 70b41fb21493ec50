import { fetchAndActivate, readRemoteValue, setRemoteDefaults } from '../remoteConfigService';
import { recordServiceEvent } from './servicesHost';

jest.unmock('./servicesHost');

const reply = (data: unknown) =>
  ({ ok: true, status: 200, json: async () => ({ status: { success: true }, data }) }) as Response;

const asked = jest.spyOn(globalThis, 'fetch');

const sent = () => asked.mock.calls.map(([, init]) => JSON.parse(String(init?.body)).events);

it('sends events together, in order, and goes on after some that could not be sent', async () => {
  jest.useFakeTimers();
  asked.mockRejectedValueOnce(new Error('down')).mockResolvedValue(reply({}));
  for (const name of ['first', 'second']) recordServiceEvent('engagement', { name });
  await jest.advanceTimersByTimeAsync(2000);
  recordServiceEvent('engagement', { name: 'third' });
  await jest.advanceTimersByTimeAsync(2000);
  jest.useRealTimers();
  expect(sent()).toEqual([[{ name: 'first' }, { name: 'second' }], [{ name: 'third' }]]);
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
