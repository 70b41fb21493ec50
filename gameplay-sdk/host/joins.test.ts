/*
 * Follows a player's way to a seat through lobby games, resumed tables, private tables and
 * tournaments, from the call of the host to the one answer it gets. The store, the config and the
 * joining code are real; the engine and HTTP are mocked. A test therefore plays the game server
 * itself: it takes the callback that was handed to the mocked room and calls it with an outcome.
 * What the API replies is set by path, and the tables the player already has are put into the
 * store.
 */
import { GamesController } from '../engine/GamesController';
import { ConfigController } from '../foundation/config/ConfigController';
import { setSDKCallbacks } from '../foundation/hostCallbacks';
import { httpRequest } from '../foundation/http/httpRequest';
import type { HttpRequest } from '../foundation/http/types';
import { updateCurrentTableId } from '../store/updateGamePlay';
import { startStore } from '../testing/store';
import { joinGame, resumeGame } from './joinGames';
import { createTable, getPrivateTableDetails, joinPrivateTable } from './privateTables';
import { joinTournament } from './tournaments';

jest.mock('../engine/GamesController', () => ({
  GamesController: {
    getinitializedRoom: jest.fn(),
    setCurrentTableId: jest.fn(),
    joinTournament: jest.fn(),
  },
}));
jest.mock('../foundation/http/httpRequest');

const rooms = jest.mocked(GamesController.getinitializedRoom);
const requests = jest.mocked(httpRequest);
/**
 * All addresses lead to this one room, so which server was chosen shows only in the argument of
 * getinitializedRoom.
 */
const room = {
  claim: jest.fn(),
  joinTable: jest.fn(),
  joinPrivateTable: jest.fn(),
  updateTable: jest.fn(),
};
const events: string[] = [];
const answer = jest.fn();
const host = { location: { latitude: 1, longitude: 2, accuracy: 3 } };

const stakes = (variantId: number, url: string) => ({
  options: { pointValue: { values: { 2: [1] }, sdkParams: { 2: [{ variantId, url }] } } },
});
let store: ReturnType<typeof startStore>;
const sitAt = (...tableIds: number[]) =>
  store.dispatch({
    type: 'GET_JOINED_GAMES_SUCCEEDED',
    payload: {
      games: Object.fromEntries(tableIds.map((id) => [id, { sdkParams: { url: `ws://${id}` } }])),
    },
  });

/** What the API host says to each path. */
const serve = (replies: Record<string, unknown>) =>
  requests.mockImplementation(async ({ url }: HttpRequest) => {
    const reply = { '/user/location': { isAllowed: true }, ...replies }[url];
    if (reply === undefined || reply instanceof Error || Array.isArray(reply)) throw reply;
    return { data: reply };
  });
const requestedPaths = () => requests.mock.calls.map(([{ url }]) => url);

beforeEach(() => {
  // Clearing forgets the calls but keeps the implementations, so the room and the replies are set
  // again below. Otherwise a room that throws in one test would go on throwing in the next.
  jest.clearAllMocks();
  // Emptied in place, since the callback that logs events pushes to this same array.
  events.length = 0;
  store = startStore();
  // Variant 1 is played for money, and variant 3 has no server address. Variant 2, below, is for
  // practice.
  store.dispatch({
    type: 'GET_REAL_GAMES_SUCCEEDED',
    payload: { games: { 1001: stakes(1, 'ws://cash'), 1002: stakes(3, '') } },
  });
  store.dispatch({
    type: 'GET_PRACTICE_GAMES_SUCCEEDED',
    payload: { games: { 2001: stakes(2, 'ws://practice') } },
  });
  // The host supplies coordinates, so the location check goes straight to the server and needs
  // nothing from the phone.
  ConfigController.init({ additionalParams: { isCashApp: true, ...host } });
  setSDKCallbacks({ logEvent: (name) => void events.push(name) });
  rooms.mockReturnValue(room as never);
  serve({});
});

const lastRequest = (ask: jest.Mock) => ask.mock.calls.at(-1)?.[0];

