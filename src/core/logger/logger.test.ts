/*
 * Drives the log through the shared UserInfo and a mocked httpRequest, whose calls stand for
 * shipped batches.
 */
import { httpRequest } from '../http/httpRequest';
import { UserInfo } from '../identity/UserInfo';
import { Logger } from '.';

jest.mock('../http/httpRequest');

const collector = jest.mocked(httpRequest);
const shipped = () => collector.mock.calls.map(([{ body }]) => body as { logs: unknown[] });
const signIn = (userId: number) => UserInfo.getInstance().setUserId(userId);
const write = (lines: number) => {
  for (let line = 1; line <= lines; line += 1) Logger.write('line', line);
};

it('keeps the newest thousand entries until a player is known, then ships in batches', async () => {
  collector.mockResolvedValue({ data: undefined });
  write(1200);
  expect(collector).not.toHaveBeenCalled();

  signIn(42);
  // The 1201st entry: the 201 oldest are gone, and the whole thousand leaves in one call, far
  // beyond the batch size of 10.
  Logger.writeToELK('withdrawal', 'placed');
  expect(shipped()).toHaveLength(1);
  expect(shipped()[0]).toMatchObject({ userId: 42 });
  expect(shipped()[0]?.logs).toHaveLength(1000);
  expect(shipped()[0]?.logs.at(-1)).toEqual({
    type: 'withdrawal',
    log: expect.stringMatching(/ - placed$/),
  });

  // Ten lines stay waiting; the eleventh below sets off the second call, which is rejected.
  write(10);
  expect(collector).toHaveBeenCalledTimes(1);
  collector.mockRejectedValueOnce(new Error('Network Error'));
  write(1);
  // Gives the rejection its turn, so the failure line is queued before the next ten and heads the
  // third batch.
  await Promise.resolve();
  write(10);
  expect(collector).toHaveBeenCalledTimes(3);
  expect(shipped()[2]?.logs[0]).toContain('Failed to publish logs');
});
