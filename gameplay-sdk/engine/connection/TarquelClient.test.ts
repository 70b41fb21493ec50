/*
 * Runs a real TarquelClient over one faked socket and checks when it gives way to another window,
 * lets the line go, repeats a question or fetches a table. `says` plays the server by calling the
 * handlers that the client registered, and a question is answered by calling the third argument of
 * its `emit`. The socket and its flags outlive each test, so a later test that needs its own
 * client's handlers clears the recorded calls before it makes that client. Time is faked too, and
 * the waits are stepped through by hand.
 */
import { onAppStateChange } from '@/platform/appState';
import type { ConnectionQuery } from './messages';
import { TarquelClient } from './TarquelClient';
import { UIResponse } from './UIResponse';

const mockSocket = {
  active: false,
  connected: true,
  on: jest.fn(),
  connect: jest.fn(),
  disconnect: jest.fn(),
  emit: jest.fn(),
  // `send` chains `.timeout(ms).emit(...)`, so this hands back the same object. The time itself is
  // ignored: an answer stays out until a test calls the callback with an error.
  timeout: () => mockSocket,
  io: { on: jest.fn(), opts: {} as { query?: Partial<ConnectionQuery> } },
};
// Jest lifts this call above the imports and lets the factory use an outer variable because its
// name begins with `mock`. The socket is read when `io()` is called, by which time it has been
// assigned.
jest.mock('socket.io-client', () => ({ io: () => mockSocket }));
// Has to return a function, since `close()` calls what it got here to stop following the app.
jest.mock('@/platform/appState', () => ({ onAppStateChange: jest.fn(() => () => {}) }));

/**
 * Takes the first handler recorded for the event. With the calls of an earlier test still there,
 * it would speak to that test's client.
 */
const says = (event: string, ...news: unknown[]) =>
  mockSocket.on.mock.calls.find(([name]) => name === event)?.[1](...news);

/**
 * `connect()` replaces the whole query each time, so this tells how the latest attempt would
 * present itself, not what was sent before.
 */
const givesWay = () => mockSocket.io.opts.query?.givesWay === 'true';

it('leaves the line to another window until that has gone or the player is back', async () => {
  jest.useFakeTimers();
  const url = 'ws://games';
  const client = new TarquelClient(url, new UIResponse(url), async () => ({}) as ConnectionQuery);
  await jest.advanceTimersByTimeAsync(0);
  expect(givesWay()).toBe(false);

  says('push', { name: 'showDoubleWindow', tableId: 0, sentAt: 0, record: {} });
  says('disconnect');
  await client.connect();
  expect(givesWay()).toBe(true);

  // The disconnect above has already set a return timer. `returnLater` clears it before setting
  // its own, so the two events lead to one attempt after 5000 ms, not two.
  mockSocket.connect.mockClear();
  says('connect_error', new Error('This player is in another window'));
  await jest.advanceTimersByTimeAsync(5000);
  expect(mockSocket.connect).toHaveBeenCalledTimes(1);

  jest.mocked(onAppStateChange).mock.calls[0]?.[0]('active');
  await jest.advanceTimersByTimeAsync(0);
  expect(givesWay()).toBe(false);
  client.close();
});

it('never takes the line from another device for who only looks on from the lobby', async () => {
  jest.mocked(onAppStateChange).mockClear();
  mockSocket.on.mockClear();
  const query = async () => ({}) as ConnectionQuery;
  const client = new TarquelClient('ws://games', new UIResponse('ws://games'), query, true);
  await jest.advanceTimersByTimeAsync(0);
  expect(givesWay()).toBe(true);
  // `begin` sets `isAside` back to `isWatching`. For a player that is false, but here it stays
  // true, and the app coming to the front calls `connect()` instead of `claim()`.
  says('ready');
  jest.mocked(onAppStateChange).mock.calls[0]?.[0]('active');
  await jest.advanceTimersByTimeAsync(0);
  expect(givesWay()).toBe(true);

  // The socket that is open already comes back by itself, and must not give way then.
  mockSocket.active = true;
  client.play();
  await jest.advanceTimersByTimeAsync(0);
  expect(givesWay()).toBe(false);

  // After `play()` the client is no longer aside, so the attempt expected below comes from the
  // other half of the condition in `returnLater`: the socket is not active and would not return by
  // itself.
  mockSocket.active = false;
  mockSocket.connect.mockClear();
  says('connect_error', new Error('This player is in another window'));
  await jest.advanceTimersByTimeAsync(5000);
  expect(mockSocket.connect).toHaveBeenCalledTimes(1);
  client.close();
});

