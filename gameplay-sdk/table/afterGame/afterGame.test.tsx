import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { showToast } from '@/platform/toast';
import { connectionError } from '../../engine/connection/failures';
import { EM_EVENTS, engineBus, type SplitRequest } from '../../engine/eventBus';
import { isAnythingAsked } from '../../engine/openQuestions';
import type { UserStatus } from '../../engine/protocol/enums';
import type { TableRequest } from '../../engine/tableRequests';
import { ConfigController } from '../../foundation/config/ConfigController';
import { UserInfo } from '../../foundation/UserInfo';
import { getTableStateData } from '../../store/selectors/tables';
import { setUIGamePlayProperty } from '../../store/uiGamePlayActions';
import { updateCurrentTableId, updateGamePlay } from '../../store/updateGamePlay';
import { openTable, startStore, type TableFields, tableWith } from '../../testing/store';
import { sayThatTableIsOver } from '../modals/leaving/sayThatTableIsOver';
import { PostGameArea } from './PostGameArea';

jest.mock('@/platform/toast');
jest.mock('../refresh', () => ({ refreshJoinedGames: jest.fn() }));

const me = 1;
/** Answers that are under way outlive a test: each has a table of its own. */
let tableId = 100;
let store: ReturnType<typeof startStore>;
let asked: (TableRequest | SplitRequest)[];
const take = (request: TableRequest | SplitRequest) => void asked.push(request);
const names = () => asked.map(({ requestType }) => requestType);
const answer = (
  failure: { code?: number; message: string } | null,
  reply: object = { success: true },
) => act(() => asked.at(-1)?.callback?.(failure, reply as never));

/** Whether the question that has just come up takes no tap until it can have been read. */
function restsToBeRead(): boolean {
  act(() => jest.advanceTimersByTime(950));
  const isResting = screen.queryByTestId('hasty-tap-shield') !== null;
  act(() => jest.advanceTimersByTime(50));
  return isResting && !screen.queryByTestId('hasty-tap-shield');
}

const touch = (name: string) => fireEvent(screen.getByRole('button', { name }), 'pressIn');
const uiTable = () => store.getState().uiGamePlayReducer.tables[tableId];

const withId = (fields: TableFields): TableFields => ({
  currentState: 'timerRunning',
  ...fields,
  common: { variantType: 200, maxPlayers: 2, ...fields.common, tableId },
});
const tell = (fields: TableFields) => act(() => updateGamePlay('', tableWith(withId(fields))));

function openResults(fields: TableFields) {
  openTable(withId(fields));
  render(
    <Provider store={store}>
      <PostGameArea />
    </Provider>,
  );
}

beforeEach(() => {
  jest.useFakeTimers();
  tableId++;
  store = startStore();
  ConfigController.init({ additionalParams: { isCashApp: true } });
  UserInfo.getInstance().setUserId(me);
  asked = [];
  engineBus.on(EM_EVENTS.processUIRequest, take);
  engineBus.on(EM_EVENTS.processSplitRequest, take);
});
afterEach(() => {
  engineBus.removeListener(EM_EVENTS.processUIRequest, take);
  engineBus.removeListener(EM_EVENTS.processSplitRequest, take);
  jest.useRealTimers();
});

const rejoinOffer = () => ({
  rejoinStatus: 1 as const,
  timerType: 'REJOIN',
  rejoinBaseTimeExpiry: Date.now() + 10_500,
  joiningFee: 25,
  maxScore: 64,
});

const rematch = (fields: { rematchSuccess?: boolean; rematchMessage?: string }): TableFields => ({
  currentState: 'complete',
  common: {
    variantType: 300,
    joiningFee: 10,
    rematchResponse: {
      rematchStatus: 1,
      rematchSuccess: null,
      rematchMessage: 'Again?',
      ...fields,
    },
  },
});

const lowTableBalance: TableFields = {
  common: {
    variantType: 100,
    showRebuy: true,
    rebuyResponse: {
      insufficientBalance: false,
      isAutoRebuyEnabled: false,
      rebuyMessage: '',
      rebuyAmount: 10,
    },
  },
};