describe('a game of the lobby', () => {
  it('is joined on its own server, practice without asking where the player is', async () => {
    await joinGame(answer, 2);
    expect(rooms).toHaveBeenCalledWith('ws://practice');
    expect(requests).not.toHaveBeenCalled();
    // The room's record of the join stops here: the caller gets null in its place, because the
    // record may hold the player's cards.
    lastRequest(room.joinTable).joinTableCallback(true, { tableId: 9 });
    expect(answer.mock.calls).toEqual([[true, null]]);
    expect(events).toEqual(['StartGamev2_Success']);

    await joinGame(answer, 1);
    expect(rooms).toHaveBeenLastCalledWith('ws://cash');
    expect(requestedPaths()).toEqual(['/user/location']);
    // A place that was checked a moment ago is not checked again, so the location path stays
    // requested only once after three joins.
    await joinGame(answer, 1, { isPlaceChecked: true });
    expect(requestedPaths()).toEqual(['/user/location']);
    expect(room.joinTable).toHaveBeenCalledTimes(3);
  });

  it('passes on why the game server refused', async () => {
    await joinGame(answer, 1);
    const refusal = { code: 5000, message: 'Low balance' };
    lastRequest(room.joinTable).joinTableCallback(false, refusal);
    expect(answer.mock.calls).toEqual([[false, refusal]]);
    expect(events).toEqual(['StartGamev2_Failed']);
  });

  // The first three are refused before anything is asked. Variant 3 is known and passes the other
  // checks, and only the missing address stops it, which is why its message names no id.
  it.each([
    ['an unknown variant', 7, 'Invalid variantId (7) provided'],
    ['an id that is a text', '1', 'Invalid variantId (1) provided'],
    ['no id', undefined, 'Invalid variantId (undefined) provided'],
    ['a variant without a server', 3, 'Please check the provided inputs'],
  ])('is refused for %s', async (_why, variantId, message) => {
    await joinGame(answer, variantId as number);
    expect(answer.mock.calls).toEqual([
      [false, expect.objectContaining({ name: 'INVALID_INPUT', message })],
    ]);
  });

  it('is refused at the fourth table, and where money games are banned', async () => {
    sitAt(11, 12, 13);
    // The joined list is fetched again before anybody is refused. No reply is set for it here, so
    // that request fails, the three stored tables still count, and the limit holds.
    await joinGame(answer, 1);
    // The location is checked before the limit, so a banned player hears of the ban even with
    // three tables open.
    serve({ '/user/location': { isAllowed: false } });
    await joinGame(answer, 1);
    expect(answer.mock.calls.map(([, refusal]) => refusal.name)).toEqual([
      'MAX_PARALLEL_GAME_LIMIT',
      'GAMEPLAY_LOCATION_CHECK_FAILED',
    ]);
    expect(room.joinTable).not.toHaveBeenCalled();

    // The list on the phone still names a table that is over.
    serve({ '/game/joined': { games: { 11: {}, 12: {} } } });
    // The fetched list names two tables, which is below the limit, so the same join now goes
    // through.
    await joinGame(answer, 1);
    expect(room.joinTable).toHaveBeenCalledTimes(1);
  });

  it('is answered once, also when the engine or the caller fails', async () => {
    rooms.mockImplementation(() => {
      throw new Error('No room');
    });
    // The caller throws while it takes the answer. That must neither make joinGame reject nor lead
    // to a second answer, as the answer is marked as given before the caller runs.
    answer.mockImplementationOnce(() => {
      throw new Error('The caller has gone');
    });
    await joinGame(answer, 2);
    expect(answer.mock.calls).toEqual([[false, {}]]);
  });
});

describe('a table to come back to', () => {
  // Plays the server's reply to the latest refresh by calling the callback given to updateTable:
  // null first means success, anything else is the error.
  const refreshed = (...outcome: unknown[]) => room.updateTable.mock.calls.at(-1)?.[1](...outcome);

  it('is refreshed on its server and comes on screen, whatever the outcome', async () => {
    sitAt(11);
    await resumeGame(answer, 11);
    expect(rooms).toHaveBeenCalledWith('ws://11');
    refreshed(null, {});
    await resumeGame(answer, 11);
    refreshed(false);
    expect(answer.mock.calls).toEqual([
      [true, null],
      [false, expect.objectContaining({ name: 'TRY_AGAIN' })],
    ]);
    // The failed refresh counts as well: no other joined table is current in the store, so the
    // player is taken to table 11 anyway. The mocked setCurrentTableId leaves the store as it is.
    expect(GamesController.setCurrentTableId).toHaveBeenCalledTimes(2);
    expect(events).toEqual(['ResumeGamev2_Success', 'ResumeGamev2_Failed']);
  });

  it.each([
    ['its answer stays out', 'REQUEST_TIMEOUT'],
    ['the line breaks meanwhile', 'NOT_CONNECTED'],
  ])('is asked for once more when %s', async (_what, name) => {
    sitAt(11);
    await resumeGame(answer, 11);
    // A connection error on the first try starts a second refresh instead of an answer. A second
    // one would be final, as the last try is not repeated.
    refreshed({ name, message: '' });
    expect(answer).not.toHaveBeenCalled();
    refreshed(null, {});
    expect(answer.mock.calls).toEqual([[true, null]]);
  });

  it('takes nobody off another live table when it does not come', async () => {
    sitAt(11, 12);
    // Table 12 is current and still joined, so a failed refresh of 11 must leave the player there;
    // only a successful one moves them.
    updateCurrentTableId(12);
    await resumeGame(answer, 11);
    refreshed(false);
    expect(GamesController.setCurrentTableId).not.toHaveBeenCalled();
    await resumeGame(answer, 11);
    refreshed(null, {});
    expect(GamesController.setCurrentTableId).toHaveBeenCalledWith(11);
  });

  // Id 0 is refused as input. Id 11 is a possible id, but no joined table has it, so there is no
  // address to refresh it at.
  it('has to be one of the joined ones', async () => {
    await resumeGame(answer, 0);
    await resumeGame(answer, 11);
    expect(answer.mock.calls.map(([, refusal]) => refusal.name)).toEqual([
      'INVALID_INPUT',
      'TRY_AGAIN',
    ]);
  });
});

