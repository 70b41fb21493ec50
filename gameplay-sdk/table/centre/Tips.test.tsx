/*
 * Checks that tips fall back to English, and that a tip hides while the bubble of the add-table
 * button is out and returns after it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { sendRequest } from '@/foundation/http/sendRequest';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { openTable, startStore } from '../../testing/store';
import { setAddTableButtonAnim } from '../addGame/addTable';
import { Tips } from './Tips';

jest.mock('@/foundation/http/sendRequest');

/**
 * The async variant also lets pending promises settle, which the two fetches need before the
 * rotation can start.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers());
// The language is shared by whoever uses sdkLocale, so it is put back for the next test.
afterEach(() => {
  sdkLocale.setLanguage('en');
  jest.useRealTimers();
});

it('speaks English where a language has no tips, and makes room for the bubble beside it', async () => {
  jest.mocked(sendRequest).mockImplementation(async ({ url }) => {
    if (!url.endsWith('-en.json')) throw [{ code: '404', message: 'There is no such file' }];
    // One topic with one tip leaves the random choice no room.
    return { data: { play: ['Group your cards'] } as never };
  });
  sdkLocale.setLanguage('hi');
  const store = startStore();
  openTable({ common: { tableId: 7 } });
  render(
    <Provider store={store}>
      <Tips />
    </Provider>,
  );
  const isShown = () => screen.queryByText('Group your cards') !== null;
  await pass(6000);
  expect(isShown()).toBe(true);
  act(() => void setAddTableButtonAnim(true));
  expect(isShown()).toBe(false);
  act(() => void setAddTableButtonAnim(false));
  expect(isShown()).toBe(true);
});