it('buys a player back into a pool game, and takes no other touch until it knows', () => {
  openResults({ settlement: { showRejoin: true, rejoinResponse: rejoinOffer() } });
  expect(screen.getByText('Rejoin this game with 65 points for ₹ 25 in 10 seconds ?')).toBeTruthy();
  touch('REJOIN');
  expect(names()).toEqual(['requestRejoin']);
  expect(screen.queryByRole('button', { name: 'REJOIN' })).toBeNull();
  answer({ message: 'The game server did not answer.' });
  touch('REJOIN');
  answer(null);
  expect(screen.getByText('Rejoined Successfully!')).toBeTruthy();
  expect(uiTable()).toMatchObject({ isRejoinVisible: false, isEliminatedFromPoolGame: false });
});

it.each<[button: string, table: () => TableFields]>([
  ['REJOIN', () => ({ settlement: { showRejoin: true, rejoinResponse: rejoinOffer() } })],
  ['Rebuy ₹10', () => lowTableBalance],
  ['Yes, ₹10', () => rematch({})],
  ['SPLIT', () => ({ common: { askSplit: 1 } })],
])('lets "%s" be read before a tap pays, and leaves it open after a refusal', (name, table) => {
  openResults(table());
  expect(restsToBeRead()).toBe(true);
  touch(name);
  answer({ code: 1060, message: 'Not from this state' });
  expect(showToast).toHaveBeenLastCalledWith('Not from this state', 3000);
  touch(name);
  answer({ code: 5000, message: 'Too little' });
  expect(store.getState().insufficientBalanceReducer.isInsufficientBalanceVisible).toBe(true);
  expect(screen.getByRole('button', { name })).toBeTruthy();
});

const meAs = (state: UserStatus) => ({ playerList: [{ id: me, state }] });
const offerToMe = (): TableFields => ({
  common: meAs('eliminated'),
  settlement: { showRejoin: true, rejoinResponse: rejoinOffer() },
});

it.each<[string, () => void, text: RegExp | null, isOut: boolean]>([
  ['is back in the game', () => tell({ common: meAs('playing') }), /^Rejoined/, false],
  ['may still come back', () => tell(offerToMe()), /^Rejoin this game/, false],
  [
    'is not in the next deal',
    () => tell({ currentState: 'toss', common: meAs('eliminated') }),
    null,
    true,
  ],
  ['has no table any more', () => act(() => sayThatTableIsOver(tableId)), null, false],
])('says after a lost answer that nobody knows, until the player %s', (_who, show, text, isOut) => {
  openResults(offerToMe());
  touch('REJOIN');
  answer(connectionError('NOT_CONNECTED'));
  act(() => jest.advanceTimersByTime(11_000));
  expect(screen.getByText(/^The connection broke/)).toBeTruthy();
  expect(uiTable()).toMatchObject({ isEliminatedFromPoolGame: false });
  show();
  const words = screen.queryByText(/[a-z]/);
  if (text) expect(words).toHaveTextContent(text);
  else expect(words).toBeNull();
  expect(uiTable()).toMatchObject({ isEliminatedFromPoolGame: isOut });
});

it('eliminates whoever lets the offer to rejoin run out', () => {
  openResults({ settlement: { showRejoin: true, rejoinResponse: rejoinOffer() } });
  act(() => jest.advanceTimersByTime(11_000));
  expect(screen.queryByRole('button', { name: 'REJOIN' })).toBeNull();
  expect(uiTable()).toMatchObject({ isRejoinVisible: false, isEliminatedFromPoolGame: true });
});

it('waits for the answer to a rejoin of the last second', () => {
  openResults({ settlement: { showRejoin: true, rejoinResponse: rejoinOffer() } });
  touch('REJOIN');
  act(() => jest.advanceTimersByTime(11_000));
  answer(null);
  expect(screen.getByText('Rejoined Successfully!')).toBeTruthy();
  expect(uiTable()).toMatchObject({ isEliminatedFromPoolGame: false });
});

