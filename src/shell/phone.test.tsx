/*
 * Runs the app's phone files under Jest. One test plays the whole app against a sandbox of
 * servers, and the others check single pieces: a broken-off answer, paging, toasts over a sheet
 * and the demand for a newer script. The sandbox starts once before the tests and is stopped after
 * them, and its hosts reach the app through an environment variable.
 */
import 'react-native-gesture-handler/jestSetup';
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import * as ScreenOrientation from 'expo-screen-orientation';
import * as Updates from 'expo-updates';
import { Image, Modal, ScrollView, Text } from 'react-native';
import { Pager } from '@/foundation/ui/Pager';
import { SafeArea } from '@/platform/safeArea';
import { showToast } from '@/platform/toast';
// biome-ignore lint/style/noRestrictedImports: the whole app plays against real servers here.
import { startSandbox } from '../../gameplay-sdk/testing/sandbox';

jest.mock('expo-updates', () => ({ checkForUpdateAsync: async () => ({ isAvailable: false }) }));
// Jest lifts this call above the imports, so the factory fetches its module itself instead of
// using an imported name.
jest.mock('@/platform/cookies', () => jest.requireActual('../../gameplay-sdk/testing/network'));

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox('9000000001', 'your-turn');
  // The servers change what is on screen whenever they like.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  // Set before the imports below, so that a module which reads it while loading finds the
  // sandbox's hosts.
  process.env.EXPO_PUBLIC_BUILD = JSON.stringify({ hosts: sandbox.hosts });
  // The first run after a change translates the whole app, which no wait below is meant for.
  await Promise.all([import('./App'), import('./backstage'), import('./signedInApp')]);
});
afterAll(async () => {
  // The order matters: first the screens go, then the SDK, and the servers last, so nothing is
  // left talking to a server that has stopped.
  cleanup();
  const { RummyGameSDK } = await import('@gameplay-sdk');
  RummyGameSDK.disposeSDK();
  await sandbox.stop();
});

/** Looks now and then: to search a whole table takes the app's time. */
const appearance = <Piece,>(find: () => Piece | null) =>
  waitFor(
    () => {
      const piece = find();
      // waitFor tries again only when its callback throws; a returned null would end the wait at
      // once.
      if (!piece) throw new Error('It is not on the screen');
      return piece;
    },
    { interval: 500 },
  );

// All of this is what runs on a phone, with the files that no browser loads; only native modules are missing.
it('brings a player on a phone back to the cards in their hand', async () => {
  jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  const turn = jest.spyOn(ScreenOrientation, 'lockAsync').mockResolvedValue();
  const { App } = await import('./App');
  const { unmount } = render(<App />);
  fireEvent.press(await appearance(() => screen.queryByLabelText(/^Back to your table/)));
  // Index 12 is the thirteenth card, so the wait ends only when at least thirteen are drawn. With
  // fewer the index gives undefined, which becomes null.
  const lastCard = () => screen.queryAllByTestId(/^hand-/)[12] ?? null;
  await appearance(lastCard);

  // The phone opens the app's window anew, for instance with larger letters.
  unmount();
  render(<App />);
  await appearance(lastCard);
  // Looks at the latest call over both renders, so a different orientation asked for after the
  // second start would fail here.
  expect(turn).toHaveBeenLastCalledWith(ScreenOrientation.OrientationLock.LANDSCAPE);
});

// The two cases break off before any of the body has come and in the middle of its JSON.
it.each(['', '{"status":'])(
  'takes an answer that breaks off after "%s" for lost',
  async (begun) => {
    const { sendRequest } = await import('@/foundation/http/sendRequest');
    // The header promises 80 bytes, yet at most the 10 of the begun JSON are written before the
    // connection is destroyed. The client therefore has a status of 200 and a body that never
    // completes.
    const server = createServer((_question, answer) => {
      answer.writeHead(200, { 'content-length': 80 }).flushHeaders();
      answer.write(begun);
      setTimeout(() => answer.destroy(), 20);
    });
    // Port 0 lets the system choose a free port, which is known only once the server listens. The
    // unref keeps the open server from holding up the end of the run.
    await once(server.listen(0, 'localhost').unref(), 'listening');
    const baseURL = `http://localhost:${(server.address() as AddressInfo).port}`;
    const claim = sendRequest({ baseURL, url: '/claim', method: 'POST' });
    await expect(claim).rejects.toThrow('Network Error');
  },
);

it('slides from page to page, and is never put there', () => {
  const pages = (page: number) => (
    <Pager page={page} onPageChange={() => {}} width={300}>
      <Text>Points</Text>
      <Text>Pool</Text>
      <Text>Deals</Text>
    </Pager>
  );
  const { rerender } = render(pages(1));
  const offset = () => screen.UNSAFE_getByType(ScrollView).props.contentOffset;
  const start = offset();
  // Page 1 at a width of 300 starts at x = 300.
  expect(start).toEqual({ x: 300, y: 0 });
  rerender(pages(2));
  // The same object is demanded, not an equal one: a new contentOffset would put the view on page
  // 2 at once instead of letting it slide.
  expect(offset()).toBe(start);
});

it('shows a toast over the open sheet, and over the screen once the sheet leaves', async () => {
  const { ModalSheet } = await import('@/ui/modals/ModalSheet');
  const lobby = (isOpen: boolean) => (
    <SafeArea>
      <ModalSheet isVisible={isOpen}>
        <Text>Add cash</Text>
      </ModalSheet>
    </SafeArea>
  );
  const { rerender } = render(lobby(true));
  act(() => showToast('Enter an amount', 3000));
  // Searches inside the Modal alone; next to the count over the whole screen, this tells where the
  // single toast is drawn.
  const inSheet = () =>
    screen.UNSAFE_getByType(Modal).findAllByProps({ children: 'Enter an amount' });
  expect(screen.getAllByText('Enter an amount')).toHaveLength(1);
  // One text can match as several nested nodes in this search, so the test asks for some and not
  // for exactly one.
  expect(inSheet()).not.toHaveLength(0);
  rerender(lobby(false));
  expect(screen.getAllByText('Enter an amount')).toHaveLength(1);
  expect(inSheet()).toHaveLength(0);
});

it.each([false, true])('demands a newer script only if one can come: %s', async (isEnabled) => {
  Object.assign(Updates, { isEnabled });
  const { Provider } = await import('react-redux');
  const { store } = await import('@/store');
  const { CodePushModal } = await import('./updates/CodePushModal');
  const payload = { mandatoryCodepushVersion: { mock: 9999 } };
  store.dispatch({ type: 'GET_APP_CONFIG_SUCCEEDED', payload });
  render(<CodePushModal />, { wrapper: (props) => <Provider {...props} store={store} /> });
  // Lets pending effects and promises settle first, or the disabled case could pass merely because
  // the modal had not come yet.
  await act(async () => {});
  // Number turns false into 0 and true into 1, so one line states both cases.
  expect(screen.UNSAFE_queryAllByType(Modal)).toHaveLength(Number(isEnabled));
});
