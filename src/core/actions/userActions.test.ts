/*
 * Checks the requests that userActions.ts builds. Each row holds a ready action and the part of
 * the request it should lead to; the body runs the action with an empty dispatch and reads what
 * reached the mocked httpRequest.
 */
import { httpRequest } from '../http/httpRequest';
import * as actions from './userActions';

jest.mock('../http/httpRequest');

const api = 'http://localhost:4001';

it.each([
  ['a task that is asked for often', actions.getTaskStatus(), { timeout: 1500, retry: true }],
  [
    'gifts of a kind',
    actions.getUserGift(),
    { extraParams: { withCatch: true, giftType: 'registration_gift' } },
  ],
  ['a bank account from the old screen', actions.updateUserKYC({}), { params: undefined }],
  [
    'a UPI id from the new screen',
    actions.verifyUpi({ upiId: 'a@b', consent: true }, true),
    { params: { isRequestFromNewUI: true } },
  ],
  [
    'a document',
    actions.uploadKYCImage('PAN', new FormData()),
    { baseURL: api, params: { docType: 'PAN' } },
  ],
  [
    'profiles of one player',
    actions.getPlayerProfile([7]),
    { params: { userIds: [7], getCompleteProfileData: false } },
  ],
])('asks for %s', async (_what, action, expected) => {
  const request = jest.mocked(httpRequest).mockResolvedValue({ data: undefined });
  await action(() => {});
  // Taking params out and putting it back makes the key exist even without a query, because
  // toMatchObject does not accept a missing key where undefined is expected.
  const { params, ...sent } = request.mock.lastCall?.[0] ?? { url: '' };
  expect({ ...sent, params }).toMatchObject(expected);
});
