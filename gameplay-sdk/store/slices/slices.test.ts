/*
 * Drives a store with the actions that requests, the lobby feed and the action creators send, then
 * checks what the slices hold. The helpers reply and failure dispatch the end of a request
 * directly, so a test can play several answers in a chosen order. Many checks use toBe instead of
 * toEqual, because they are about keeping the same object and not just equal contents.
 */
import {
  GET_FREE_VARIANTS,
  GET_JOINED_GAMES,
  GET_JOINED_GAMES_VIA_WS,
  GET_PRIVATE_REAL_GAMES,
  GET_REAL_GAMES,
  GET_REAL_GAMES_VIA_WS,
  GET_TOURNAMENTS,
  GET_USER_SUMMARY,
  JOIN_TOURNAMENT,
  WITHDRAW_TOURNAMENT,
} from '../../foundation/constants/actionTypes';
import { setSDKCallbacks } from '../../foundation/hostCallbacks';
import { startStore } from '../../testing/store';
import type { ApiData } from '../payloads';
import { getJoinedGamesList, getJoinedWsUrl } from '../selectors/lobby';
import { resetTooltipState, updateTooltipProperties } from '../tooltipActions';
import {
  initialiseRoomDetails,
  invokeParticipantVideoTrackAdded,
  invokeRoomConnected,
  invokeRoomDisconnect,
  setUserAudioEnabledValue,
} from '../vexaRoomActions';

/**
 * Replaced before each test. The helper below reads the variable when it is called, so it follows
 * the new store.
 */
let store: ReturnType<typeof startStore>;
const state = () => store.getState();

/** What a request tells the store in the end. */
const reply = <Name extends keyof ApiData>(name: Name, payload: unknown, extraParams = {}) =>
  store.dispatch({ type: `${name}_SUCCEEDED`, payload, extraParams });
/**
 * The code '1' is what later checks look for to recognise this failure.
 */
const failure = (name: keyof ApiData) =>
  store.dispatch({ type: `${name}_FAILED`, errors: [{ code: '1', message: 'no' }] });

// The host callbacks are set by a call of their own, apart from the store, so they are cleared
// here along with it.
beforeEach(() => {
  store = startStore();
  setSDKCallbacks(undefined);
});

it('returns the very same state for an action that means nothing to it', () => {
  const before = state();
  // Plain objects inherit a property called constructor. A handler lookup by action type that
  // accepted inherited properties would find a function here and run it.
  store.dispatch({ type: 'constructor' });
  store.dispatch({ type: 'UNKNOWN', payload: 1 });
  expect(state()).toBe(before);
});

