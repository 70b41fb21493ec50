/*
 * Checks which address or share call each target ends in, with links, sharing and toasts replaced
 * by mocks. The first table covers apps that are there, the second apps that are missing, where
 * the share sheet must get the text instead.
 */
import { ToastMessage } from '@/core/toast';
import { canOpenUrl, openUrl } from '@/platform/links';
import { share, shareToApp } from '@/platform/sharing';
import * as targets from './shareTargets';

jest.mock('@/platform/links', () => ({ openUrl: jest.fn(), canOpenUrl: jest.fn() }));
jest.mock('@/platform/sharing', () => ({ share: jest.fn(), shareToApp: jest.fn() }));
jest.mock('@/core/toast', () => ({ ToastMessage: jest.fn() }));

const opened = () => jest.mocked(openUrl).mock.calls.map(([url]) => url);

// By default every app is there and every call succeeds; a test overrides what it wants to fail.
// This has to be set before each test, because `resetAllMocks` also removes the mocked results.
beforeEach(() => {
  jest.mocked(openUrl).mockResolvedValue();
  jest.mocked(canOpenUrl).mockResolvedValue(true);
  jest.mocked(share).mockResolvedValue('shared');
  jest.mocked(shareToApp).mockResolvedValue('shared');
});
afterEach(() => jest.resetAllMocks());

/**
 * Full of characters with a meaning in an address: left as they are, `&` would start a new
 * parameter and `#` would cut the rest off. Encoded, `&` is %26, `#` is %23, `?` is %3F and `=` is
 * %3D.
 */
const text = 'Win & play #1?phone=2';
const encoded = 'Win%20%26%20play%20%231%3Fphone%3D2';

it.each([
  [
    'a chat',
    () => targets.openWhatsApp(text, '', '98&1'),
    `whatsapp://send?text=${encoded}&phone=98%261`,
  ],
  ['a message', () => targets.openTelegram(text), `tg://msg?text=${encoded}`],
  ['a post', () => targets.openFacebook(text), `fb://publish?text=${encoded}`],
  ['a tweet', () => targets.openTwitter(text), `twitter://post?message=${encoded}`],
  [
    'a link',
    () => targets.openMessenger('http://x/?a=1'),
    'fb-messenger://share?link=http%3A%2F%2Fx%2F%3Fa%3D1',
  ],
])('%s keeps every character where it belongs', async (_what, open, url) => {
  await open();
  expect(opened()).toEqual([url]);
});

it('WhatsApp gets the picture when no number is given', async () => {
  await targets.openWhatsApp(text, 'data:image/png;base64,AA');
  expect(shareToApp).toHaveBeenCalledWith('whatsapp', {
    title: '',
    message: text,
    image: 'data:image/png;base64,AA',
  });
});

it.each([
  ['WhatsApp', () => targets.openWhatsApp(text, 'data:', '98')],
  ['Telegram', () => targets.openTelegram(text)],
  ['Facebook', () => targets.openFacebook(text)],
  ['Messenger', () => targets.openMessenger(text)],
  ['Instagram', () => targets.openInstagram(text)],
  ['Twitter', () => targets.openTwitter(text)],
])('without %s the share sheet takes over', async (_app, open) => {
  jest.mocked(canOpenUrl).mockResolvedValue(false);
  jest.mocked(openUrl).mockRejectedValue(new Error('No app'));
  jest.mocked(shareToApp).mockRejectedValue(new Error('No app'));
  await open();
  // Messenger, Instagram and Twitter return nothing to wait for and call the share sheet from a
  // `catch`; this gives that handler another turn.
  await Promise.resolve();
  expect(share).toHaveBeenCalledWith({ message: text });
});

// `openShareOptions` must resolve even though `share` rejects: the toast is the only sign of the
// failure.
it('says so when sharing fails', async () => {
  jest.mocked(share).mockRejectedValue(new Error('No sheet'));
  await targets.openShareOptions(text);
  expect(ToastMessage).toHaveBeenCalledWith({
    message: 'Some error occurred, Please try again...',
    duration: 2000,
  });
});
