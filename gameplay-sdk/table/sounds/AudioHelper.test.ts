/*
 * Sends events over the engine bus and counts how often a mocked sound plays, to show that each
 * table has a gate of its own.
 */
import { loadSound } from '@/platform/sounds';
import { EM_EVENTS, engineBus } from '../../engine/eventBus';
import { startStore } from '../../testing/store';
import { AudioHelper } from './AudioHelper';

jest.mock('@/platform/sounds');

const play = jest.fn();
/**
 * Made before the first event, because its gates listen to the bus only from then on. Both tests
 * share it.
 */
const helper = AudioHelper.getInstance();

const turnPasses = (tableId: number) =>
  engineBus.emit(EM_EVENTS.processUIResponse, {
    responseType: '',
    tableId,
    data: { type: 'moveb_response' } as never,
  });

beforeEach(() => {
  play.mockClear();
  startStore();
  jest.mocked(loadSound).mockReturnValue({ play, stop() {}, release() {} });
});

it('plays once for each event, at the table where it happened', () => {
  turnPasses(12);
  // Table 13 has had no event, so its gate is shut.
  helper.playSound('MyPlayerTurn', true, 13);
  expect(play).not.toHaveBeenCalled();
  for (const _seat of [1, 2, 3]) helper.playSound('MyPlayerTurn', true, 12);
  expect(play).toHaveBeenCalledTimes(1);
});

it('stays silent when muted, and plays what is still new afterwards', () => {
  turnPasses(12);
  // The muted call returns before it touches the gate, so the next one still finds it open.
  helper.playSound('OtherPlayerTurn', false, 12);
  expect(play).not.toHaveBeenCalled();
  helper.playSound('OtherPlayerTurn', true, 12);
  expect(play).toHaveBeenCalledTimes(1);
});
