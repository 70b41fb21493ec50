/*
 * Runs both payout screens over a mocked HTTP layer and checks what is sent, what is shown and
 * where the player ends up. Navigation, keyboard and toasts are mocked as well, while the hooks
 * and rules of the screens are not. Each test calls `open` first, which sets the route parameters
 * and the reply and then renders. The mocks are shared by the whole module, so their calls are
 * cleared before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { ROUTES } from '@/constants/routes';
import { appEventEmitter } from '@/core/appEventEmitter';
import { httpRequest } from '@/core/http/httpRequest';
import { showToast } from '@/platform/toast';
import { withStore } from '@/store/withStore';
import { ImpsVerification } from './ImpsVerification';
import { UpiVerification } from './UpiVerification';

/**
 * Jest lifts jest.mock above the imports and lets its factories use outer variables only if their
 * names begin with "mock".
 */
const mockOpenScreen = jest.fn();
const mockGoBack = jest.fn();
/**
 * Replaced by `open` and read when useRoute is called. Between two calls of `open` it is one
 * object, so new renders see no change of parameters.
 */
let mockParameters = {};
jest.mock('@react-navigation/native', () => ({
  // A plain effect is enough, as the screen counts as focused throughout. React is required inside
  // because the factory may not use the imports.
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
  useNavigation: () => ({ canGoBack: () => true, goBack: mockGoBack }),
  useIsFocused: () => true,
  useRoute: () => ({ name: 'Payout', params: mockParameters }),
}));
jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => mockOpenScreen }));
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/keyboard', () => ({
  // Calls the listener once, on subscribing, and returns an unsubscribe function that does
  // nothing.
  onKeyboardMove: (listener: (top: number) => void) => {
    listener(2000);
    return () => {};
  },
}));
jest.mock('@/platform/toast');

/**
 * The source separates a step of KYC from an addition for withdrawals. kycMainSource turns up
 * again as the source with which KYC is opened.
 */
const forKyc = { source: 'KYC', kycMainSource: 'withdrawal' };
const forWithdrawals = { source: 'Withdrawal' };
const ifscPlaceholder = 'Enter IFSC code';
const upiPlaceholder = 'e.g. someone@bank';

/** An answer that is a list refuses the request. */
function open(Screen: ComponentType, parameters: object, answer: unknown = {}) {
  // Has to be set before the render, which reads it.
  mockParameters = parameters;
  // Answers every request alike, whatever its method or URL. Tests that need to tell requests
  // apart replace this after `open`.
  jest.mocked(httpRequest).mockImplementation(async () => {
    // A list is thrown, so a reply whose data is a list cannot be given through this parameter.
    if (Array.isArray(answer) || answer instanceof Error) throw answer;
    return { data: answer } as never;
  });
  const Connected = withStore(Screen);
  render(<Connected />);
}

/**
 * Finds a field by its placeholder, which BankField also sets as its accessibility label.
 */
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);
/**
 * The async act lets the promises that the press started settle before the next check.
 */
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
/**
 * Leaves out reads, so only what was submitted is compared.
 */
const sent = () =>
  jest
    .mocked(httpRequest)
    .mock.calls.filter(([{ method }]) => method === 'POST')
    .map(([{ url, body }]) => ({ url, body }));

/**
 * Part of a saved bank record; the table of cases adds the IFSC and the status.
 */
const account = { accountNumber: '123456789012' };

/**
 * The small letters and the blank at the end are there on purpose: the field should keep
 * 'sbin0001234' and the request should carry 'SBIN0001234'.
 */
function enterAccount() {
  type('Enter account number', '123456789012');
  type('Confirm account number', '123456789012');
  // As it is pasted.
  type(ifscPlaceholder, 'sbin0001234 ');
}

// Clears the recorded calls but not the implementations, which `open` sets anew for httpRequest.
beforeEach(() => jest.clearAllMocks());

it('sends a bank account once, and goes back to KYC', async () => {
  open(ImpsVerification, forKyc);
  enterAccount();
  const verify = screen.getByText('Verify Bank Account');
  // Both presses fall into one act, so the second comes before the first request is answered. One
  // request and one departure are expected.
  await act(async () => {
    fireEvent.press(verify);
    fireEvent.press(verify);
  });
  const account = { bankAccountNumber: '123456789012', bankIFSC: 'SBIN0001234' };
  expect(sent()).toEqual([{ url: '/user/kyc/document', body: { docType: 'BANK', ...account } }]);
  expect(mockOpenScreen.mock.calls).toEqual([[ROUTES.KYC, { source: 'withdrawal' }]]);
});

it('tells of different account numbers only after a pause', () => {
  jest.useFakeTimers();
  open(ImpsVerification, forWithdrawals);
  type('Enter account number', '12');
  type('Confirm account number', '1');
  // The two steps pin the delay to 2000 ms: nothing at 1999, the message one later. Equal numbers
  // then remove it without any time passing.
  act(() => jest.advanceTimersByTime(1999));
  expect(screen.queryByText(/do not match/)).toBeNull();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.getByText(/do not match/)).toBeTruthy();
  type('Confirm account number', '12');
  expect(screen.queryByText(/do not match/)).toBeNull();
  jest.useRealTimers();
});

