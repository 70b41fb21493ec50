/*
 * Checks what the missions widget shows for a quest's status, progress and turn, and when it
 * fetches again. Each test draws the widget over a made-up state, with the network mocked, the
 * timers faked and the player's id fixed, then lets pending work settle before it looks.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { UserInfo } from '@/core/identity/UserInfo';
import { type RootState, store } from '@/store';
import type { Quest } from '../questsRecords';
import { MissionsWidget } from './MissionsWidget';

jest.mock('@/core/http/httpRequest');

const tableId = 12;
const [me, other] = [1, 2];
const joinedGames = { [tableId]: { gameId: 1001, shortName: 'Points' } };

/** The player's table as the widget reads it. */
function show(
  quest: Partial<Quest> | undefined,
  currentPlayer: number,
  currentState = 'running',
  draw: (widget: ReactElement) => unknown = render,
) {
  const state = store.getState();
  const quests = quest ? [{ questId: 7, conditions: [], ...quest }] : [];
  // The rest of the state stays real, so selectors that read other slices still find them.
  const seen = {
    ...state,
    gamePlayUserQuestsReducer: { userQuestsData: { quests } },
    joinedGamesReducer: { joinedGames },
    gamePlayReducer: {
      currentTableId: tableId,
      tables: { [tableId]: { currentState, running: { currentPlayer } } },
    },
  } as unknown as RootState;
  // Only reading is replaced: dispatched actions go to the real store, so no reply changes what
  // the widget sees during a test.
  draw(
    <Provider store={{ ...store, getState: () => seen }}>
      <MissionsWidget currentTableId={tableId} openMissionsModal={() => {}} />
    </Provider>,
  );
}
const at = (value: number) =>
  ({
    status: 3,
    additionalCtaInfo: 'Win ₹15',
    progress: { value, total: 100, text: `${value}/100 games` },
  }) as Partial<Quest>;

beforeEach(() => {
  jest.useFakeTimers();
  // Fetches made on mount get an empty answer at once.
  jest.mocked(httpRequest).mockResolvedValue({ data: {} } as never);
  jest.spyOn(UserInfo.getInstance(), 'getUserId').mockReturnValue(me);
});
afterEach(() => jest.useRealTimers());

// The first row glows: 58 of 100 is rounded to '60% Done'. In the player's own turn there is no
// glow, so 60 shows as the plain count.
it.each([
  ['near a milestone, while others play', at(58), other, '60% Done'],
  ['between milestones', at(50), other, '50/100'],
  ['in the player’s own turn', at(60), me, '60/100'],
  ['waiting to be activated', { status: 2 }, other, 'Activate Mission'],
  ['done', { ...at(100), status: 4 }, other, 'Claim Rewards'],
])('shows a mission %s', async (_how, quest, player, text) => {
  show(quest, player);
  await act(async () => {});
  expect(screen.getByText(text)).toBeTruthy();
});

it('shows its progress again after it has glowed', async () => {
  show(at(60), other);
  // Long enough on the fake clock for all the fades to finish and the count to return.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('60/100')).toBeTruthy();
});

it('asks how far the mission has come as the game goes on', async () => {
  show(at(0), other);
  // The first fetch has to end here, as a refresh asked for while one is loading is dropped.
  await act(async () => {});
  // Forgets the fetch made on mount, so that the count below covers only the change of state.
  jest.mocked(httpRequest).mockClear();
  // Drawing again in the same tree keeps the widget mounted, so the fetch comes from the changed
  // table state and not from a new mount.
  await act(async () => show(at(0), other, 'settlement', screen.rerender));
  expect(httpRequest).toHaveBeenCalledTimes(1);
});

it('is not there before there is a game', () => {
  show(at(60), other, 'new');
  expect(screen.queryByRole('button')).toBeNull();
});