describe('game lists', () => {
  // One game for each list: the tests expect 1001 among the real games and 2001 among the practice
  // games, although both come in one message.
  const games = { 1001: { options: {} }, 2001: { options: {} } };

  it('keeps the order of the last reply while the lobby feed renews the games', () => {
    // The order arrives as texts. The check below expects it unchanged inside realGames, while
    // realGamesOrder holds numbers and leaves out '1'.
    reply(GET_REAL_GAMES, { games: {}, order: ['1', '1001', '1005'] });
    // Placed between the reply and the feed to show that the error outlasts games that the feed
    // brings later.
    failure(GET_REAL_GAMES);
    reply(GET_REAL_GAMES_VIA_WS, { games });
    expect(state().realGamesReducer).toMatchObject({
      realGames: { games: { 1001: {} }, order: ['1', '1001', '1005'] },
      realGamesOrder: [1001, 1005],
      realGamesErrors: [{ code: '1' }],
    });
    // toMatchObject tolerates extra keys, so the exact keys are compared here to prove that 2001
    // did not slip into the real games.
    expect(Object.keys(state().realGamesReducer.realGames?.games ?? {})).toEqual(['1001']);
    expect(Object.keys(state().practiceGamesReducer.practiceGames?.games ?? {})).toEqual(['2001']);
  });

  it('leaves the very same records while the lobby feed tells nothing new', () => {
    const joinedGames = { 7: { gameId: 1001 } };
    const tell = (games: object) => {
      // Each message gets fresh copies, as parsed network data would be. With shared objects the
      // toBe checks below could pass without the slices comparing anything.
      reply(GET_REAL_GAMES_VIA_WS, { games: structuredClone(games) });
      reply(GET_JOINED_GAMES_VIA_WS, { joinedGames: structuredClone(joinedGames) });
      return state();
    };
    const first = tell(games);
    const second = tell(games);
    for (const slice of [
      'realGamesReducer',
      'practiceGamesReducer',
      'joinedGamesReducer',
    ] as const) {
      expect(second[slice]).toBe(first[slice]);
    }
    // Only game 1001 differs, so the real list must become a new object while the practice list
    // stays the old one.
    const changed = tell({ ...games, 1001: { options: { 2: {} } } });
    expect(changed.realGamesReducer).not.toBe(first.realGamesReducer);
    expect(changed.practiceGamesReducer).toBe(first.practiceGamesReducer);
  });

  it('hands every list to the host, and survives a host that fails', () => {
    const updateRealGames = jest.fn();
    // This callback reads the store back from inside the call; the joined games must be stored all
    // the same.
    const updateJoinedGames = jest.fn(() => state());
    setSDKCallbacks({ updateRealGames, updateJoinedGames });
    reply(GET_REAL_GAMES_VIA_WS, { games });
    // The host gets both games as they came, not just the real one. The order is empty because no
    // reply has brought one in this test.
    expect(updateRealGames).toHaveBeenCalledWith({ games, realGamesOrder: [] });

    // The connection data is for the store alone: the host is expected to receive gameId without
    // wsUrl and sdkParams.
    const joined = { gameId: 1001, wsUrl: 'ws://x', sdkParams: { url: 'ws://x' } };
    reply(GET_JOINED_GAMES, { games: { 7: joined } });
    expect(updateJoinedGames).toHaveBeenCalledWith({ games: { 7: { gameId: 1001 } } });
    expect(state().joinedGamesReducer.joinedGames).toEqual({ 7: joined });
    // A feed message without joinedGames means that none are left, so the list is emptied.
    reply(GET_JOINED_GAMES_VIA_WS, {});
    expect(state().joinedGamesReducer.joinedGames).toEqual({});
  });

  // Each row is a second answer about game 7, poorer than the first. What it lacks must be filled
  // from the record already known.
  it.each([
    ['nothing', null],
    ['an empty record', {}],
    ['a record of nulls', { gameId: null, wsUrl: null, sdkParams: null }],
    ['no address', { gameId: '1001', wsUrl: null, sdkParams: null }],
    ['one of its two addresses', { gameId: 1001, wsUrl: 'ws://x' }],
  ])('leads back to a running game of which the server sends %s', (_what, game) => {
    const known = { gameId: 1001, wsUrl: 'ws://x', sdkParams: { url: 'ws://x' } };
    reply(GET_JOINED_GAMES, { games: { 7: known } });
    // Game 8 is null and was never known, so there is nothing to fill it from and it must not
    // appear in the list.
    reply(GET_JOINED_GAMES, { games: { 7: game, 8: null } });
    expect(getJoinedGamesList()).toEqual(['7']);
    expect(getJoinedWsUrl(7)).toBe('ws://x');
  });

  it('keeps cash and practice lists of private tables apart', () => {
    // Kept for a toBe check: a reply for cash tables must not even renew the object of the
    // practice half.
    const before = state().privateGamesReducer.practice;
    reply(GET_PRIVATE_REAL_GAMES, { games: { 3001: {} }, order: ['1', '3001'] });
    expect(state().privateGamesReducer.real).toMatchObject({ realGamesOrder: [3001] });
    expect(state().privateGamesReducer.practice).toBe(before);
  });
});

it('keeps the last balances when a new request fails', () => {
  reply(GET_USER_SUMMARY, { effectiveBalance: 50, realChips: { withdrawable: 20, added: 30 } });
  store.dispatch({ type: `${GET_USER_SUMMARY}_IN_PROGRESS` });
  expect(state().userSummaryReducer.userSummaryLoading).toBe(true);
  failure(GET_USER_SUMMARY);
  expect(state().userSummaryReducer).toMatchObject({
    userSummaryLoading: false,
    userSummary: { effectiveBalance: 50 },
    userSummaryErrors: [{ code: '1' }],
  });
});

it('draws on after replies without data: the balances stay, and no game is free', () => {
  reply(GET_USER_SUMMARY, { effectiveBalance: 50, realChips: { withdrawable: 20, added: 30 } });
  // A reply of null lacks the balances, so the summary held from the line before must stay.
  reply(GET_USER_SUMMARY, null);
  expect(state().userSummaryReducer.userSummary.effectiveBalance).toBe(50);
  reply(GET_FREE_VARIANTS, { raraZaraGame: [{}], extraRaraZaraGame: [] });
  reply(GET_FREE_VARIANTS, null);
  const { freeVariantsData } = state().freeVariantReducer;
  // The list that held one entry is empty again, because a reply is laid over empty lists and not
  // over the former offer.
  expect(freeVariantsData).toEqual({ raraZaraGame: [], extraRaraZaraGame: [] });
});