describe('a private table', () => {
  // The id comes as a text here, while the room is expected to get the number 21.
  const table = { tableId: '21', tableToken: 'token', wssUrl: 'ws://private', winType: 1 };

  it('is opened and joined with its pin, or its token without one', async () => {
    for (const tablePin of ['123456', '']) {
      serve({
        '/privateTable/create': { tableId: 21, tablePin, tableToken: 'token' },
        '/privateTable/info': table,
      });
      await createTable(answer, 81, { autoStart: 0 });
      // Lets promise steps that are still pending run before the last request is read.
      await new Promise(setImmediate);
      expect(requests.mock.calls.at(-1)?.[0].params).toEqual({ joiningCode: tablePin || 'token' });
    }
    const { joinPrivateTableCallback, ...seat } = lastRequest(room.joinPrivateTable);
    expect(seat).toEqual({ isViewerAllowed: false, groupId: 0, tableId: 21, tableToken: 'token' });
    // Only the seat of the second round is answered, hence one answer. Unlike a lobby game, a
    // private table passes its record on to the caller.
    joinPrivateTableCallback(true, { tableId: 21 });
    expect(answer.mock.calls).toEqual([[true, { tableId: 21 }]]);
  });

  it('is resumed by whoever sits there already, even at three tables', async () => {
    // The limit counts other tables only: without 21 two are left, so the player gets in, and the
    // room is asked for a refresh rather than a new seat.
    sitAt(21, 22, 23);
    serve({ '/privateTable/info': table });
    await joinPrivateTable(answer, 0, 0, '123456');
    expect(room.updateTable).toHaveBeenCalledWith(21, expect.any(Function));
  });

  // Only the text 3300 is read as a wrong code; the same digits as a number get the general
  // message. Joining and asking for details have to agree on this.
  it.each([
    ['3300', 'Invalid Table Code'],
    [3300, 'Something went wrong. Please try again!'],
    ['500', 'Something went wrong. Please try again!'],
  ])('says why its code %p is no good', async (code, message) => {
    serve({ '/privateTable/info': [{ code, message: 'Not found' }] });
    await joinPrivateTable(answer, 0, 0, '000000');
    await getPrivateTableDetails(answer, 0, '000000');
    expect(answer.mock.calls).toEqual([
      [false, { message }],
      [false, { message }],
    ]);
  });

  // Opening a table hands over the server's list unchanged, where joining by code puts a message
  // of its own in its place.
  it('passes on why it could not be opened', async () => {
    const refusal = [{ code: '5000', message: 'Low balance' }];
    serve({ '/privateTable/create': refusal });
    await createTable(answer, 81);
    expect(answer.mock.calls).toEqual([[false, refusal]]);
  });
});

describe('a tournament', () => {
  it('is joined after the location check, and its refusal reaches the caller', async () => {
    const refusal = { code: '3001', message: 'Low balance' };
    // Plays the engine for one call only, refusing through the callback instead of throwing.
    jest.mocked(GamesController.joinTournament).mockImplementationOnce(async (_id, done) => {
      done(false, refusal);
    });
    await joinTournament(answer, 501);
    expect(requests.mock.calls[0]?.[0].body).toMatchObject({ action: 'joinTournament' });
    expect(answer.mock.calls).toEqual([[false, refusal]]);
    // The event tells that joining was begun, so it is logged although the engine refused.
    expect(events).toEqual(['StartTournamentMiniLobby']);

    sitAt(11, 12, 13);
    await joinTournament(answer, 501);
    expect(answer.mock.calls[1]?.[1].name).toBe('MAX_PARALLEL_GAME_LIMIT');
  });
});
