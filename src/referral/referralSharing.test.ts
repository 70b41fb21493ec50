/*
 * Checks how referral links are built, kept and shared. Share targets, the check for installed
 * apps and the picture conversion are mocked and the link builder is spied on, while the tests
 * read storage and switch the user to see whose link is kept. Before each test the player is 7
 * again and storage is empty, so no test depends on another.
 */
import { UserInfo } from '@/core/identity/UserInfo';
import { firebaseService } from '@/core/services/firebaseService';
import { isAppInstalled } from '@/platform/sharing';
import { storage } from '@/platform/storage';
import {
  shareOfferToFriends,
  shareReferralViaMessenger,
  shareReferralViaWhatsApp,
  sharingPrivateReferralLink,
  sharingReferralLink,
} from './referralSharing';
import { openMessenger, openShareOptions, openWhatsApp } from './shareTargets';

jest.mock('@/platform/sharing', () => ({ isAppInstalled: jest.fn() }));
jest.mock('./shareTargets', () => ({
  openMessenger: jest.fn(),
  openShareOptions: jest.fn(async () => {}),
  openWhatsApp: jest.fn(async () => {}),
}));
jest.mock('./imageToBase64', () => ({ imageToBase64: async (url: string) => `picture of ${url}` }));

const build = jest.spyOn(firebaseService, 'dynamicLinksBuildShortLink');

beforeEach(async () => {
  // Clears the calls but keeps implementations, so the link builder is set anew below; one test
  // replaces it.
  jest.clearAllMocks();
  UserInfo.getInstance().setUserId(7);
  // Echoes whatever follows "code=", which lets the tests see how the code was encoded.
  build.mockImplementation(async (link) => `short for ${link.split('code=')[1]}`);
  await storage.multiRemove(await storage.getAllKeys());
});

it('builds a link once and keeps it for the player', async () => {
  expect(await sharingReferralLink('A&B')).toBe('short for A%26B');
  expect(await sharingReferralLink('OTHER')).toBe('short for A%26B');
  expect(build).toHaveBeenCalledTimes(1);
  expect(await storage.getItem('Referral-link7')).toBe('short for A%26B');

  // The key ends in the player's id, so player 8 gets a link of their own.
  UserInfo.getInstance().setUserId(8);
  expect(await sharingReferralLink('OTHER')).toBe('short for OTHER');
});

it('keeps no link that was built without a code or not at all', async () => {
  expect(await sharingPrivateReferralLink('')).toBeUndefined();
  expect(build).not.toHaveBeenCalled();
  // Fails once only, so the last call shows that a failure does not block a later build.
  build.mockRejectedValueOnce(new Error('offline'));
  expect(await sharingPrivateReferralLink('CODE')).toBeUndefined();
  expect(await storage.getAllKeys()).toEqual([]);
  expect(await sharingPrivateReferralLink('CODE')).toBe('short for CODE');
});

it('a link that arrives late is not kept for the next player', async () => {
  // The player changes while the link is being built. The caller still gets the link, but it is
  // stored for neither player.
  build.mockImplementation(async () => {
    UserInfo.getInstance().setUserId(8);
    return 'late link';
  });
  expect(await sharingReferralLink('CODE')).toBe('late link');
  expect(await storage.getAllKeys()).toEqual([]);
});

it('fills in code and link, however they are written', async () => {
  const offer = '<<referralcode>> at <<LINK>>, <<ReferralCode>>!';
  // In a replacement string "$&" would insert the matched text; here the code has to appear as
  // written, and encoded only within the link.
  await shareOfferToFriends(offer, '', 19, 'C$&1');
  expect(openShareOptions).toHaveBeenCalledWith('C$&1 at short for C%24%261, C$&1!');

  await shareOfferToFriends('Play', 'http://x/offer.png', 18, 'CODE');
  expect(openWhatsApp).toHaveBeenCalledWith('Play', 'picture of http://x/offer.png');
});

it.each([
  ['a contact gets a chat', ['hello', '98', 'hi there'], ['hi there', '', '98']],
  [
    'a number alone changes nothing',
    ['hello', '98'],
    ['hello', expect.stringContaining('refer-image.png')],
  ],
] as [string, [string, string, string?], unknown[]][])(
  'WhatsApp: %s',
  async (_why, given, opened) => {
    await shareReferralViaWhatsApp(...given);
    expect(openWhatsApp).toHaveBeenCalledWith(...opened);
  },
);

it('without Messenger the message goes to the share sheet', async () => {
  // Installed for the first call, missing for the second. Messenger takes the link alone, the
  // share sheet the whole message.
  jest.mocked(isAppInstalled).mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  await shareReferralViaMessenger('Play at http://x', 'http://x');
  expect(openMessenger).toHaveBeenCalledWith('http://x');
  await shareReferralViaMessenger('Play at http://x', 'http://x');
  expect(openShareOptions).toHaveBeenCalledWith('Play at http://x');
});
