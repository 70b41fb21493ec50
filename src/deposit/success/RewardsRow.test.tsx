/*
 * Tests the rewards row against the real store, with only navigation and HTTP mocked. Answers are
 * fed in by dispatching the real requests, before or after rendering, to check which values the
 * row freezes when it mounts and which it goes on updating. The store is shared, so what one test
 * loads is still there for the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { getUserBonus } from '@/rewards/rewardsApi';
import { store } from '@/store';
import { getPaymentModePromotions } from '../depositApi';
import type { PaidDeposit } from './paidDeposit';
import { RewardsRow } from './RewardsRow';

jest.mock('@/components/useOpenScreen');
jest.mock('@/components/useOpenLobbyTab');
jest.mock('@/core/http/httpRequest');

const pack = { amount: 500, promoCode: 'ADD500', instantCash: 10, bonus: 50 };
const deposit: PaidDeposit = { amount: 500, promotionCode: 'ADD500', paymentMode: 'upiIntent' };
/**
 * For a deposit of 500 the offer gives 3 percent, which is 15 and below its limit of 50, hence the
 * ₹15 in the first test.
 */
const offer = {
  minAmount: 200,
  maxAmount: 1000,
  reward: {
    ticketList: [],
    bonusList: [{ bonusAmountPercent: 3, bonusAmountLimit: 50, bonusValidity: 30 }],
    instantCashList: [],
  },
};

/**
 * The mocked answer stays in force for later requests until the next call replaces it. Waiting
 * inside act lets the store update and the row render before anything is checked.
 */
async function hear(ask: () => Promise<unknown>, data: unknown) {
  jest.mocked(httpRequest).mockResolvedValue({ data });
  await act(async () => void (await ask()));
}
const askOffers = () => store.dispatch(getPaymentModePromotions());
const askBonuses = () => store.dispatch(getUserBonus());

/**
 * Without a promotion code there is no pack. Loading stays on, which keeps scratch cards out of
 * the row.
 */
const row = (paid = deposit) => (
  <Provider store={store}>
    <RewardsRow
      deposit={paid}
      pack={paid.promotionCode ? pack : undefined}
      isLoading
      reported={{}}
    />
  </Provider>
);
const sums = () => screen.queryAllByText(/^₹\d+$/).map(({ props }) => props.children);

it('keeps what the way to pay has earned when its offer is used up', async () => {
  await hear(askOffers, { paymentModeData: { upiIntent: [offer] } });
  render(row());
  expect(sums()).toEqual(['₹10', '₹50', '₹15']);
  await hear(askOffers, { paymentModeData: {} });
  expect(sums()).toEqual(['₹10', '₹50', '₹15']);
});

it('shows the bonus for a secured card, and no header where nothing was earned', () => {
  const secured = { ...deposit, promotionCode: '', isTokenizationFlow: true };
  const { rerender } = render(row({ ...secured, tokenizationBonusAmount: 50 }));
  expect(sums()).toEqual(['₹50']);
  rerender(row(secured));
  expect(screen.queryByText('ADDITIONAL REWARDS')).toBeNull();
});

it('tells when the bonus of this deposit expires, not that of an earlier one', async () => {
  const bonus = (day: number) => ({
    id: day,
    promotionCode: 'ADD500',
    expiry: new Date(2027, 0, day, 12).toISOString(),
  });
  // The bonus of day 3 has to be in the store before rendering, since the row counts as earlier
  // whatever it finds when it mounts.
  await hear(askBonuses, { bonuses: [bonus(3)] });
  render(row());
  fireEvent.press(screen.getByRole('button', { name: /₹50/ }));
  expect(screen.queryByText(/2027|1970/)).toBeNull();
  await hear(askBonuses, { bonuses: [bonus(3), bonus(9)] });
  expect(screen.getByText('12:00 pm, 09 Jan 2027')).toBeTruthy();
});