it('follows a rematch from the question to the refusal', () => {
  openResults(rematch({}));
  expect(screen.getByText('Again?')).toBeTruthy();
  touch('Yes, ₹10');
  expect(asked).toEqual([expect.objectContaining({ requestType: 'requestRematch', accept: true })]);
  answer(null);
  tell(rematch({ rematchSuccess: true }));
  expect(screen.getByText('Waiting for Player to accept your request')).toBeTruthy();
  // Another table comes on screen meanwhile.
  act(() => void openTable({ common: { tableId: 7 } }));
  act(() => updateCurrentTableId(tableId));
  expect(screen.getByText('Waiting for Player to accept your request')).toBeTruthy();
  tell(rematch({ rematchSuccess: false }));
  expect(screen.getByText('Rematch request declined')).toBeTruthy();
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Rematch request declined')).toBeNull();
});

it('asks no more for a rematch whose time ran out while the player was at another table', () => {
  openResults(rematch({}));
  act(() => void openTable({ common: { tableId: 7 } }));
  act(() => setUIGamePlayProperty(tableId, 'isRematchRequestExpired', true));
  act(() => updateCurrentTableId(tableId));
  expect(screen.queryByText('Again?')).toBeNull();
});

it('asks the other player too when somebody wants a rematch', () => {
  openResults(rematch({ rematchSuccess: true, rematchMessage: 'Ravi wants a rematch' }));
  expect(screen.getByText('Ravi wants a rematch')).toBeTruthy();
  touch('Yes, ₹10');
  answer(connectionError('NOT_CONNECTED'));
  touch('No');
  answer(null);
  expect(screen.queryByText('Ravi wants a rematch')).toBeNull();
});

it.each<[button: string, table: () => TableFields]>([
  ['Rebuy ₹10', () => lowTableBalance],
  ['SPLIT', () => ({ common: { askSplit: 1 } })],
  ['REJOIN', offerToMe],
])('offers "%s" only while there is a seat', (name, table) => {
  openResults(table());
  expect(screen.getByRole('button', { name })).toBeTruthy();
  act(() => sayThatTableIsOver(tableId));
  expect(screen.queryByRole('button', { name })).toBeNull();
});

it('shows the way to other tables to whoever wants no new buy-in', () => {
  openResults(lowTableBalance);
  touch('No');
  expect(asked).toEqual([]);
  expect(uiTable()?.leaveTableDialog).toMatchObject({
    showLeaveTableDialog: true,
    leaveTableMessage: 'Your balance is too low, please join another table',
  });
});

const share = (userId: number, splitStatus: -1 | 0 | 1) => ({
  userId,
  splitStatus,
  displayName: '',
  totalScore: 30,
  noOfDropsLeft: 1,
  amount: 50,
});
const news = (...splitData: ReturnType<typeof share>[]) =>
  act(() =>
    updateGamePlay('updateSplit', {
      tableId,
      data: { splitRejected: false, splitRejectedMessage: '', splitData },
    }),
  );

it('shares the prize only with the consent of all, and calls nobody who has answered', () => {
  const isAsked = () => isAnythingAsked(getTableStateData(tableId));
  openResults({ common: { askSplit: 1 } });
  touch('SPLIT');
  expect(asked).toEqual([expect.objectContaining({ accept: false, viewOnly: true })]);
  act(() => jest.advanceTimersByTime(1000));
  news(share(me, 0), share(2, 0));
  answer(null);
  expect(restsToBeRead()).toBe(true);

  // Nobody has accepted yet: there is nothing to turn down, and the next news ask again.
  touch('NO');
  expect(screen.getByText(/^You have rejected the request to Split/)).toBeTruthy();
  expect(asked).toHaveLength(1);
  expect(isAsked()).toBe(false);
  news(share(me, 0), share(2, 1));
  expect(isAsked()).toBe(true);
  touch('YES');
  expect(asked.at(-1)).toMatchObject({ accept: true, viewOnly: false });
  expect(screen.queryByRole('button', { name: 'NO' })).toBeNull();
  news(share(me, 1), share(2, 0));
  expect(isAsked()).toBe(false);
  news(share(me, 1), share(2, 1));
  expect(screen.getByText('Split Successful')).toBeTruthy();
  expect(uiTable()).toMatchObject({ splitScreenVisibility: false });
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.queryByText('Split Successful')).toBeNull();
});
