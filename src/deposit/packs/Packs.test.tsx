/*
 * Drives the whole Packs screen with the real store, while a table of replies by URL stands in for
 * the server. A test opens the screen with route parameters, may type, tap or change a reply, and
 * presses Continue; it is then judged by the screen that opens or the message that appears. The
 * helpers wrap their actions in an async act, so the mocked requests and the updates they cause
 * can settle before the next step.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { httpRequest } from '@/core/http/httpRequest';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { Packs } from './Packs';

// Jest lifts these calls above the imports, so Packs and all it loads already get the mocks.
jest.mock('@react-navigation/native');
jest.mock('@/components/useOpenScreen');
jest.mock('@/components/header/Header', () => ({ Header: () => null }));
jest.mock('@/components/header/useGoBackWithEvents');
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');
jest.mock('../modes/AddCash', () => ({}));
jest.mock('../success/AddCashSuccess', () => ({}));
// Lets the player through at once and waits for goOn before it answers, so the steps behind the
// gate still run within the press that started them.
jest.mock('@/location/passLocationGate', () => ({
  passLocationGate: async (_occasion: unknown, goOn: () => Promise<void>) => {
    await goOn();
    return { answer: 'allowed' };
  },
}));

const openScreen = jest.fn();
// Set once for all tests: the reset in beforeEach clears openScreen itself and leaves this return
// value alone.
jest.mocked(useOpenScreen).mockReturnValue(openScreen);

const lostAnswer = new Error('Network Error');
/**
 * The promo code follows from the amount, so comparing whole packs also shows that code and amount
 * belong together.
 */
const pack = (amount: number) => ({ amount, promoCode: `ADD${amount}`, bonus: 0, instantCash: 0 });
/**
 * Puts the requested amount first: packsFor(250) gives 250, 500 and 1000, while packsFor() starts
 * with 100.
 */
const packsFor = (amount?: number) => ({ packs: [amount ?? 100, 500, 1000].map(pack) });

/**
 * Replies are functions of the request parameters. The table is built anew before each test, so a
 * test may overwrite an entry without affecting the next.
 */
let replies: Record<string, (params: Record<string, unknown>) => unknown>;

beforeEach(() => {
  replies = {
    '/v3/promotion/addChips': ({ selectedAmount }) => packsFor(selectedAmount as number),
    '/user/checkPermission': () => ({ isAllowedAnyBankWithdrawal: true }),
  };
  jest.mocked(httpRequest).mockImplementation(async ({ url, params = {} }) => {
    // Looked up at the time of the request, which lets a test change a reply after the screen has
    // opened. A URL without an entry succeeds with empty data.
    const reply = replies[url]?.(params) ?? {};
    // An Error plays a request that failed, an array a refusal with codes. Both are thrown;
    // anything else becomes a successful answer.
    if (reply instanceof Error || Array.isArray(reply)) throw reply;
    return { status: { success: true }, data: reply } as never;
  });
  openScreen.mockReset();
});

async function open(params = {}) {
  jest.mocked(useRoute).mockReturnValue({ key: '', name: ROUTES.Packs, params });
  render(
    <Provider store={store}>
      <Packs />
    </Provider>,
  );
  // Lets the requests that began on mounting settle, so the packs are there when a test goes on.
  await act(async () => {});
}

/**
 * Replaces the whole text of the field: '250x' after '250' is a second full value, not a letter
 * added to the first.
 */
const type = (text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText('ENTER CUSTOM AMOUNT'), text));
const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));
const goOn = () => press(/^Continue/);
/**
 * Reads the latest call, and gives undefined if no screen was opened.
 */
const chosenPack = () => openScreen.mock.calls.at(-1)?.[1].pack.amount;

it.each([
  ['the first pack', async () => {}, 100],
  [
    'a pack that was tapped',
    () => act(async () => fireEvent.press(screen.getByRole('radio', { name: '₹1000' }))),
    1000,
  ],
  ['an amount that was typed', () => type('250'), 250],
  [
    'an amount without its letters',
    async () => {
      await type('250');
      await type('250x');
    },
    250,
  ],
  [
    'a hundred more',
    async () => {
      await type('250');
      await press('+ 100');
    },
    350,
  ],
])('goes on with %s', async (_what, choose, amount) => {
  await open();
  await choose();
  await goOn();
  expect(openScreen).toHaveBeenCalledWith(ROUTES.AddCash, { pack: pack(amount) });
});

