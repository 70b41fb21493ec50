import { showToast } from '@/platform/toast';
import { EM_EVENTS, engineBus } from '../../../engine/eventBus';
import { GamesController } from '../../../engine/GamesController';
import { startStore } from '../../../testing/store';
import { leaveTable } from './leaveTable';

jest.mock('@/platform/toast');

it('says why the player cannot leave, and keeps nobody waiting who asks meanwhile', () => {
  startStore();
  jest.spyOn(GamesController, 'getTableController').mockReturnValue({} as never);
  const request = jest.fn();
  engineBus.on(EM_EVENTS.processUIRequest, request);
  const inMenu = jest.fn();
  const inResults = jest.fn();

  leaveTable(9, inMenu);
  leaveTable(9, inResults);
  expect(request).toHaveBeenCalledTimes(1);
  expect(inResults).toHaveBeenCalledWith(false);
  expect(inMenu).not.toHaveBeenCalled();

  request.mock.lastCall?.[0].callback({ message: 'Too late' });
  expect(showToast).toHaveBeenCalledWith('Too late', expect.any(Number));
  expect(inMenu).toHaveBeenCalledWith(false);
});
