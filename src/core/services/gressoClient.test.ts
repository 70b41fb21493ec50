/*
 * Sends one event of each shape and checks the area, method and body of the request, while the
 * request itself fails.
 */
import { httpRequest } from '../http/httpRequest';
import { gressoClient } from './gressoClient';

jest.mock('../http/httpRequest');

it.each([
  [
    'a count',
    () => gressoClient.placePellithGresso('appOpenedViaDynamicLink'),
    'pellith',
    { feature: 'appOpenedViaDynamicLink', count: 1 },
  ],
  [
    'an event of a player',
    () => gressoClient.recordSulvaneEvents('aadharVerificationFailed'),
    'sulvane',
    { feature: 'aadharVerificationFailed', userId: 0, bundleVersion: 454 },
  ],
  [
    'an anomaly under a name of 30 characters at most',
    () => gressoClient.trackZodozODEAnomaly('gamePlay', 'a'.repeat(31), 'x'),
    'pellith',
    { feature: 'gamePlay', ['a'.repeat(30)]: 'x' },
  ],
])('sends %s and never fails', async (_what, send, area, body) => {
  // Each request is rejected, so a case passes only if the call doesn't throw.
  const request = jest.mocked(httpRequest).mockRejectedValue(new Error('Network Error'));
  send();
  // Lets the rejection travel on before the test looks at the request.
  await Promise.resolve();
  expect(request).toHaveBeenLastCalledWith(
    expect.objectContaining({ url: `/api/gresso/${area}`, method: 'POST', body }),
  );
});
