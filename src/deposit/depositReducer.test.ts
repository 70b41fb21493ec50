/*
 * Runs the whole payment reducer over short lists of actions and compares the state that comes
 * out. Each case starts from an undefined state, so the initial values come from the reducer
 * itself and no case depends on another. Together they cover grouping, replies without content,
 * overtaking answers and resets.
 */
import type { StoreAction } from '@/foundation/slicesFor';
import { paymentReducer } from './depositReducer';

const method = (paymentMethodType: string, paymentMethod = '') => ({
  paymentMethodType,
  paymentMethod,
  description: '',
});

const after = (...actions: StoreAction[]) =>
  actions.reduce<ReturnType<typeof paymentReducer> | undefined>(paymentReducer, undefined);

const methodList = (data: unknown) =>
  after({ type: 'GET_JUSPAY_LIST_SUCCEEDED', payload: { data } });

// 'NETBANKING' equals none of the known type names, so it lands in no group. The methods follow
// the order of the groups and not of the input, which is why CARD comes last.
it('groups payment methods by type and drops unknown ones', () => {
  const paymentMethods = [
    method('CARD'),
    method('WALLET', 'PAYTM'),
    method('NETBANKING'),
    method('WALLET', 'OTHER'),
    method('UPI'),
  ];
  const { juspayList } = methodList({ paymentModes: { paymentMethods } }) ?? {};
  expect(juspayList?.paymentMethods).toEqual({
    response: {
      netBanking: [],
      wallets: [method('WALLET', 'PAYTM'), method('WALLET', 'OTHER')],
      upi: [method('UPI')],
      card: [method('CARD')],
    },
    methods: ['WALLET', 'UPI', 'CARD'],
    prefferedWalletsList: ['PAYTM'],
  });
  // A reply that tells of no downtimes replaces the three empty maps of the initial state with one
  // empty object.
  expect(juspayList?.paymentDowntimes).toEqual({});
});

it.each([
  ['payment methods', 'GET_JUSPAY_LIST', 'juspayList'],
  ['wallets', 'REFRESH_WALLET_CUSTID', 'walletList'],
  ['a wallet link', 'LINK_WALLET', 'linkWallet'],
] as const)('takes a reply without %s for a failure', (_what, request, part) => {
  const state = after(
    { type: `${request}_IN_PROGRESS` },
    { type: `${request}_SUCCEEDED`, payload: {} },
  );
  // An empty list still means failure, because only false stands for no error.
  expect(state?.[part]).toMatchObject({ loading: false, errors: [] });
});

it('shows the packs for the amount that was typed last, whichever answer comes last', () => {
  const step = (name: string, selectedAmount: number, rest = {}) => ({
    type: `GET_PACKS_${name}`,
    extraParams: { selectedAmount },
    ...rest,
  });
  const packsOf = (amount: number) => ({ payload: { packs: [{ amount }] } });
  // The third start makes 100 the newest amount. The late answers for 10 and 1 are dropped whole,
  // so even the failure leaves no errors behind.
  const state = after(
    step('IN_PROGRESS', 1),
    step('IN_PROGRESS', 10),
    step('IN_PROGRESS', 100),
    step('SUCCEEDED', 100, packsOf(100)),
    step('SUCCEEDED', 10, packsOf(10)),
    step('FAILED', 1, { errors: [] }),
  );
  expect(state?.packs).toMatchObject({ errors: false, data: { packs: [{ amount: 100 }] } });
});

it('keeps an order and its failure until the reset', () => {
  const order = { params: { orderId: '7' } };
  const errors = [{ code: '6001', message: 'Limit' }];
  const failed: StoreAction[] = [
    { type: 'CREATE_ORDER_IN_PROGRESS' },
    { type: 'CREATE_ORDER_SUCCEEDED', payload: order },
    { type: 'CREATE_ORDER_FAILED', errors },
  ];
  expect(after(...failed)?.order).toEqual({
    loading: false,
    errors,
    order,
    transactionLoading: true,
  });
  const reset = after(...failed, { type: 'ORDER_RESET' });
  expect(reset?.order).toEqual({
    loading: false,
    errors: false,
    order: {},
    transactionLoading: false,
  });
  // Both keys run the same reducer on the same actions.
  expect(reset?.createOrder).toEqual(reset?.order);
});

it('has one state of a transaction at a time', () => {
  // The second action must also lower the flag that the first one raised.
  const state = after({ type: 'TRANSACTION_LOADING' }, { type: 'TRANSACTION_FAILED' });
  expect(state?.juspayTxn).toEqual({
    transactionLoading: false,
    transactionSuccess: false,
    transactionFailed: true,
    transactionUndecided: false,
    fragementTxnLoading: false,
  });
});
