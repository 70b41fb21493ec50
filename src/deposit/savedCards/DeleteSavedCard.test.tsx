import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { getJuspayList } from '../depositApi';
import { DeleteSavedCard } from './DeleteSavedCard';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');

const Screen = withStore(DeleteSavedCard);
const card = (digits: string) => ({
  cardToken: `token-${digits}`,
  cardNumber: `411111XXXXXX${digits}`,
  cardBrand: 'VISA',
  cardIssuer: 'Bank of Pune',
});
const list = (...cards: object[]) => ({
  data: { data: { customerId: '1', cards, paymentModes: { paymentMethods: [] } } },
});

it('deletes a card after a question, also at the second try', async () => {
  addGameSlices();
  jest.mocked(httpRequest).mockResolvedValueOnce(list(card('1111'), card('2222')) as never);
  await store.dispatch(getJuspayList());
  await render(<Screen />);
  fireEvent.press(screen.getAllByText('delete')[1] as never);
  expect(screen.getByText(/411111XXXXXX2222 card\?/)).toBeOnTheScreen();

  jest.mocked(httpRequest).mockRejectedValueOnce(new Error('Network Error'));
  await act(async () => fireEvent.press(screen.getByText('Yes')));
  expect(showToast).toHaveBeenCalled();

  jest
    .mocked(httpRequest)
    .mockImplementation(async ({ url }) =>
      url === '/juspay/list' ? (list(card('1111')) as never) : ({ data: {} } as never),
    );
  await act(async () => fireEvent.press(screen.getByText('Yes')));
  expect(httpRequest).toHaveBeenCalledWith(
    expect.objectContaining({
      url: '/payment/savedCard/delete',
      body: { cardToken: 'token-2222' },
    }),
  );
  expect(screen.getByText('Your card ending in 2222 has been deleted')).toBeOnTheScreen();
  expect(screen.queryByText('411111XXXXXX2222')).toBeNull();
  expect(screen.getByText('411111XXXXXX1111')).toBeOnTheScreen();
});

it('a card that is gone already leaves the list', async () => {
  jest.mocked(httpRequest).mockResolvedValueOnce(list(card('1111'), card('2222')) as never);
  await store.dispatch(getJuspayList());
  await render(<Screen />);
  fireEvent.press(screen.getAllByText('delete')[1] as never);
  jest.mocked(httpRequest).mockImplementation(async ({ url }) => {
    if (url === '/juspay/list') return list(card('1111')) as never;
    throw [{ code: '404', message: 'There is no such card' }];
  });
  await act(async () => fireEvent.press(screen.getByText('Yes')));
  // The question goes with its sheet.
  await waitFor(() => expect(screen.queryByText(/2222/)).toBeNull());
});
