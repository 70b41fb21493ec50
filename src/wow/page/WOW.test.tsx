import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { getWowData } from '../wowApi';
import { WOW } from './WOW';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');
jest.mock('@/quests/Dlc', () => ({ DlcCard: () => null }));
const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ canGoBack: () => true, goBack: mockGoBack }),
  useRoute: () => ({ name: '@ROUTES/WOW' }),
  useIsFocused: () => true,
}));

const hour = 3_600_000;
const asked: string[] = [];
let answers: Record<string, () => unknown>;

beforeEach(() => {
  jest.useFakeTimers();
  asked.length = 0;
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    asked.push(url);
    return answers[url]?.() ?? { data: {} };
  }) as never);
});
afterEach(() => jest.useRealTimers());

const times = (url: string) => asked.filter((each) => each === url).length;
const wait = (ms = 100) => act(() => jest.advanceTimersByTimeAsync(ms));
const event = (wowState: string, times: object = {}) => ({
  '/wow/v2/config': () => ({ data: { wowState: { wowState, ...times } } }),
});

const entry = (feature: string, isEnabled = true) => ({ feature, isEnabled, data: null });

async function open(replies: typeof answers) {
  answers = replies;
  render(
    <Provider store={store}>
      <WOW />
    </Provider>,
  );
  await wait();
}

it('offers another try when nothing came, then shows the cards that it knows, in their order', async () => {
  const fail = () => {
    throw new Error('Network Error');
  };
  await open({ ...event('live'), '/wow/userData': fail });
  await wait(60_000);
  const wowData = [
    entry('referral'),
    entry('constructor'),
    entry('missions', false),
    entry('tournament'),
  ];
  answers['/wow/userData'] = () => ({ data: { wowData } });
  fireEvent.press(screen.getByRole('button', { name: /try again/i }));
  await wait();
  const titles = screen.getAllByText(/^(Referral|Missions|Tournaments)$/);
  expect(titles.map(({ props }) => props.children)).toEqual(['Referral', 'Tournaments']);
});

it('no tap counts for a card that has just come under the thumb', async () => {
  const [claimed, other] = [entry('referral'), entry('tournament')];
  const show = (wowData: object[]) => () => ({ data: { wowData } });
  await open({ ...event('live'), '/wow/userData': show([claimed, other]) });
  await wait(500);
  expect(screen.queryByTestId('hasty-tap-shield')).toBeNull();
  answers['/wow/userData'] = show([other, claimed]);
  await act(async () => void (await store.dispatch(getWowData())));
  expect(screen.getByTestId('hasty-tap-shield')).toBeTruthy();
});

it('a phase that the phone believes over is asked about a few times, not for ever', async () => {
  const startDateTimestamp = Date.now() + hour;
  await open(event('preLive', { expiryTime: 1000, startDateTimestamp }));
  const before = times('/wow/v2/config');
  await wait(10 * hour);
  expect(times('/wow/v2/config') - before).toBeLessThan(10);
});
