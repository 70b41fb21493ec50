import 'react-native-gesture-handler/jestSetup';
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';
import { sendRequest } from '@/foundation/http/sendRequest';
// biome-ignore lint/style/noRestrictedImports: the whole app plays against real servers here.
import { startSandbox } from '../../gameplay-sdk/testing/sandbox';

jest.mock('@/platform/cookies', () => jest.requireActual('../../gameplay-sdk/testing/network'));

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox('9000000001', 'your-turn');
  // The servers change what is on screen whenever they like.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  process.env.EXPO_PUBLIC_BUILD = JSON.stringify({ hosts: sandbox.hosts });
});
afterAll(async () => {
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
      if (!piece) throw new Error('It is not on the screen');
      return piece;
    },
    { interval: 500 },
  );

// All of this is what runs on a phone, with the files that no browser loads; only native modules are missing.
it('brings a player on a phone back to the cards in their hand', async () => {
  const uri = 'src_assets_sdk_images_gameplay_gametable';
  jest.spyOn(Image, 'resolveAssetSource').mockReturnValue({ uri, width: 1, height: 1, scale: 1 });
  const { App } = await import('./App');
  render(<App />);
  fireEvent.press(await appearance(() => screen.queryByLabelText(/^Back to your table/)));
  await appearance(() => screen.queryByText('JOKER'));
});

it.each(['', '{"status":'])(
  'takes an answer that breaks off after "%s" for lost',
  async (begun) => {
    const server = createServer((_question, answer) => {
      answer.writeHead(200, { 'content-length': 80 }).flushHeaders();
      answer.write(begun);
      setTimeout(() => answer.destroy(), 20);
    });
    await once(server.listen(0, 'localhost').unref(), 'listening');
    const baseURL = `http://localhost:${(server.address() as AddressInfo).port}`;
    const claim = sendRequest({ baseURL, url: '/claim', method: 'POST' });
    await expect(claim).rejects.toThrow('Network Error');
  },
);
