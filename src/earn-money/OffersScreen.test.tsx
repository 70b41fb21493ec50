/*
 * Renders the whole offers screen against the real store, with the HTTP layer replaced by a table
 * of answers per URL. open mounts the screen with such a table, and settle lets the requests
 * finish under fake timers; every URL asked for lands in a log that is emptied before each test.
 * The store isn't rebuilt between tests, so what one test loads can still be there in the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ROUTES } from '@/constants/routes';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { OffersScreen } from './OffersScreen';

jest.mock('@/core/http/httpRequest');
jest.mock('@/core/remoteConfig', () => ({
  ...jest.requireActual('@/core/remoteConfig'),
  readRemoteBoolean: () => true,
}));
// The tab counts as open from the start, so the effects that wait for it run on mounting.
jest.mock('@/lobby/useIsTabOpen', () => ({ useIsTabOpen: () => true }));
jest.mock('@/platform/htmlView', () => ({ HtmlView: () => null }));
jest.mock('@/platform/toast');
const mockOpenScreen = jest.fn();
jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => mockOpenScreen }));

const offer = (id: number, type: number, templateId?: number) => ({
  id,
  type,
  templateId,
  title: `Offer ${id}`,
  bannerImageUrl: 'https://files/offer.png',
  customizationInfo: null,
});
const promotions = '/v7/marketing/promotions';
/**
 * Expires 86,400,000 ms, which is one day, after loading, so it is still active while the tests
 * run.
 */
const ticket = {
  id: 3,
  ticketCode: 'CUP-3',
  type: 2,
  status: 1,
  expiryDate: new Date(Date.now() + 86_400_000).toISOString(),
  tournamentName: 'Sunday Cup',
  tournamentPrize: '1,620',
};

const asked: string[] = [];
let answers: Record<string, () => unknown>;
const lobby = (...offers: object[]) => ({
  [promotions]: () => ({ data: { code: 200, data: { lobby: offers } } }),
});

beforeEach(() => {
  jest.useFakeTimers();
  asked.length = 0;
  mockOpenScreen.mockClear();
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    asked.push(url);
    // A URL without an entry gets an empty answer instead of a failure, so a test lists only what
    // matters to it.
    return answers[url]?.() ?? { data: undefined };
  }) as never);
});
afterEach(() => jest.useRealTimers());

const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

async function open(replies: Record<string, () => unknown>) {
  answers = replies;
  render(
    <Provider store={store}>
      <OffersScreen />
    </Provider>,
  );
  await settle();
}

it('opening it asks for each list once, and a player whose line broke reads all of it anew', async () => {
  const fail = async () => {
    throw new Error('Network Error');
  };
  await open({ [promotions]: fail, '/user/ticket': fail });
  const lists = [promotions, '/user/ticket', '/v2/quests', '/wow/v2/config'];
  const counts = () => lists.map((list) => asked.filter((url) => url === list).length);
  expect(counts()).toEqual([1, 1, 1, 1]);

  answers = {
    ...lobby(offer(1, 1, 1), offer(2, 2, 1)),
    '/user/ticket': () => ({ data: { tickets: [ticket] } }),
  };
  fireEvent.press(screen.getByText('Reload Offers'));
  await settle();
  // Recovery reads tickets and quests again, hence 2 and 2, while the event's config is tied to
  // the opening of the tab and stays at 1.
  expect(counts().slice(1)).toEqual([2, 2, 1]);
  expect(screen.getByText('Offers (2)')).toBeOnTheScreen();
  expect(screen.getByText('CUP-3')).toBeOnTheScreen();
});

it('offers take one line only while something stands below them', async () => {
  const offers = lobby(offer(1, 0, 1), offer(2, 1, 1), offer(3, 3, 2));
  await open({ ...offers, '/user/ticket': () => ({ data: { tickets: [ticket] } }) });
  fireEvent.press(screen.getByText('View All'));
  const [route, { offersData }] = mockOpenScreen.mock.lastCall;
  expect(route).toBe(ROUTES.AllOffers);
  // All three are handed over as they came; the page that opens does its own choosing.
  expect(offersData.promotionsData.data.lobby).toHaveLength(3);
  // Unmounting drops the layout kept in local state, so the second half starts from a new one.
  screen.unmount();

  await open({ ...offers, '/user/ticket': () => ({ data: { tickets: [] } }) });
  expect(screen.queryByText('View All')).toBeNull();
  const names = screen.getAllByLabelText(/^Offer/).map((each) => each.props.accessibilityLabel);
  expect(names).toEqual(['Offer 2', 'Offer 1']);
  fireEvent.press(screen.getByLabelText('Offer 2'));
  expect(mockOpenScreen).toHaveBeenLastCalledWith(ROUTES.OffersTnc, { tncId: 2 });
});

it('what adding cash unlocks leads to the packs', async () => {
  await open(lobby(offer(7, 6), offer(8, 6)));
  for (const way of [screen.getByLabelText('Offer 7'), screen.getByText('Add Cash Now')]) {
    // Without the clearing, the first press would already satisfy the check for the second.
    mockOpenScreen.mockClear();
    fireEvent.press(way);
    expect(mockOpenScreen).toHaveBeenCalledWith(ROUTES.Packs);
  }
});