it('asks for the right IFSC when that was wrong, and then for another way', async () => {
  // The code is one of those that blame the IFSC, so the hint must ask for that and not for
  // another account.
  open(ImpsVerification, forKyc, [{ code: '6091', message: 'Not of this bank', data: null }]);
  enterAccount();
  await press('Verify Bank Account');
  expect(screen.getByText('Not of this bank')).toBeTruthy();
  expect(screen.getByText(/correct IFSC/)).toBeTruthy();
  await press('Retry Verification');
  // In KYC a retry leaves this screen and asks the KYC screen to show the choice of methods.
  const wish = { showBankVerifyMethodModal: true, source: 'withdrawal' };
  expect(mockOpenScreen).toHaveBeenCalledWith(ROUTES.KYC, wish);
});

it('keeps the player here when a UPI id is refused in a reply that succeeds', async () => {
  const heard = jest.fn();
  const stop = appEventEmitter.on('goingBackToWithdrawal', heard);
  // This reply resolves, and only its errorCode marks it as a refusal.
  open(UpiVerification, forWithdrawals, { errorCode: '4086', error: 'No such id' });
  type(upiPlaceholder, 'Asha@okaxis ');
  await press('Verify UPI ID');
  // Unsubscribes before the checks, so a failing one leaves no listener behind for later tests.
  stop();
  expect(screen.getByText('No such id')).toBeTruthy();
  expect(screen.getByText(/another UPI ID/)).toBeTruthy();
  expect(heard).not.toHaveBeenCalled();
  await press('Retry Verification');
  expect(screen.getByLabelText(upiPlaceholder).props.value).toBe('');
  expect(mockOpenScreen).not.toHaveBeenCalled();
});

// The number alone is not enough for a match: the second case has the same number under another
// IFSC and counts as not added. Only the first case goes back.
it.each([
  ['in the list', [{ ...account, ifsc: 'SBIN0001234', kycStatus: 2 }], 1, 'Bank account added'],
  ['of another bank', [{ ...account, ifsc: 'HDFC0000123', kycStatus: 4 }], 0, 'did not go through'],
  ['nowhere', [], 0, 'did not go through'],
])('after a lost answer looks for a bank account: %s', async (_where, banks, departures, told) => {
  open(ImpsVerification, forWithdrawals);
  // Set after `open`, which would otherwise overwrite it. The submission fails without an answer,
  // while reads still work.
  jest.mocked(httpRequest).mockImplementation(async ({ method, url }) => {
    if (method === 'POST') throw new Error('Network Error');
    // The other reads return a record without an account number, so only the list can prove that
    // the account was added.
    return { data: url === '/user/banks/list' ? banks : { bankAccountNumber: '' } } as never;
  });
  enterAccount();
  await press('Verify Bank Account');
  expect(mockGoBack).toHaveBeenCalledTimes(departures);
  expect(showToast).toHaveBeenCalledWith(expect.stringContaining(told), expect.anything());
  // The entry stays in the field in all three cases.
  expect(screen.getByLabelText(ifscPlaceholder).props.value).toBe('sbin0001234');
});

it('adds a UPI id to withdrawals, and tells them once', async () => {
  const heard = jest.fn();
  const stop = appEventEmitter.on('goingBackToWithdrawal', heard);
  open(UpiVerification, forWithdrawals);
  type(upiPlaceholder, 'Asha');
  await press('@okaxis');
  await press('Verify UPI ID');
  stop();
  const body = { upiHandle: 'asha@okaxis' };
  expect(sent()).toEqual([{ url: '/chips/bank/validateAndStoreUPI', body }]);
  expect(heard).toHaveBeenCalledTimes(1);
  expect(showToast).toHaveBeenCalledWith('UPI ID added successfully', expect.anything());
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

it('after a lost answer looks for a UPI id among those for withdrawals', async () => {
  open(UpiVerification, forWithdrawals);
  jest.mocked(httpRequest).mockImplementation(async ({ method, url }) => {
    if (method === 'POST') throw new Error('Network Error');
    // The list holds the new id and the KYC record a different one, so success can be told only if
    // the list is read.
    const isList = url === '/chips/vpa/list';
    // The record of KYC keeps the id that proved whose account it is.
    return {
      data: isList ? [{ accountNumber: 'asha@ybl' }] : { upiId: 'asha@okaxis', upiStatus: 4 },
    } as never;
  });
  type(upiPlaceholder, 'asha@ybl');
  await press('Verify UPI ID');
  expect(showToast).toHaveBeenCalledWith('UPI ID added successfully', expect.anything());
});

it.each([
  ['asha', []],
  ['asha@ok', ['asha@okaxis', 'asha@oksbi', 'asha@okicici', 'asha@okhdfcbank']],
  ['asha@SBI', ['asha@sbi']],
])('completes "%s"', (typed, expected) => {
  open(UpiVerification, forKyc);
  type(upiPlaceholder, typed);
  // The pattern skips the chips, which begin with '@'. A completion's children are several pieces
  // of text, so they are joined before comparing.
  expect(screen.queryAllByText(/^asha@/).map(({ props }) => props.children.join(''))).toEqual(
    expected,
  );
});

it('takes a chip in place of the ending that is there', async () => {
  open(UpiVerification, forKyc);
  type(upiPlaceholder, 'asha@oksbi');
  await press('@ybl');
  expect(screen.getByLabelText(upiPlaceholder).props.value).toBe('asha@ybl');
});