it('keeps in touch while the app is aside only for a table, or for an answer that may bring one', async () => {
  jest.useFakeTimers();
  jest.mocked(onAppStateChange).mockClear();
  mockSocket.on.mockClear();
  const url = 'ws://games';
  const client = new TarquelClient(url, new UIResponse(url), async () => ({}) as ConnectionQuery);
  await jest.advanceTimersByTimeAsync(0);
  mockSocket.connect.mockClear();
  const moveApp = jest.mocked(onAppStateChange).mock.calls[0]?.[0];
  const letsGo = () => {
    // The handler runs inside `disconnect()` with the socket already inactive, so `returnLater`
    // sets a timer at that moment. `rest` must therefore clear the timer after disconnecting; the
    // other way round, the line would be opened again within the minute that is checked below.
    mockSocket.disconnect.mockClear().mockImplementationOnce(() => {
      mockSocket.active = false;
      says('disconnect');
    });
    moveApp?.('background');
    return mockSocket.disconnect.mock.calls.length > 0;
  };
  const answer = (reply: object) =>
    mockSocket.emit.mock.lastCall?.[2](null, { reply, sentAt: 0, sequence: 1 });

  // A tap on a game has the line opened first.
  mockSocket.active = true;
  // No 'ready' has come yet while the socket is active, so `rest` returns before it looks at
  // tables or questions.
  expect(letsGo()).toBe(false);
  says('ready');
  client.join('joinTable', { variantId: 79 }, jest.fn());
  expect(letsGo()).toBe(false);
  answer({ tableId: 7 });
  expect(letsGo()).toBe(false);
  client.ask('leaveTable', { tableId: 7 }, jest.fn());
  answer({});
  // The last news of a table often come after the player has left it.
  says('push', { name: 'closeTable', tableId: 7, sequence: 2, sentAt: 0, record: {} });
  // That push made a new entry for table 7, but one that is not followed, and `rest` counts
  // followed tables only.
  expect(letsGo()).toBe(true);

  await jest.advanceTimersByTimeAsync(60_000);
  expect(mockSocket.connect).not.toHaveBeenCalled();
  moveApp?.('active');
  await jest.advanceTimersByTimeAsync(0);
  expect(mockSocket.connect).toHaveBeenCalledTimes(1);
  client.close();
});

it.each([
  ['discardCard', { success: false, message: 'Not your turn' }, { message: 'Not your turn' }],
  ['rebuy', { success: false }, { message: '' }],
  ['rebuy', { success: true, message: '' }, null],
  // The other player said no, which is an answer like any other.
  ['rematch', { success: false, message: '' }, null],
] as const)('tells whether the server refused: %s with %j', (name, reply, refusal) => {
  const url = 'ws://games';
  const client = new TarquelClient(url, new UIResponse(url), async () => ({}) as ConnectionQuery);
  const answered = jest.fn();
  // The client holds no table 7, so an answer ends with the callback and no fetch follows. The
  // rebuy and rematch rows pass through `sendUntilHeard`, which must hand on a refusal at once
  // instead of asking again.
  client.ask(name, { tableId: 7 } as never, answered);
  const [, , answer] = mockSocket.emit.mock.lastCall ?? [];
  answer(null, { reply, sentAt: 0, sequence: 1 });
  expect(answered.mock.calls[0][0]).toEqual(refusal);
  client.close();
});

