/*
 * Renders the help screen for deposits in several states and checks the outcome and the details it
 * tells. The last case keeps the screen mounted while the store receives a newer record of the
 * same order.
 */
import { act, render, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { AddCashTxnHelp } from './AddCashTxnHelp';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock". The value is read when useRoute is called, so each test sets it before
 * rendering.
 */
let mockParams: object;
jest.mock('@react-navigation/native', () => ({ useRoute: () => ({ params: mockParams }) }));

const Screen = withStore(AddCashTxnHelp);
const deposit = (status: string) => ({ orderId: 'VQ1', amount: 500, upiId: 'asha@upi', status });

it.each([
  ['PAID', 'Add Cash successful', /^Money deposited/],
  ['UNPAID', 'Add Cash failed', /it will be refunded/],
  ['PENDING_VBV', 'Your payment is being processed', /Please do not pay again/],
])('tells of a deposit that is %s what became of the money', (status, outcome, details) => {
  mockParams = { transactionDetails: deposit(status) };
  render(<Screen />);
  expect(screen.getByText(outcome)).toBeOnTheScreen();
  expect(screen.getByText(details)).toBeOnTheScreen();
});

it('a deposit whose bank decides while it is looked at is paid', () => {
  mockParams = { transactionDetails: deposit('AUTHORIZING') };
  render(<Screen />);
  // The payload is keyed by order number, and VQ1 is the deposit on the screen.
  act(() => {
    store.dispatch({ type: 'GET_ADD_CASH_STATEMENT_SUCCEEDED', payload: { VQ1: deposit('PAID') } });
  });
  expect(screen.getByText('Add Cash successful')).toBeOnTheScreen();
});
