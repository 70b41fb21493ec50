/*
 * Runs the hook against the real store with fake timers and a mocked server whose answers depend
 * on the faked time. One active card ends after 1 minute and one locked card opens after 3, and
 * the length of both lists is read from the store between these moments. A list can only shrink
 * here if the hook asks again.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { VARIABLE_REWARD_STATE } from '@/constants/rewards';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { useFreshSurprises } from './useFreshSurprises';

jest.mock('@/core/http/httpRequest');
afterEach(() => jest.useRealTimers());

const minute = 60_000;
const { ACTIVE, LOCKED } = VARIABLE_REWARD_STATE;

it('a card that ends or opens while the player looks on is asked for anew', async () => {
  jest.useFakeTimers();
  const inMinutes = (minutes: number) => new Date(Date.now() + minutes * minute).toISOString();
  const ending = { allocationId: 1, state: ACTIVE, expiresAt: inMinutes(1) };
  const opening = { allocationId: 2, state: LOCKED, unlocksAt: inMinutes(3) };
  const isAhead = (moment: string) => Date.parse(moment) > Date.now();
  // Decides at the time of each request what is still listed, so an answer already in the store
  // goes stale as the clock moves on.
  jest.mocked(httpRequest).mockImplementation((async ({ params }: { params: object }) => {
    const lists = {
      active: isAhead(ending.expiresAt) ? [ending] : [],
      upcoming: isAhead(opening.unlocksAt) ? [opening] : [],
      claimed: [],
    };
    // The request flag that is true names the list that is wanted.
    const [kind] = Object.entries(params).find(([, isWanted]) => isWanted === true) ?? [];
    return { data: { variableRewards: lists[kind as keyof typeof lists] } };
  }) as never);
  renderHook(() => useFreshSurprises(), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

  const seen: number[][] = [];
  // The waits add up to 0.5, 1.5 and 3.5 minutes: before both changes, between them and after
  // both.
  for (const wait of [0.5, 1, 2]) {
    await act(() => jest.advanceTimersByTimeAsync(wait * minute));
    const { scratchCardsActiveReducer, scratchCardsUpcomingReducer } = store.getState();
    seen.push([
      scratchCardsActiveReducer.variableRewardsActiveData.variableRewards?.length ?? 0,
      scratchCardsUpcomingReducer.variableRewardsUpcomingData.variableRewards?.length ?? 0,
    ]);
  }
  expect(seen).toEqual([
    [1, 1],
    [0, 1],
    [0, 0],
  ]);
});
