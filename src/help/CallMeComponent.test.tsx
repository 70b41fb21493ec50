import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { HELP_CENTER_ISSUE_TYPES } from '@/constants/helpCenter';
import { httpRequest } from '@/core/http/httpRequest';
import { openUrl } from '@/platform/links';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { CallMeComponent } from './CallMeComponent';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/links', () => ({ openUrl: jest.fn(async () => {}) }));
jest.mock('@/platform/toast');

const send = jest.mocked(httpRequest);
const accepted = { status: { success: true }, data: {} } as never;
const formFields = { hcCategory: HELP_CENTER_ISSUE_TYPES.recentGames, gameId: '77' };

const setGroup = (value: string) =>
  store.dispatch({
    type: 'GET_APP_CONFIG_SUCCEEDED',
    payload: { ulmarcExperiments: { VQ_callbackExperiment: { value } } },
  } as never);

const tap = async (label: string, times = 1) =>
  act(async () => {
    for (let i = 0; i < times; i++) fireEvent.press(screen.getByText(label));
  });

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ now: new Date(2026, 0, 5, 15, 5), doNotFake: ['setImmediate'] });
});
afterEach(() => jest.useRealTimers());

const open = (gameId = '77') =>
  render(
    <Provider store={store}>
      <CallMeComponent formFields={{ ...formFields, gameId }} />
    </Provider>,
  );

it('asks for a call once, and says when it comes or why it does not', async () => {
  setGroup('TEST_A');
  open();
  send.mockRejectedValueOnce([{ code: '404', message: 'This is not your game' }]);
  await tap('Contact Us', 2);
  expect(send).toHaveBeenCalledTimes(1);
  expect(send.mock.calls[0]?.[0].body).toEqual({
    isUserHvp: false,
    selfServiceMenu: '4',
    language: 'en',
    ...formFields,
  });
  expect(showToast).toHaveBeenCalledWith('This is not your game', 3000);

  send.mockResolvedValueOnce(accepted);
  await tap('Contact Us');
  expect(screen.getByText('Today, 3:05pm - 3:20pm')).toBeTruthy();
  expect(screen.queryByText('Contact Us')).toBeNull();
  expect(openUrl).not.toHaveBeenCalled();

  act(() => void setGroup('CONTROL'));
  expect(await screen.findByText('Call now')).toBeTruthy();
});

const lost = new Error('Network Error');

it.each([
  ['is confirmed when asked for again', [lost, accepted], undefined],
  [
    'is refused in words of the server',
    [lost, [{ code: '8001', message: 'You will get a call already' }]],
    /^You will get a call/,
  ],
  ['may come', [lost, lost, lost, lost], /^The connection broke/],
])('a call whose booking went unheard %s', async (_how, answers, told) => {
  setGroup('TEST_A');
  open();
  for (const answer of answers) {
    if (answer === accepted) send.mockResolvedValueOnce(accepted);
    else send.mockRejectedValueOnce(answer);
  }
  await tap('Contact Us');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(!!screen.queryByText('Today, 3:05pm - 3:20pm')).toBe(!told);
  const toasts = told ? [[expect.stringMatching(told), 3000]] : [];
  expect(jest.mocked(showToast).mock.calls).toEqual(toasts);
});

it('files one ticket, and has the player call whether or not that worked', async () => {
  setGroup('CONTROL');
  open();
  send.mockRejectedValueOnce(new Error('Network Error')).mockResolvedValueOnce(accepted);
  await tap('Call now');
  await tap('Call now');
  await tap('Call now');
  expect(send).toHaveBeenCalledTimes(2);
  const form = send.mock.calls[1]?.[0].body as unknown as Iterable<[string, unknown]>;
  expect([...form]).toEqual([
    ['language', 'en'],
    ['hcCategory', 'recentGames'],
    ['gameId', '77'],
  ]);
  expect(openUrl).toHaveBeenCalledTimes(3);

  // The server knows by the name that this is the ticket whose answer it could not bring.
  const [lostName, name] = send.mock.calls.map(([{ headers }]) => headers?.['zp-request-id']);
  expect(name).toBe(lostName);

  // Who comes back to the page has something new to tell.
  screen.unmount();
  open();
  await tap('Call now');
  expect(send).toHaveBeenCalledTimes(3);
  expect(send.mock.lastCall?.[0].headers?.['zp-request-id']).not.toBe(name);
  expect(openUrl).toHaveBeenCalledTimes(4);
});

it('a ticket that takes its time holds nobody back, and calls nobody away from where they went', async () => {
  setGroup('CONTROL');
  const { unmount } = open('78');
  let arrive = (_reply: never) => {};
  send.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  await tap('Call now', 2);
  expect(send).toHaveBeenCalledTimes(1);
  expect(store.getState().loadingReducer).toMatchObject({ isLoading: false });
  unmount();
  await act(async () => arrive(accepted));
  expect(openUrl).not.toHaveBeenCalled();

  open('78');
  await tap('Call now');
  expect(send).toHaveBeenCalledTimes(1);
  expect(openUrl).toHaveBeenCalledTimes(1);
});