it.each([
  ['the answer to an offer that costs money', 'rebuy', { tableId: 7 }, 'NOT_CONNECTED'],
  ['a seat', 'joinTable', { variantId: 79 }, 'SEAT_NOT_KNOWN_YET'],
] as const)(
  'asks once more under the same name what became of %s',
  async (_what, name, fields, left) => {
    jest.useFakeTimers();
    const url = 'ws://games';
    mockSocket.on.mockClear();
    const client = new TarquelClient(url, new UIResponse(url), async () => ({}) as ConnectionQuery);
    const answered = jest.fn();
    const sent = () => mockSocket.emit.mock.lastCall ?? [];
    const cut = () => {
      // Comes before the callback because `send` reads this flag to name the failure:
      // NOT_CONNECTED makes the client wait for 'ready', while REQUEST_TIMEOUT would make it ask
      // again immediately.
      mockSocket.connected = false;
      sent()[2](new Error('disconnected'));
    };
    const ask = () =>
      name === 'rebuy' ? client.ask(name, fields, answered) : client.join(name, fields, answered);
    ask();
    const [, { id }] = sent();
    cut();
    expect(answered).not.toHaveBeenCalled();
    mockSocket.connected = true;
    says('ready');
    // The id must be the one from before the cut, as the server does what bears the same name
    // once.
    expect(sent()[1]).toEqual({ id, name, fields });
    sent()[2](null, { reply: { tableId: 7 }, sentAt: 0, sequence: 1 });
    expect(answered.mock.calls.map(([failure]) => failure)).toEqual([null]);

    ask();
    cut();
    // Long enough for both rows: an offer is given up after 10 seconds without a line, a seat
    // after 20. The offer passes its failure on as it is, while `join` turns it into
    // SEAT_NOT_KNOWN_YET.
    await jest.advanceTimersByTimeAsync(20_000);
    expect(answered.mock.lastCall?.[0]).toMatchObject({ name: left });
    mockSocket.connected = true;
    client.close();
  },
);

it('takes one seat for one wish, however late the answer comes and however often the player asks', async () => {
  jest.useFakeTimers();
  mockSocket.emit.mockClear();
  const url = 'ws://games';
  const seek = jest.fn(async () => true);
  const query = async () => ({}) as ConnectionQuery;
  const client = new TarquelClient(url, new UIResponse(url), query, false, seek);
  const answered = jest.fn();
  const join = () => client.join('joinTable', { variantId: 79 }, answered);
  // Filtered by name because fetches are recorded as well: a seat given in answer to a repeated
  // question is followed by a getMyDetails.
  const joins = () => mockSocket.emit.mock.calls.filter(([, { name }]) => name === 'joinTable');
  const answer = (tableId: number, [, , take] = joins().at(-1) ?? []) =>
    take(null, { reply: { tableId, variantId: 79 }, sentAt: 0, sequence: 0 });
  // Brings up a table through a fetch, not through the answer to the join. `fetchTable` sees that
  // it is new and `sitDown` shows it to the open wishes.
  const comesUp = (tableId: number) => {
    client.fetchTable(tableId, jest.fn());
    answer(tableId, mockSocket.emit.mock.lastCall);
  };
  const staysOut = async () => {
    await jest.advanceTimersByTimeAsync(10_000);
    joins().at(-1)?.[2](new Error('timeout'));
  };
  join();
  // At 10 of 20 seconds there is time left, so the question goes out again and the player hears
  // nothing. At 20 seconds none is left and the callback gets its failure.
  await staysOut();
  expect(answered).not.toHaveBeenCalled();
  await staysOut();
  expect(answered.mock.calls).toEqual([[expect.objectContaining({ name: 'SEAT_NOT_KNOWN_YET' })]]);
  expect(seek).toHaveBeenCalled();

  join();
  answer(7);
  expect(answered.mock.lastCall).toEqual([null, expect.objectContaining({ tableId: 7 })]);
  expect(new Set(joins().map(([, { id }]) => id)).size).toBe(1);

  // A seat that comes up by itself is the answer, and whoever asks again wants another one.
  join();
  await staysOut();
  comesUp(8);
  expect(answered.mock.lastCall).toEqual([null, expect.objectContaining({ tableId: 8 })]);
  join();
  await staysOut();
  await staysOut();
  comesUp(9);
  await jest.advanceTimersByTimeAsync(10_000);
  join();
  // One name each for the wishes that ended at tables 7, 8 and 9, and one for the last tap. Table
  // 9 came after its wish had been reported as not known yet, and still used that name up.
  expect(new Set(joins().map(([, { id }]) => id)).size).toBe(4);
  client.close();
});

