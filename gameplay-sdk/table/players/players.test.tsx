/*
 * Runs the seats of a six-seat table against a store, with Me as user 3, and checks what players
 * see there: the order of seats, names and amounts, tags, the clock and invitations. Each test
 * opens a table, draws both seat components inside a Profiler, and looks at the screen or at the
 * store, often after sending news through updateGamePlay. The store is made anew before each test
 * and has to exist before anything is drawn.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { Provider } from 'react-redux';
import { change } from '../../engine/folds/change';
import type { UserStatus } from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { UserInfo } from '../../foundation/UserInfo';
import { setUIGamePlayProperty } from '../../store/uiGamePlayActions';
import { updateGamePlay } from '../../store/updateGamePlay';
import { openTable, startStore, type TableFields, tableWith } from '../../testing/store';
import { PlayerMe } from './PlayerMe';
import { PlayerProfileWrapper } from './PlayerProfileWrapper';

// The toss and declaration tests set expiries from Date.now(), which the fake timers hold still
// until a test advances them.
jest.useFakeTimers();

const tableId = 12;
const names = ['Anil', 'Bina', 'Me', 'Dev', 'Esha', 'Farhan'];
/**
 * Ids and positions both count from 1 in the order of names, also when some are absent: with only
 * Me and Dev present the ids are 3 and 4, and seats 1, 2, 5 and 6 stay free.
 */
const seated = (states: Record<string, UserStatus> = {}, present = names) =>
  names.flatMap((displayName, i) => {
    const player = { id: i + 1, position: i + 1, displayName, amount: 80 + i };
    return present.includes(displayName)
      ? [{ ...player, state: states[displayName] ?? 'playing' }]
      : [];
  });

const common = { tableId, maxPlayers: 6, playerList: seated() };

const onDraw = jest.fn();

let store: ReturnType<typeof startStore>;
beforeEach(() => {
  store = startStore();
  UserInfo.getInstance().setUserId(3);
});

const draw = () =>
  render(
    <Provider store={store}>
      <Profiler id="seats" onRender={onDraw}>
        <PlayerProfileWrapper />
        <PlayerMe />
      </Profiler>
    </Provider>,
  );

/**
 * Common fields are laid over the six playing seats on every call, not over the last news, so a
 * later call without a playerList puts everybody back to playing.
 */
function open(fields: TableFields): (next: TableFields) => void {
  openTable({ ...fields, common: { ...common, ...fields.common } });
  draw();
  return (next) =>
    act(() => updateGamePlay('', tableWith({ ...next, common: { ...common, ...next.common } })));
}
const others = () =>
  store
    .getState()
    .uiPlayerReducer.tables[tableId]?.playerMeAndRestPlayers[1].map(
      ({ displayName }) => displayName,
    );

it('seats the others from who plays before me to who plays after me', () => {
  open({ currentState: 'running' });
  expect(others()).toEqual(['Bina', 'Anil', 'Farhan', 'Esha', 'Dev']);
  const shown = screen.getAllByText(/^[A-Z][a-z]+$/).map(({ props }) => props.children);
  expect(shown).toEqual(others());
});

it('leaves the seats alone while news are about the cards', () => {
  const table = openTable({ currentState: 'running', common });
  draw();
  const drawsAfter = (news: Partial<TableStateData['common']>) => {
    // The Profiler reports each commit within the seats, so zero calls mean that nothing in them
    // was updated.
    onDraw.mockClear();
    act(() => updateGamePlay('', change(table, { common: news })));
    return onDraw.mock.calls.length;
  };
  expect(drawsAfter({ discardedCards: ['2h'] })).toBe(0);
  expect(drawsAfter({ playerList: seated({ Anil: 'Dropped' }) })).toBeGreaterThan(0);
});

it('names the others, with what they have, as soon as the server does, and me until the cards are dealt', () => {
  // Everybody but user 3 comes without a name here, and then not even Anil's 80 may show; the next
  // news brings the names back.
  const strangers = seated().map((seat) => ({ ...seat, displayName: seat.id === 3 ? 'Me' : '' }));
  const next = open({ currentState: 'timerRunning', common: { playerList: strangers } });
  expect(screen.queryByText('80')).toBeNull();
  expect(screen.getByText(/Me.*\(You\)/)).toBeTruthy();
  next({ currentState: 'timerRunning' });
  for (const text of ['Anil', '80']) expect(screen.getByText(text)).toBeTruthy();
  next({ currentState: 'running' });
  expect(screen.queryByText(/\(You\)/)).toBeNull();
});

