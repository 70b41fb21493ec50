/*
 * Checks which options the API actions hand to httpRequest, without a network. The request module
 * is mocked, each action from the table runs with a dispatch that does nothing, and the latest
 * call is compared with the expected part.
 */
import { getTaskStatus } from '@/address/addressApi';
import { httpRequest } from '@/core/http/httpRequest';
import * as kyc from '@/kyc/kycApi';
import { getPlayerProfile } from '@/players/playersApi';
import { getUserGift } from '@/rewards/rewardsApi';

jest.mock('@/core/http/httpRequest');

const api = 'http://localhost:4001';

it.each([
  ['a task that is asked for often', getTaskStatus(), { timeout: 1500, retry: true }],
  [
    'gifts of a kind',
    getUserGift(),
    { extraParams: { withCatch: true, giftType: 'registration_gift' } },
  ],
  ['a bank account from the old screen', kyc.updateUserKYC({}), { params: undefined }],
  [
    'a UPI id from the new screen',
    kyc.verifyUpi({ upiId: 'a@b', consent: true }, true),
    { params: { isRequestFromNewUI: true } },
  ],
  [
    'a document',
    kyc.uploadKYCImage('PAN', new FormData()),
    { baseURL: api, params: { docType: 'PAN' } },
  ],
  [
    'profiles of one player',
    getPlayerProfile([7]),
    { params: { userIds: [7], getCompleteProfileData: false } },
  ],
])('asks for %s', async (_what, action, expected) => {
  const request = jest.mocked(httpRequest).mockResolvedValue({ data: undefined });
  await action(() => {});
  // Taking params out and putting it back makes the key exist even where the request left it out;
  // toMatchObject needs the key to match an expected undefined.
  const { params, ...sent } = request.mock.lastCall?.[0] ?? { url: '' };
  expect({ ...sent, params }).toMatchObject(expected);
});
