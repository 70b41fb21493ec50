import { showNotification } from '../notifications';
import { openStream } from '../services/openStream';
import { onBackgroundPush } from '.';

jest.mock('../notifications', () => ({ showNotification: jest.fn(async () => {}) }));
jest.mock('../services/openStream');

it('shows a message once, however often the app’s window was opened', async () => {
  onBackgroundPush(() => {});
  onBackgroundPush(() => {});
  await new Promise(setImmediate);
  const [, tell] = jest.mocked(openStream).mock.lastCall ?? [];
  tell?.(JSON.stringify({ kind: 'push', content: { title: 'Your table waits' } }));
  expect(showNotification).toHaveBeenCalledTimes(1);
});
