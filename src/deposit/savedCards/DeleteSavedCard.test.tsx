/*
 * Runs the saved cards screen against the real store, with just the HTTP request and the toast
 * mocked. Each deletion case starts with two cards, deletes the second and compares toast, success
 * message, list and question with what the server still holds.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { getJuspayList, resetJuspayList } from '../depositApi';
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
/**
 * An empty list is sent as null, so the screen has to cope with `cards` not being an array.
 */
const list = (...cards: object[]) => ({
  data: {
    data: {
      customerId: '1',
      cards: cards.length > 0 ? cards : null,
      paymentModes: { paymentMethods: [] },
    },
  },
});

/** What the server makes of the request, and what it holds afterwards. */
type Deletion = readonly [answer: object, left: readonly string[]];

/**
 * From here on the list request answers with `left`, while other requests get `answer`. An array
 * stands for a refusal by the server and an Error for a lost connection; both are thrown.
 */
async function deleteSecond([answer, left]: Deletion) {
  jest.mocked(httpRequest).mockImplementation(async ({ url }) => {
    if (url === '/juspay/list') return list(...left.map(card)) as never;
    if (Array.isArray(answer) || answer instanceof Error) throw answer;
    return answer as never;
  });
  // Index 1 is the card ending in 2222, as the list keeps the server's order.
  fireEvent.press(screen.getAllByText('delete')[1] as never);
  expect(screen.getByText(/411111XXXXXX2222 card\?/)).toBeOnTheScreen();
  await act(async () => fireEvent.press(screen.getByText('Yes')));
}

const lost = new Error('Network Error');
const deleted = 'Your card ending in 2222 has been deleted';

// A lost reply alone does not decide the outcome: with 2222 missing from the next list it counts
// as deleted, with 2222 still there the player is told to try again.
it.each<[string, Deletion, string | undefined]>([
  ['is gone', [{ data: {} }, ['1111']], undefined],
  ['was the last, after which the reply names no cards', [{ data: {} }, []], undefined],
  ['is gone, which went unheard', [lost, ['1111']], undefined],
  [
    'is still there, as the line was lost',
    [lost, ['1111', '2222']],
    'That did not go through. Please try again.',
  ],
  [
    'was gone already',
    [[{ code: '404', message: 'There is no such card' }], ['1111']],
    'There is no such card',
  ],
])('a card that is deleted after a question %s', async (_how, deletion, told) => {
  addGameSlices();
  jest.mocked(showToast).mockClear();
  // Answers just the first list request, which fills the store before the screen renders.
  jest.mocked(httpRequest).mockResolvedValueOnce(list(card('1111'), card('2222')) as never);
  await store.dispatch(getJuspayList());
  await render(<Screen />);
  await deleteSecond(deletion);
  // A toast and the success message exclude each other: `told` expects one toast and no message,
  // undefined the reverse.
  expect(jest.mocked(showToast).mock.calls.map(([text]) => text)).toEqual(told ? [told] : []);
  expect(screen.queryAllByText(deleted)).toHaveLength(told ? 0 : 1);
  const isThere = deletion[1].includes('2222');
  expect(screen.queryAllByText('411111XXXXXX2222')).toHaveLength(isThere ? 1 : 0);
  // Whoever still has the card can try again at once.
  expect(screen.queryAllByText('Yes')).toHaveLength(isThere ? 1 : 0);
});

it('asks for the cards when an earlier request has brought none', async () => {
  // The store is shared with the cases above, so their list must go before the screen can find
  // none.
  store.dispatch(resetJuspayList());
  jest.mocked(httpRequest).mockResolvedValue(list(card('1111')) as never);
  render(<Screen />);
  expect(await screen.findByText('411111XXXXXX1111')).toBeOnTheScreen();
});
