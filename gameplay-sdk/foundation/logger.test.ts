/*
 * Checks when the log ships and what its lines then hold. The request is mocked, `shipped` gathers
 * the lines of its calls, and fake timers let the deferred shipping finish.
 */
import { httpRequest } from './http/httpRequest';
import { Logger } from './logger';
import { UserInfo } from './UserInfo';

jest.mock('./http/httpRequest');
const request = jest.mocked(httpRequest);
const shipped = () => request.mock.calls.flatMap(([{ body }]) => (body as { logs: string[] }).logs);

jest.useFakeTimers();

it('waits for a player, then ships everything at once without what opens a door', async () => {
  request.mockResolvedValue({ data: null });
  // One line more than a batch of 50, so only the missing player holds the log back.
  for (let line = 1; line <= 51; line++) Logger.write('line', line);
  await jest.runAllTimersAsync();
  expect(request).not.toHaveBeenCalled();

  UserInfo.getInstance().setUserId(42);
  const failedRequest = Object.assign(new Error('lost'), { toJSON: () => 'its whole body' });
  const address = 'ws://games/?sessionId=abc&table=7';
  Logger.write(address, { tableToken: 'key', otp: '1234', tableId: 7 }, failedRequest, null);
  Logger.write('one more');
  await jest.runAllTimersAsync();
  expect(request).toHaveBeenCalledTimes(1);
  // The 51 numbered lines and the address make 52; `one more` is not among them.
  expect(shipped()).toHaveLength(52);
  expect(shipped()[51]?.split(' - ').slice(1)).toEqual([
    'ws://games/?sessionId=[hidden]&table=7',
    '{"tableToken":"[hidden]","otp":"[hidden]","tableId":7}',
    '{"name":"Error","message":"lost"}',
    'null',
  ]);
});