it.each<[string, TableStateData['common']['variantType'], string, number]>([
  ['the results keep who has played', 100, '', 5],
  ['between two rounds of a tournament nobody sits there', 400, '', 0],
  ['the end of a tournament keeps them', 400, '1', 5],
])('%s', (_what, variantType, tournamentCompleteStatus, count) => {
  const next = open({ currentState: 'settlement', common: { variantType } });
  // This news seats Me alone, so five others can only be those published at settlement, kept
  // because the effect returns early.
  next({
    currentState: 'complete',
    common: { variantType, playerList: seated({}, ['Me']) },
    settlement: { roundCompletionInfo: { tournamentCompleteStatus } },
  });
  expect(others()).toHaveLength(count);
});

it('takes nobody for eliminated whom the table shows in the game', () => {
  const isOut = () => store.getState().uiGamePlayReducer.tables[tableId]?.isEliminatedFromPoolGame;
  const eliminated = { common: { playerList: seated({ Me: 'eliminated' }) } };
  const next = open({ currentState: 'timerRunning', ...eliminated });
  act(() => setUIGamePlayProperty(tableId, 'isEliminatedFromPoolGame', true));
  next({ currentState: 'running', ...eliminated });
  expect(isOut()).toBe(true);
  next({ currentState: 'running' });
  expect(isOut()).toBe(false);
});

it.each<[string, TableFields, string | null]>([
  ['a wrong declaration counts as a drop', { currentState: 'running' }, 'DROPPED'],
  ['a drop is told only once cards are dealt', { currentState: 'toss' }, null],
  ['the finisher has declared', { currentState: 'declare', declare: { userId: 1 } }, 'DECLARED'],
])('%s', (_what, fields, tag) => {
  // Anil is Invalid in all three cases, so only the stage and the finisher decide the tag.
  open({ ...fields, common: { playerList: seated({ Anil: 'Invalid' }) } });
  const tags = screen.queryAllByText(/DROPPED|DECLARED|WON TOSS/).map((it) => it.props.children);
  expect(tags).toEqual(tag ? [tag] : []);
});

it('tells who won the toss while there is still time to read it', () => {
  const currentTimerExpiry = Date.now() + 4000;
  open({
    currentState: 'toss',
    toss: { currentTimerExpiry, tossWinnerId: 1, tossCards: [] },
  });
  expect(screen.queryByText('WON TOSS')).toBeNull();
  // The winner is told 2000 ms before the expiry, so an expiry 4000 ms ahead leaves 2000 ms to
  // wait, and 2100 is just past it.
  act(() => void jest.advanceTimersByTime(2100));
  expect(screen.getByText('WON TOSS')).toBeTruthy();
  expect(screen.getByText(/Anil.*won the toss and will start the game/)).toBeTruthy();
});

it.each<[string, UserStatus, boolean]>([
  ['everybody who holds cards', 'playing', true],
  ['nobody who is out of the game', 'eliminated', false],
])('while all declare, the clock runs for %s', (_who, state, isRunning) => {
  const declaring = { baseTime: 30_000, timerType: 'DECLARE' as const };
  open({
    currentState: 'declare',
    running: { currentTimer: declaring, currentTimerExpiry: Date.now() + 30_500 },
    common: { playerList: seated({ Me: state }) },
  });
  // Amounts run from 80 to 85, so a lone 30 can only come from the clock, with 30.5 seconds left.
  expect(screen.queryByText('30') !== null).toBe(isRunning);
});

it('lets friends be invited to every free seat of a private table', () => {
  open({ common: { tableType: 'PRIVATE', playerList: seated({}, ['Me', 'Dev']) } });
  const invitations = screen.getAllByRole('button', { name: 'Invite' });
  expect(invitations).toHaveLength(4);
  for (const invitation of invitations) expect(invitation).toBeEnabled();
});
