/*
 * Checks that `getUserSummary` drops an overtaken answer. Each mocked request leaves its resolver
 * in `answers`, so the test can settle the second before the first; actions without a payload stay
 * out of `balances`.
 */
import { httpRequest } from '../http/httpRequest';
import { getUserSummary } from './userApi';

jest.mock('@/platform/toast');
jest.mock('../http/httpRequest');

it('keeps the newer balance when an older answer comes last', async () => {
  const answers: ((reply: object) => void)[] = [];
  jest
    .mocked(httpRequest)
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve as never)));
  const balances: unknown[] = [];
  const ask = () =>
    getUserSummary()((action) => 'payload' in action && balances.push(action.payload));
  const requests = [ask(), ask()];
  answers[1]?.({ data: 'after the withdrawal' });
  await requests[1];
  answers[0]?.({ data: 'before it' });
  await requests[0];
  expect(balances).toEqual(['after the withdrawal']);
});