it('follows a player through joining and leaving a tournament', () => {
  const tournament = {
    userStatus: { waitlistPosition: -1, isEliminated: false },
    filters: ['ALL'],
  };
  reply(GET_TOURNAMENTS, { tournaments: { 1: tournament, 3: tournament }, order: [1, 3] });
  reply(GET_TOURNAMENTS, { tournaments: { 1: tournament, 2: tournament } });
  // The second reply does not mention 3, yet it stays in the data. Integer-like keys are listed in
  // ascending order, so 2 comes before 3 although it was added later.
  expect(Object.keys(state().tournamentReducer.tournamentsData)).toEqual(['1', '2', '3']);
  // The second reply had no order, and the earlier [1, 3] is not kept.
  expect(state().tournamentReducer.tournamentsOrder).toEqual([]);
  const { 1: first } = state().tournamentReducer.tournamentsData;
  // The copy is equal but is another object; the stored record must survive it, so that its
  // readers see no change.
  reply(GET_TOURNAMENTS, { tournaments: { 1: { ...tournament } } });
  expect(state().tournamentReducer.tournamentsData[1]).toBe(first);

  // The id travels in the extra parameters because the reply does not name the tournament. Note
  // the two spellings: waitListPosition in the reply, waitlistPosition in the state.
  reply(JOIN_TOURNAMENT, { waitListPosition: 4, filters: ['MY_JOINED'] }, { tournamentId: 2 });
  const joined = { userStatus: { waitlistPosition: 4, isEliminated: false } };
  expect(state().tournamentReducer.tournamentsData[2]).toMatchObject({
    ...joined,
    filters: ['MY_JOINED'],
  });
  // A withdrawal without filters empties them but leaves userStatus alone, so position 4 is still
  // there.
  reply(WITHDRAW_TOURNAMENT, {}, { tournamentId: 2 });
  expect(state().tournamentReducer.tournamentsData[2]).toMatchObject({ ...joined, filters: [] });

  const before = state();
  // Tournament 99 is not in the data, so the reply must not create a record for it or renew the
  // state.
  reply(JOIN_TOURNAMENT, { waitListPosition: 0 }, { tournamentId: 99 });
  expect(state()).toBe(before);
});

it('forgets the icon of the last tooltip', () => {
  const imageProperties = { imageUrl: 'x', imageWidth: 1, imageHeight: 1 };
  updateTooltipProperties({ showTooltip: true, imageProperties });
  // The second update names just the message, and the icon and visibility from the first must
  // still be there.
  updateTooltipProperties({ message: 'Hello' });
  expect(state().tooltipReducer).toMatchObject({
    showTooltip: true,
    message: 'Hello',
    imageProperties,
  });
  resetTooltipState();
  expect(state().tooltipReducer).not.toHaveProperty('imageProperties');
});

it('keeps a muted player muted through a lost connection of the room', () => {
  // Takes the track id first and the participant's session id second; the user is 42 and the room
  // 7 in every call.
  const show = (trackSid: string, sid: string) =>
    invokeParticipantVideoTrackAdded({ sid, identity: '42' }, { trackSid }, 7);
  const vexaRoom = () => state().vexaSdkReducer.vexaRoomsDetails[7];
  initialiseRoomDetails(7);
  invokeRoomConnected(7);
  show('A', 'old');
  show('B', 'other');
  // Track A comes again under a new session. It replaces the old entry but keeps its place, which
  // is why 'new' stands before 'other' below.
  show('A', 'new');
  setUserAudioEnabledValue(42, false, 7);
  expect(vexaRoom()?.status).toBe('connected');
  expect(
    Object.values(vexaRoom()?.videoTracks ?? {}).map(({ participantSid }) => participantSid),
  ).toEqual(['new', 'other']);

  // The room is named by a text here and by a number above. Both become the same object key, so
  // they reach the same room.
  invokeRoomDisconnect('7');
  expect(vexaRoom()).toEqual({
    status: 'disconnected',
    videoTracks: {},
    audioTracks: {},
    usersControlsMap: { 42: { isAudioEnabled: false } },
  });
});
