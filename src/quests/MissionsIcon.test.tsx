/*
 * Draws the missions icon against the real store with the HTTP layer mocked, and checks its count,
 * its press and its dealings with the arbiter that grants room for hints. The show helper is the
 * way in for each test: it joins a table in the store, renders, and lets the mocked replies
 * settle. Fake timers are in place before that, so the tests decide how far the hint gets before
 * the table goes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { httpRequest } from '@/core/http/httpRequest';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { MissionsIcon } from './MissionsIcon';
import type { Quest } from './questsRecords';

jest.mock('@/core/http/httpRequest');

const tableId = 12;
const practice = { field: 'winType', operator: 3, value: 'Practice' };
/**
 * The first two quests have no conditions and count at both tables. The third asks for a practice
 * win type, hence 2 at the cash table and 3 at the practice one.
 */
const quests = [[], [], [practice]].map(
  (conditions, questId) => ({ questId, status: 3, conditions }) as unknown as Quest,
);

/** As the table's own: grants the screen to whoever asks. */
const arbiter = {
  getGUIElementDisability: jest.fn(() => false),
  setGUIElementDisability: jest.fn(),
  registerGUIElement: jest.fn(),
  deRegisterGUIElement: jest.fn(),
  canShowGUIElement: jest.fn(() => true),
  handleSuccessfulShowOfGUIElement: jest.fn(),
};
const open = jest.fn();

async function show(gameId: number) {
  store.dispatch({
    type: 'GET_JOINED_GAMES_SUCCEEDED',
    payload: { games: { [tableId]: { gameId, shortName: 'Points' } } },
  } as never);
  const view = render(
    <Provider store={store}>
      <MissionsIcon
        currentTableId={tableId}
        openMissionsModal={open}
        GUIElementsController={{ getInstance: () => arbiter }}
      />
    </Provider>,
  );
  // Lets the promises begun on mount settle, so that the quests are in the store before a test
  // looks for the count.
  await act(async () => {});
  return view;
}
const hint = () => screen.queryByText('Click to see available missions!');

beforeAll(addGameSlices);
beforeEach(async () => {
  jest.useFakeTimers();
  // Forgets recorded calls but keeps implementations, so the arbiter goes on granting.
  jest.clearAllMocks();
  await storage.multiRemove(await storage.getAllKeys());
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => ({
    data: url === '/v2/quests' ? { quests } : {},
  })) as never);
});
afterEach(() => jest.useRealTimers());

it.each([
  ['a cash table', 1001, '2'],
  ['a practice table', 2001, '3'],
])('counts the missions of %s, and leads to them', async (_where, gameId, count) => {
  await show(gameId);
  expect(screen.getByText(count)).toBeTruthy();
  fireEvent.press(screen.getByText(count));
  expect(open).toHaveBeenCalledTimes(1);
});

it('gives the place of its hint back when the table goes while it shows', async () => {
  const { unmount } = await show(1001);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(hint()).toBeTruthy();
  unmount();
  expect(arbiter.handleSuccessfulShowOfGUIElement).toHaveBeenCalledTimes(1);
  // Compares the whole list of calls, so a second call would fail as well.
  expect(arbiter.setGUIElementDisability.mock.calls).toEqual([
    [TOOLTIP_TYPES.MISSIONS_TOOLTIP, true],
  ]);
});

it('asks for no place once the table has gone', async () => {
  const { unmount } = await show(1001);
  await act(() => jest.advanceTimersByTimeAsync(500));
  unmount();
  // Far beyond the 1000 ms by which the hint is up in the test above, so a timer that outlived the
  // icon would be caught.
  await jest.advanceTimersByTimeAsync(5000);
  expect(arbiter.deRegisterGUIElement).toHaveBeenCalled();
  expect(arbiter.canShowGUIElement).not.toHaveBeenCalled();
});
