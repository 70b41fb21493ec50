import { httpRequest } from '@/core/http/httpRequest';
import { confirmWithdrawal, placeWithdrawal } from './placeWithdrawal';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/random', () => ({
  randomBytes: jest.requireActual('node:crypto').randomBytes,
}));

const lostAnswer = new Error('Network Error');
const codeWanted = [{ code: '4012', message: 'Enter the code' }];
const wrongCode = [{ code: '2007', message: 'Not right' }];

/** Asks for one and the same withdrawal, or sends its code, and tells the name of the request. */
async function nameOf(reply: unknown, code?: string): Promise<string> {
  const send = jest.fn(async (_requestId: string) => {
    if (reply instanceof Error || Array.isArray(reply)) throw reply;
    return { data: reply } as never;
  });
  const placing = { send, onAnimationMissing: () => {} };
  if (code) await confirmWithdrawal(code, placing);
  else await placeWithdrawal({ ...placing, wish: '500 to Asha' });
  return send.mock.lastCall?.[0] ?? '';
}

it('asks under the same name after the app was closed without an answer', async () => {
  jest.mocked(httpRequest).mockRejectedValue(lostAnswer);
  const first = await nameOf(lostAnswer);
  await jest.isolateModulesAsync(async () => {
    const { openRequest } = await import('./openRequests');
    expect(await openRequest('500 to Asha')).toBe(first);
    expect(await openRequest('600 to Asha')).not.toBe(first);
  });
  await nameOf(wrongCode);
});

it('asks under the same name until the withdrawal is known to be placed', async () => {
  jest.mocked(httpRequest).mockRejectedValue(lostAnswer);
  const first = await nameOf(codeWanted);
  await nameOf(lostAnswer, '1234');
  await nameOf(wrongCode, '5678');
  expect(await nameOf(codeWanted)).toBe(first);
  await nameOf({ id: 1 }, '1234');
  expect(await nameOf({ id: 2 })).not.toBe(first);
});
