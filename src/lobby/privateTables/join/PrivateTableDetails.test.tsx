import { type PrivateTableInfo, TARQUEL_ERROR_CODES } from '@gameplay-sdk';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { unknownUser } from '@/store/slices/userDefaults';
import { withStore } from '@/store/withStore';
import { explainRefusal } from '../../joining/explainRefusal';
import { goToPrivateTable } from '../goToPrivateTable';
import { PrivateTableDetails } from './PrivateTableDetails';

const mockOpenPacks = jest.fn();
jest.mock('../../useOpenPacks', () => ({ useOpenPacks: () => mockOpenPacks }));
jest.mock('../goToPrivateTable');
jest.mock('../../joining/asksForName', () => ({ asksForName: () => false }));
jest.mock('../../joining/explainRefusal', () => ({
  ...jest.requireActual('../../joining/explainRefusal'),
  explainRefusal: jest.fn(),
}));

const { addressVerificationRequired, insufficientBalance, userBlocked } = TARQUEL_ERROR_CODES;
const table = { variantType: 100, joiningFee: 0, pointDenom: 1, maxPlayers: 2 } as PrivateTableInfo;
const Card = withStore(() => <PrivateTableDetails table={table} onJoinAnotherTable={() => {}} />);

function have(effectiveBalance: number) {
  addGameSlices();
  store.dispatch({
    type: 'GET_USER_SUMMARY_SUCCEEDED',
    payload: { ...unknownUser, effectiveBalance },
  });
}

it('shows what a seat takes, and leads who lacks some of it to a deposit', () => {
  have(50);
  render(<Card />);
  expect(screen.getByText('₹1 • Buy-In ₹80 • Players 2')).toBeTruthy();
  expect(screen.getByText(/Add another ₹30 to join it/)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Add Cash' }));
  expect(mockOpenPacks).toHaveBeenCalledWith(30);
});

it.each([
  ['a server says to players', { code: 2040, message: 'Too risky' }, true],
  ['is wrong with the code', { message: 'Invalid Table Code' }, true],
  ['the SDK notes for developers', { name: 'BANNED_LOCATION', message: 'user is from' }, false],
  ['a deposit helps against', { code: insufficientBalance, message: 'Too little money' }, false],
  ['a proof helps against', { code: addressVerificationRequired, message: 'No address' }, false],
  ['has a dialog', { code: userBlocked, message: 'On hold' }, false],
])('the card repeats what %s: %j %s', (_what, refusal, isOnCard) => {
  have(80);
  jest.mocked(explainRefusal).mockClear();
  render(<Card />);
  fireEvent.press(screen.getByRole('button', { name: 'Join' }));
  const way = jest.mocked(goToPrivateTable).mock.lastCall?.[0];
  act(() => way?.tellRefusal(refusal));
  expect(screen.queryAllByText(refusal.message)).toHaveLength(isOnCard ? 1 : 0);
  expect(explainRefusal).toHaveBeenCalledTimes(isOnCard ? 0 : 1);
});
