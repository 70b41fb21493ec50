import { createCrashScope, startCrashService } from '@/platform/crashService';
import { SdkSentryEvents } from './crashReports';

jest.mock('@/platform/crashService');

const captureException = jest.fn();
const setUser = jest.fn();

it.each([
  ['nothing without a key', '', false, 0, 0],
  ['through a service of its own', 'key', false, 1, 1],
  ["through the host's service", '', true, 0, 1],
  ["through the host's service, whatever the key", 'key', true, 0, 1],
  ['nothing after a start without a key', '', false, 0, 0],
])('reports %s', (_what, dsn, isHostReporting, services, reports) => {
  jest.clearAllMocks();
  jest.mocked(createCrashScope).mockReturnValue({ captureException, setUser } as never);
  SdkSentryEvents.init(dsn, 'production', '9.0.0', '454', true, true, isHostReporting);
  SdkSentryEvents.setUser({ userId: 0 });
  SdkSentryEvents.captureException(new Error('Broken'));
  expect(startCrashService).toHaveBeenCalledTimes(services);
  expect(captureException).toHaveBeenCalledTimes(reports);
  if (reports) expect(setUser).toHaveBeenCalledWith({ id: '0' });
});