it.each([
  ['too much', '50001', 'No Packs available'],
  ['too little', '19', 'Please enter minimum amount 20 rupees or select a pack'],
])('pays nobody %s', async (_what, amount, message) => {
  await open();
  await type(amount);
  await goOn();
  expect(screen.getByText(message)).toBeTruthy();
  expect(openScreen).not.toHaveBeenCalled();
});

// The packs of the first load must not survive the failed request for 750, or Continue would pay
// for a pack the player no longer sees. After the retry the same button goes on with 750.
it('goes on with no pack that is not on the screen', async () => {
  await open();
  replies['/v3/promotion/addChips'] = () => lostAnswer;
  await type('750');
  await goOn();
  expect(openScreen).not.toHaveBeenCalled();

  replies['/v3/promotion/addChips'] = () => packsFor(750);
  await press('Retry');
  await goOn();
  expect(chosenPack()).toBe(750);
});

// The sum 4.44 + 145 is 149.44 and is rounded up to 150. An amount of 0.1 is raised to the minimum
// of 20, and 'all' is no number, so the usual packs starting at 100 appear.
it.each([
  ['the amount of an earlier deposit', { amount: '300' }, 300],
  ['what is missing, in whole rupees', { minAmount: 4.44 + 145 }, 150],
  ['the least that can be added, where less is missing', { minAmount: 0.1 }, 20],
  ['the usual packs, where a link asks for nonsense', { amount: 'all' }, 100],
])('starts with %s', async (_what, asked, amount) => {
  await open(asked);
  await goOn();
  expect(chosenPack()).toBe(amount);
});

/**
 * Has the form of an array because that is what the mocked request throws as a refusal.
 */
const refusal = (code: string, data = {}) => [{ code, message: '', data }];
const limits = {
  availableAddCashAmt: 300,
  addCashLimits: { nonKycVerifiedUser: { maxLimit: 500 } },
};

// The third case is not refused: its empty reply merely lacks isAllowedAnyBankWithdrawal, and that
// alone has to lead to the KYC message.
it.each([
  ['a blocked account', '/user/checkPermission', refusal('2008'), 'Add cash blocked!'],
  ['a missing KYC', '/user/checkPermission', refusal('1403'), 'Complete your KYC'],
  ['a bank that is not allowed', '/user/checkPermission', {}, 'Complete your KYC'],
  ['a limit', '/payment/checkLimitBreached', refusal('6002', limits), 'or add ₹300'],
])('tells a player of %s', async (_what, url, answer, message) => {
  replies[url] = () => answer;
  await open();
  await goOn();
  expect(screen.getByText(message)).toBeTruthy();
  expect(openScreen).not.toHaveBeenCalled();
});

it('does not call an account blocked when only the connection was lost', async () => {
  replies['/user/checkPermission'] = () => lostAnswer;
  await open();
  await goOn();
  expect(screen.queryByText('Add cash blocked!')).toBeNull();
  expect(openScreen).not.toHaveBeenCalled();
});

// The first Continue is refused because 400 is above 300. Tapping the offer enters 300, which the
// reply lets pass, so the second Continue opens the next screen.
it('goes on with the smaller amount that a limit leaves', async () => {
  replies['/payment/checkLimitBreached'] = ({ amount }) =>
    (amount as number) > 300 ? refusal('6002', limits) : {};
  await open();
  await type('400');
  await goOn();
  await act(async () => fireEvent.press(screen.getByText('or add ₹300')));
  await goOn();
  expect(chosenPack()).toBe(300);
});

it('starts one chain of checks, however often Continue is tapped', async () => {
  await open();
  // Both presses fall into one act, so the second arrives before the first chain of checks has
  // been awaited.
  await act(async () => {
    const button = screen.getByRole('button', { name: /^Continue/ });
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(openScreen).toHaveBeenCalledTimes(1);
});

it.each([
  ['cash may be added', '/user/checkPermission'],
  ['this is too much', '/payment/checkLimitBreached'],
])('says so when the server cannot tell whether %s', async (_what, url) => {
  // Earlier tests may have left toasts behind; without clearing them the last call could be one of
  // theirs.
  jest.mocked(showToast).mockClear();
  replies[url] = () => new Error('Request failed with status code 500');
  await open();
  await goOn();
  expect(jest.mocked(showToast).mock.calls.at(-1)?.[0]).toMatch(/^Something went wrong/);
  expect(openScreen).not.toHaveBeenCalled();
});
