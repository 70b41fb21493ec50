/*
 * Follows the strip from the first answer, which names the running offer, to a list without it,
 * which brings the countdown to the next one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { PacksHeaderStrip } from './PacksHeaderStrip';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/htmlView', () => ({ HtmlView: () => null }));

// Fake timers keep the countdown from ticking by itself between the checks.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const offer = { id: 7, type: 1, title: 'Ten per cent today', tnc: '', bannerImageUrl: '' };
/**
 * Stands first in the list and has another type, which shows that the strip looks for the offer
 * and does not take the first widget.
 */
const news = { id: 8, type: 4, title: 'News', tnc: '', bannerImageUrl: '' };

test('the offer of the day is named, and the next one announced once it is over', async () => {
  const listOf = (...widgets: object[]) => ({ code: 200, data: { widgets } });
  jest.mocked(httpRequest).mockResolvedValue({ data: listOf(news, offer) } as never);
  const next = 'Next bonus offer on add cash starts in';
  render(
    <Provider store={store}>
      <PacksHeaderStrip />
    </Provider>,
  );
  expect(screen.queryByText(next)).toBeNull();
  await act(async () => {});
  expect(screen.getByText(offer.title)).toBeTruthy();

  // Plays the end of the offer by putting a list without it into the store, with no request.
  await act(
    async () =>
      void store.dispatch({ type: 'GET_PROMOTION_widgets_SUCCEEDED', payload: listOf(news) }),
  );
  expect(screen.getByText(next)).toBeTruthy();
  expect(screen.getByText(/^\d\d:\d\d:\d\d$/)).toBeTruthy();
  // The details still open now, because the strip remembers the offer that has gone.
  await act(async () => fireEvent.press(screen.getByText(next)));
  expect(screen.getByText('Offer Details')).toBeTruthy();
});
