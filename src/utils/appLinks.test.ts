/*
 * Runs the three openers against a mocked `openUrl` and compares the full list of addresses that
 * reached it, so an address let through by mistake fails the test as well.
 */
import { openUrl } from '@/platform/links';
import { composeEmail, openDialer, openWebsite } from './appLinks';

// The mock has to return a promise, because `openInBackground` calls `catch` on the result.
jest.mock('@/platform/links', () => ({ openUrl: jest.fn(async () => {}) }));

it('opens what it is meant for and nothing else', () => {
  openDialer('+91 98765-43210;ext=1');
  composeEmail('a?b@velquaron.com');
  for (const url of ['https://velquaron.com/a?b#c', 'intent://pay', 'javascript:alert(1)']) {
    openWebsite(url);
  }
  expect(jest.mocked(openUrl).mock.calls.flat()).toEqual([
    'tel:+9198765432101',
    'mailto:a%3Fb@velquaron.com',
    'https://velquaron.com/a?b#c',
  ]);
});
