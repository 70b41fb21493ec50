/*
 * Tests the analytics services through analyticManager, with the platform modules behind them
 * mocked. A small fixed state and the user id 42 stand behind the events, and the tests compare
 * what reaches the mocks with what callers passed in.
 */
import { attribution } from '@/platform/attribution';
import { engagement } from '@/platform/engagement';
import { UserInfo } from '../identity/UserInfo';
import { holdStore } from '../storeHolder';
import { analyticManager } from '.';
import { ANALYTIC_EVENTS } from './events';

/**
 * Jest lifts jest.mock above the declarations and lets its factory use outside variables only if
 * their names begin with mock.
 */
const mockTrack = jest.fn();
jest.mock('@/platform/productAnalytics', () => ({
  createProductAnalytics: () => ({ track: mockTrack }),
}));
jest.mock('@/platform/attribution');
jest.mock('@/platform/engagement');

const { MixPanelEvents, AppsFlyerEvents, CleverTapEvents } = analyticManager;

/**
 * Tournament 7 is the only one known. Its entryFee of 0 is expected to come out as 'NA', and the
 * filter at index 0 gives 'cash'.
 */
const state = {
  appConfigReducer: { appConfig: { isUserHvp: true } },
  userSummaryReducer: { userSummary: { userType: 3, realChips: { addCashCount: 2 } } },
  lobbyReducer: { currentTournamentFilter: 0 },
  tournamentReducer: {
    tournamentsData: { 7: { tournamentName: 'Sunday', entryFeeString: '₹10', entryFee: 0 } },
    tournamentsAvailableFilters: [{ filterType: 'cash' }],
  },
};

// Has to run before any event, because the events read both the store and the user id.
beforeAll(() => {
  holdStore({ dispatch: jest.fn(), getState: () => state });
  UserInfo.getInstance().setUserId(42);
});

it('gives every event a name of its own', () => {
  // Keeps each name that has already appeared earlier in the list: ['a', 'b', 'a'] gives ['a'].
  const repeated = (names: string[]) => names.filter((name, i) => names.indexOf(name) !== i);
  expect(repeated(Object.values(ANALYTIC_EVENTS.CleverTap))).toEqual([]);
  // The list and the details of transactions report their calls as one.
  expect(repeated(Object.values(ANALYTIC_EVENTS.MixPanel))).toEqual([
    'TransactionDetailScreenCallMeCTAClicked',
  ]);
});

describe('product events', () => {
  // Product events are sent from a timer, so the tests hold the clock and let it run when they
  // choose.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // These win over the caller's values: a userType of 'new' still goes out as 'hvp'. Attribution
  // events work the other way round.
  const userProperties = { userType: 'hvp', userId: 42, userTypeNumber: 3 };

  it.each([
    ['no properties', undefined, userProperties],
    [
      "the caller's user type",
      { userType: 'new', at: new Date(0) },
      {
        ...userProperties,
        at: '1970-01-01T00:00:00.000Z',
      },
    ],
    ['null', null, null],
  ])('%s', (_case, given, sent) => {
    MixPanelEvents.recordEventMixPanel('BannerSeen', given);
    expect(mockTrack).not.toHaveBeenCalled();
    jest.runAllTimers();
    expect(mockTrack).toHaveBeenLastCalledWith('BannerSeen', sent);
    // Without this, the next row would fail its check that nothing has been sent yet.
    mockTrack.mockClear();
  });

  it('outlives properties that cannot be sent', () => {
    const loop: Record<string, unknown> = {};
    // An object that contains itself makes JSON.stringify throw. The recording is deferred, so the
    // error could only surface while the timers run.
    loop.self = loop;
    MixPanelEvents.recordEventMixPanel('BannerSeen', loop);
    expect(() => jest.runAllTimers()).not.toThrow();
  });
});

it('describes a tournament, also one that it does not know', () => {
  expect(MixPanelEvents.getCalenderProperties(7, 'card')).toEqual({
    tournamentId: 7,
    tournamentName: 'Sunday',
    ticketId: '₹10',
    tournamentEntryFee: 'NA',
    filterName: 'cash',
    clickSource: 'card',
  });
  // An unknown id gives 'NA' for the name, and without a source the click counts as coming from
  // 'miniLobby'.
  expect(MixPanelEvents.getCalenderProperties(8)).toMatchObject({
    tournamentName: 'NA',
    clickSource: 'miniLobby',
  });
});

it("lets a caller's value replace the one that every attribution event carries", () => {
  AppsFlyerEvents.logEvent('af_login', { af_success: true, af_bundle_version: '1' });
  expect(attribution.logEvent).toHaveBeenCalledWith('af_login', {
    af_customer_user_id: '42',
    af_bundle_version: '1',
    af_success: true,
  });
});

it.each([
  [
    'a refused calendar',
    { displayName: '', calendarPreference: false },
    { CalendarPreference: false },
  ],
  ['names', { displayName: 'Asha', language: 'hi' }, { Name: 'Asha', Language: 'hi' }],
])('changes of a profile only what is given: %s', (_case, update, sent) => {
  // The empty name is left out, while the calendar's false is sent.
  CleverTapEvents.profileSet(update);
  expect(engagement.profileSet).toHaveBeenLastCalledWith(sent);
});
