/*
 * Tests when the help page asks for a language and that a choice takes effect. Navigation, the
 * rotating issue and HTTP are replaced, while the store is real and shared by all the tests.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { HelpCenter } from './HelpCenter';

jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => () => {} }));
// Renders only the right side of the header, where the language control sits.
jest.mock('@/components/header/Header', () => ({
  Header: (props: { renderRightComponent: unknown }) => props.renderRightComponent,
}));
jest.mock('./RotatingIssue', () => ({ RotatingIssue: () => null }));
jest.mock('@react-navigation/native', () => ({
  // Focus never fires here, so the page cannot open its issue dialog by itself.
  useFocusEffect: () => {},
  useRoute: () => ({ params: undefined }),
}));
// Each request fails, so the Hindi texts expected below must appear without an answer from the
// server.
jest.mock('@/core/http/httpRequest', () => ({ httpRequest: jest.fn().mockRejectedValue('') }));

jest.useFakeTimers();

const Screen = withStore(HelpCenter);
/**
 * The asynchronous act lets promises started by the press settle before the test goes on.
 */
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

beforeAll(() => {
  store.dispatch({
    type: 'GET_APP_CONFIG_SUCCEEDED',
    payload: { isHelpCenterLanguageEnabled: true },
  } as never);
});

it.each([
  ['nothing is stored', true, async () => null],
  ['storage cannot be read', true, async () => Promise.reject(new Error())],
  ['the texts of a chosen one are still on their way', false, async () => 'hi'],
])('when %s, asks for the language: %p', async (_case, asks, getItem) => {
  const reading = jest.spyOn(storage, 'getItem').mockImplementation(getItem);
  render(<Screen />);
  // Gives the pending read of the storage time to finish, so that the absence of the question
  // means something.
  await act(async () => {});
  reading.mockRestore();
  expect(screen.queryAllByText('हिंदी')).toHaveLength(asks ? 1 : 0);
});

it('answers in the language that the player chooses at the first visit', async () => {
  render(<Screen />);
  await act(async () => {});
  await press('हिंदी');
  expect(await screen.findByText('मैं KYC कैसे पूरा करूँ?')).toBeOnTheScreen();
  expect(store.getState().langReducer.helpCenterLanguage).toBe('hi');
});
