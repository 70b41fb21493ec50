/*
 * Runs the banner parts against the real store, with the HTTP request and the app-state module
 * mocked and on fake timers. The tests bring in lists by dispatching a succeeded action or by
 * answering the mocked request, then check the number of requests, the ids held in the store or
 * the rendered text. The last group renders nothing and checks currentWindow as a function of
 * stored times and the clock.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { PROMOTION_BANNER_SOURCES } from '@/constants/banners';
import { httpRequest } from '@/core/http/httpRequest';
import { onAppStateChange } from '@/platform/appState';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { LobbyBanners } from '../LobbyBanners';
import type { LobbyBanner } from '../promotionsRecords';
import { refreshBanners } from '../refreshBanners';
import { EndTime } from './EndTime';
import { DlcBannerTemplate } from './templates/DlcBannerTemplate';
import { useShownBanners } from './useShownBanners';
import { currentWindow } from './useUrgencyOffer';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/appState');
jest.mock('../useIsTabOpen', () => ({ useIsTabOpen: () => true }));

const minute = 60_000;
const hour = 60 * minute;
/**
 * The same shape serves as the payload of an action and as the body of a response.
 */
const lists = (...lobby: object[]) => ({ code: 200, data: { lobby } });
const answer = (data: object) => jest.mocked(httpRequest).mockResolvedValue({ data });
const heldIds = () =>
  store.getState().lobbyBannersReducer.lobbyBannersData.data.lobby.map(({ id }) => id);

beforeAll(addGameSlices);
beforeEach(() => {
  jest.useFakeTimers();
  // The reset drops the calls and the answer of the test before, so each count of requests belongs
  // to one test.
  jest.mocked(httpRequest).mockReset();
});

it('a banner and its copy ask for news once when their time is over, and never for a time long past', async () => {
  const end = Date.now() + minute;
  const endTime = new Date(end).toISOString();
  const ending = { id: 1, templateId: 4, customizationInfo: { data: { endTime } } };
  store.dispatch({ type: 'GET_PROMOTION_lobby_SUCCEEDED', payload: lists(ending) });
  answer(lists({ id: 2, templateId: 1 }));
  // Two copies share an end one minute ahead; the third ended an hour ago and so gets no onEnd.
  render(
    <>
      <EndTime end={end} />
      <EndTime end={end} />
      <EndTime end={end - hour} />
    </>,
  );
  await act(() => jest.advanceTimersByTimeAsync(minute - 1));
  expect(httpRequest).not.toHaveBeenCalled();
  // Two minutes more leave room for the request to go out some time after the end.
  await act(() => jest.advanceTimersByTimeAsync(2 * minute));
  expect(httpRequest).toHaveBeenCalledTimes(1);
  expect(heldIds()).toEqual([2]);
});

it('the reward for today counts down, also on a first day that takes the next one along', () => {
  // 27 hours lie beyond the day at which EndTime changes to a date, so the text below appears only
  // because the template uses TimeLeft.
  const banner = {
    id: 570,
    templateId: 3,
    customizationInfo: {
      dlcDay: { number: 1, freeRewardClaimed: false },
      questExpiry: { type: 'timer' },
      expiry: new Date(Date.now() + 27 * hour).toISOString(),
    },
  } as LobbyBanner;
  const Banner = withStore(DlcBannerTemplate);
  render(<Banner data={banner} screen={PROMOTION_BANNER_SOURCES.lobbyGamesTab} />);
  screen.getByText('Expires in 27:00:00');
});

it('whoever asks for banners while an answer is awaited gets that one', async () => {
  answer(lists());
  await Promise.all([refreshBanners(), refreshBanners()]);
  expect(httpRequest).toHaveBeenCalledTimes(1);
});

it('the lobby asks for its banners once, and not again when the player returns to the app', async () => {
  answer(lists());
  const Banners = withStore(LobbyBanners);
  render(<Banners source={PROMOTION_BANNER_SOURCES.lobbyGamesTab} showAllPromotions />);
  // Lets the first answer arrive before the return to the app is played.
  await act(async () => {});
  await act(async () => {
    // Each recorded call holds a listener as its first argument, and calling it plays the return.
    for (const [hear] of jest.mocked(onAppStateChange).mock.calls) hear('active');
  });
  expect(httpRequest).toHaveBeenCalledTimes(1);
});

it('each place shows the banners that it can, and keeps them when an answer has none', () => {
  // 8 and 99 drop out even where all promotions are shown, 2 and 6 only where they are not.
  const banners = [1, 2, 8, 6, 99].map((templateId) => ({ id: templateId, templateId }));
  store.dispatch({ type: 'GET_PROMOTION_lobby_SUCCEEDED', payload: lists(...banners) });
  const wrapper = withStore(({ children }: PropsWithChildren) => children);
  const shown = (showAll: boolean) =>
    renderHook(() => useShownBanners(showAll).map(({ id }) => id), { wrapper }).result;
  expect(shown(false).current).toEqual([1]);
  const all = shown(true);
  expect(all.current).toEqual([1, 2, 6]);
  act(() => void store.dispatch({ type: 'GET_PROMOTION_lobby_SUCCEEDED', payload: lists() }));
  expect(all.current).toEqual([1, 2, 6]);
});

describe('the short offer for new depositors', () => {
  // Month 5 is June, and the times are local, like the midnights that currentWindow compares.
  const at = (day: number, hours: number) => new Date(2026, 5, day, hours).getTime();
  const stored = { start: at(1, 10), end: at(1, 12) };
  // Two hours across midnight: still running at 0:00, but at 2:00 over and begun on an earlier
  // day.
  const late = { start: at(1, 23), end: at(2, 1) };
  it.each([
    ['begins at the first look', {}, at(1, 9), 'new'],
    ['lasts', stored, at(1, 11), 'stored'],
    ['comes only once a day', stored, at(1, 15), 'stored'],
    ['comes again the next day', stored, at(2, 9), 'new'],
    ['runs over midnight', late, at(2, 0), 'stored'],
    ['comes again after such a night', late, at(2, 2), 'new'],
    ['survives unreadable times', { start: Number.NaN, end: at(1, 12) }, at(1, 11), 'new'],
  ])('%s', (_what, kept, now, expected) => {
    jest.setSystemTime(now);
    // A new window starts at the mocked time and lasts the two hours passed below; an old one has
    // to come back unchanged.
    const fresh = { start: now, end: now + 2 * hour };
    expect(currentWindow(kept, 2)).toEqual(expected === 'new' ? fresh : kept);
  });
});
