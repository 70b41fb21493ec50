import { httpRequest } from '../../foundation/http/httpRequest';
import { startStore } from '../../testing/store';
import { LatencyController } from './LatencyController';

jest.mock('../../foundation/http/httpRequest');

it('tells the store of each new class of the network, and of nothing else', async () => {
  jest.useFakeTimers();
  const store = startStore();
  const controller = LatencyController.getInstance();
  const dispatch = jest.spyOn(store, 'dispatch');
  const strength = () => Object.values(store.getState().networkStrengthReducer);

  controller.init();
  controller.init();
  expect(dispatch).toHaveBeenCalledTimes(1);
  expect(strength()).toEqual([199, 'MEDIUM']);

  const probe = async (time: number | null) => {
    jest.mocked(httpRequest).mockImplementationOnce(async () => {
      if (time === null) throw new Error('Network Error');
      await new Promise((resolve) => setTimeout(resolve, time));
      return { data: null };
    });
    await jest.advanceTimersByTimeAsync(5000);
    await jest.advanceTimersByTimeAsync(time ?? 0);
    return strength();
  };
  expect(await probe(100)).toEqual([100, 'HIGH']);
  expect(await probe(90)).toEqual([100, 'HIGH']);
  expect(await probe(150)).toEqual([150, 'MEDIUM']);
  expect(await probe(200)).toEqual([200, 'LOW']);
  expect(await probe(450)).toEqual([200, 'LOW']);
  expect(await probe(null)).toEqual([200, 'LOW']);
  expect(dispatch).toHaveBeenCalledTimes(4);

  const answer = { data: null } as never;
  const slow = new Promise<never>((resolve) => setTimeout(() => resolve(answer), 12_000));
  jest.mocked(httpRequest).mockReturnValueOnce(slow).mockResolvedValueOnce(answer);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(strength()).toContain('HIGH');
  await jest.advanceTimersByTimeAsync(2000);
  expect(strength()).toContain('LOW');

  controller.dispose();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(httpRequest).toHaveBeenCalledTimes(8);
  controller.init();
  expect(dispatch).toHaveBeenCalledTimes(7);
  controller.dispose();
  jest.useRealTimers();
});
