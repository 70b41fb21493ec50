/*
 * Checks how settle and settleState find out what became of a request, given its outcome and what
 * the record says. The helper settled starts the request and runs the fake timers to their end, so
 * that the pauses between readings of the record take no real time.
 */
import { SilentServerError } from './sendRequest';
import { type Recorded, settle, settleState } from './settle';

const refusal = [{ code: '2039', message: 'blocked' }];
const lost = new Error('Network Error');

/**
 * Gives a function, not a promise: a rejected promise made while the table is built would have no
 * handler yet.
 */
const throwing = (failure: unknown) => async () => {
  throw failure;
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function settled(request: () => Promise<unknown>, isDone: () => Promise<Recorded>) {
  const outcome = settle(request() as Parameters<typeof settle>[0], isDone);
  await jest.runAllTimersAsync();
  return outcome;
}

it.each([
  ['an answer', async () => ({ data: 7 }), undefined, { is: 'done', data: 7 }],
  ['a refusal that is thrown', throwing(refusal), true, { is: 'refused', errors: refusal }],
  ['a refusal that is returned', async () => refusal, true, { is: 'refused' }],
  ['a lost answer, and the record holds the change', throwing(lost), true, { is: 'done' }],
  ['a lost answer, and the record does not', async () => lost, false, { is: 'notDone' }],
  ['a lost refusal', throwing(lost), refusal, { is: 'refused', errors: refusal }],
  ['a lost answer, and no word from the record', throwing(lost), undefined, { is: 'unknown' }],
])('%s', async (_case, request, inRecord, expected) => {
  await expect(settled(request, async () => inRecord)).resolves.toMatchObject(expected);
});

it('asks for the record again while the line is gone', async () => {
  const read = jest.fn().mockRejectedValueOnce(lost).mockResolvedValue(true);
  await expect(settled(throwing(lost), read)).resolves.toEqual({ is: 'done' });
});

it('a server that was only silent may still do it a moment later', async () => {
  // The first reading says no, but the request may still be at work, so settle waits 5000 ms and
  // reads again. After a plain Error the first no would count.
  const read = jest.fn().mockResolvedValueOnce(false).mockResolvedValue(true);
  await expect(settled(throwing(new SilentServerError()), read)).resolves.toEqual({ is: 'done' });
});

it('does not wait for ever for a record that is silent', async () => {
  const outcome = settle(throwing(lost)(), () => new Promise(() => {}));
  await jest.advanceTimersByTimeAsync(20_000);
  await expect(outcome).resolves.toEqual({ is: 'unknown' });
});

// A refusal makes settleState read the state once more; if it is reached already, the request
// counts as done.
it.each([
  ['is there', true, 'done'],
  ['is not there', false, 'refused'],
])('a state that was refused and %s all the same', async (_what, isThere, is) => {
  await expect(settleState(throwing(refusal)(), async () => isThere)).resolves.toMatchObject({
    is,
  });
});