it('never brings back a table that was left, or a seat that can no longer come', async () => {
  jest.useFakeTimers();
  const url = 'ws://games';
  const query = async () => ({}) as ConnectionQuery;
  const client = new TarquelClient(url, new UIResponse(url), query, false, async () => true);
  const sit = () => {
    client.join('takeSeat', { tableId: 7 } as never, jest.fn());
    return mockSocket.emit.mock.lastCall?.[1].id;
  };
  const staysOut = async () => {
    await jest.advanceTimersByTimeAsync(10_000);
    mockSocket.emit.mock.lastCall?.[2](new Error('timeout'));
  };
  const first = sit();
  await staysOut();
  await staysOut();
  expect(sit()).toBe(first);
  // Leaving the table ends the open wish for a seat at it. Otherwise the next `sit` would go out
  // under the first name, as it did just before.
  client.forgetTable(7);
  const second = sit();
  expect(second).not.toBe(first);
  await staysOut();
  await staysOut();
  // Gives the 10 second timer of `seekWhileDue` time to have the tables read. `seekTables`
  // resolves to true here, which lets the client settle old wishes.
  await jest.advanceTimersByTimeAsync(60_000);
  expect([first, second]).not.toContain(sit());
  client.close();
});

it('looks for the tables of which it has only heard', async () => {
  jest.useFakeTimers();
  mockSocket.on.mockClear();
  const url = 'ws://games';
  const seek = jest.fn(async () => true);
  const query = async () => ({}) as ConnectionQuery;
  const client = new TarquelClient(url, new UIResponse(url), query, false, seek);
  const hear = (sequence: number) =>
    says('push', { name: 'drop', tableId: 7, sequence, sentAt: 0, record: {} });
  hear(4);
  hear(5);
  // The first push sets a timer of 1000 ms and the second finds it already running, so both are
  // served by one search.
  await jest.advanceTimersByTimeAsync(5000);
  expect(seek).toHaveBeenCalledTimes(1);
  client.close();
});

it('reads the table when an answer stays out: the server may have done what it was asked', () => {
  const url = 'ws://games';
  const client = new TarquelClient(url, new UIResponse(url), async () => ({}) as ConnectionQuery);
  client.join('joinTable', { variantId: 79 }, jest.fn());
  // Seats the player at table 7 first, because `heal` does nothing for a table that is not
  // followed.
  mockSocket.emit.mock.lastCall?.[2](null, { reply: { tableId: 7 }, sentAt: 0, sequence: 1 });
  const answered = jest.fn();
  client.ask('rebuy', { tableId: 7 }, answered);
  // Uses up the whole time of the offer. With any of the 10 seconds left, the error below would
  // lead to a second attempt and not to the callback.
  jest.advanceTimersByTime(10_000);
  mockSocket.emit.mock.lastCall?.[2](new Error('timeout'));
  expect(answered).toHaveBeenCalledWith(
    expect.objectContaining({ name: 'REQUEST_TIMEOUT' }),
    undefined,
  );
  expect(mockSocket.emit.mock.lastCall?.[1].name).toBe('getMyDetails');
  client.close();
});

it('gives no two wishes the same name, though both were made without a line', async () => {
  jest.useFakeTimers();
  const url = 'ws://games';
  const nameOfWish = async (tableId: number): Promise<string> => {
    // The app starts again for each.
    const client = new TarquelClient(url, new UIResponse(url), async () => ({}) as ConnectionQuery);
    mockSocket.connected = false;
    client.ask('leaveTable', { tableId }, jest.fn());
    // Lets the failure arrive, which stores the name of the wish, and stays well within the 30
    // seconds for which it is kept. The second `ask` then sends that stored name, where it can be
    // read.
    await jest.advanceTimersByTimeAsync(1000);
    mockSocket.connected = true;
    client.ask('leaveTable', { tableId }, jest.fn());
    client.close();
    return mockSocket.emit.mock.lastCall?.[1].id;
  };
  expect(await nameOfWish(7)).not.toBe(await nameOfWish(8));
});

it('leaves a table anew where the player has sat down again since the line cut off their leaving', () => {
  const url = 'ws://games';
  const client = new TarquelClient(url, new UIResponse(url), async () => ({}) as ConnectionQuery);
  const leave = () => {
    client.ask('leaveTable', { tableId: 7 }, jest.fn());
    return mockSocket.emit.mock.lastCall?.[1].id;
  };
  const first = leave();
  mockSocket.emit.mock.lastCall?.[2](new Error('timeout'));
  client.join('joinTable', { variantId: 79 }, jest.fn());
  mockSocket.emit.mock.lastCall?.[2](null, { reply: { tableId: 7 }, sentAt: 0, sequence: 1 });
  // No time has passed, so the old name would still be within its 30 seconds. It is gone because
  // `sitDown` dropped it when the seat was answered.
  expect(leave()).not.toBe(first);
  client.close();
});
