import { httpRequest } from '@/core/http/httpRequest';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { getWithdrawStatement } from '../walletApi';
import { confirmWithdrawal, placeWithdrawal } from './placeWithdrawal';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/random', () => ({
  randomBytes: jest.requireActual('node:crypto').randomBytes,
}));

const wish = '500 to Asha';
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
  else await placeWithdrawal({ ...placing, wish });
  return send.mock.lastCall?.[0] ?? '';
}

it('asks under the same name after the app was closed without an answer', async () => {
  jest.mocked(httpRequest).mockRejectedValue(lostAnswer);
  const first = await nameOf(lostAnswer);
  const stored = await storage.getItem('OPEN_WITHDRAWALS');
  expect(stored).toContain(first);
  expect(stored).not.toMatch(/Asha/);
  await jest.isolateModulesAsync(async () => {
    const { openRequest } = await import('./openRequests');
    expect(await openRequest(wish)).toBe(first);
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

it('asks anew for another like the one that was placed unheard, once the list has that', async () => {
  jest.mocked(httpRequest).mockRejectedValue(lostAnswer);
  const first = await nameOf(lostAnswer);
  const listed = { 4: { id: 4 }, 3: { id: 3 } };
  jest.mocked(httpRequest).mockResolvedValue({ data: listed } as never);
  await store.dispatch(getWithdrawStatement());

  const paid: string[] = [];
  const send = async (requestId: string) => {
    if (requestId !== first) paid.push(requestId);
    return { data: { id: requestId === first ? 3 : 5 } } as never;
  };
  const all = { ...listed, 5: { id: 5 }, 6: { id: 6 } };
  jest.mocked(httpRequest).mockResolvedValue({ data: all } as never);
  const outcome = await placeWithdrawal({ wish, send, onAnimationMissing: () => {} });
  expect(paid).toHaveLength(1);
  expect(outcome).toEqual({ is: 'placed', withdrawal: { id: 5 } });
});
