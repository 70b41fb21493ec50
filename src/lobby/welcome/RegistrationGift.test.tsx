/*
 * Renders the gift in a real store against a small pretend server and plays out what a new player
 * may meet: hasty taps, a lost answer, an expired gift, a postponed one, a barred state and a
 * refusal. Each test describes its world to openLobby, which installs the answers, renders and
 * waits for the first load. The claims counter ties the two sides together: the server raises it,
 * and the tests read it to see what was really sent.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { HASTY_TAPS_MS } from '@/foundation/hastyTaps';
import { findVerdict, type LocationVerdict } from '@/location/checkLocation';
import { explainVerdict } from '@/location/explainVerdict';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { passLocationGate } from '@/location/passLocationGate';
import { storage } from '@/platform/storage';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { sleep } from '@/utils/callbacks';
import { setRegistrationGiftModalVisibility } from '../lobbyActions';
import { RegistrationGift } from './RegistrationGift';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/core/http/httpRequest');
jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => jest.fn() }));
// Only the lookup of the verdict is replaced, so the other exports of the module still work as in
// the app.
jest.mock('@/location/checkLocation', () => ({
  ...jest.requireActual('@/location/checkLocation'),
  findVerdict: jest.fn(),
}));
jest.mock('@/location/explainVerdict');
jest.mock('@/platform/toast');
// Grants the turn whenever it is wanted, so no other overlay can hold the gift back.
jest.mock('@/overlays/useTurn', () => ({ useTurn: (_id: string, isWanted: boolean) => isWanted }));

const hours = 3_600_000;
const gift = {
  giftType: 'registration_gift',
  rewardCode: 'WELCOME',
  ecAmount: 25,
  bonusAmount: 50,
  title: 'registration_gift',
};

/**
 * Counts the claims that reached the server, whatever the answer was.
 */
let claims: number;
interface World {
  expiresIn?: number;
  verdict?: LocationVerdict;
  refusal?: { code: string; message: string };
  /** Of a claim, which the server sees to. */
  isAnswerLost?: boolean;
}

async function openLobby({
  expiresIn = 24 * hours,
  verdict = { answer: 'allowed' },
  refusal,
  isAnswerLost,
}: World = {}) {
  jest.mocked(findVerdict).mockResolvedValue(verdict);
  // Only /user/gifts matters here: a POST is a claim, anything else reads the list. Other requests
  // get an empty answer.
  jest.mocked(httpRequest).mockImplementation((async ({ url, method }: Record<string, string>) => {
    if (url !== '/user/gifts') return { data: {} };
    if (method !== 'POST') {
      // After a claim whose answer got lost the list comes back empty, as from a server that did
      // carry the claim out.
      if (isAnswerLost && claims > 0) return { data: [] };
      return { data: [{ ...gift, expiresAt: new Date(Date.now() + expiresIn).toISOString() }] };
    }
    claims += 1;
    // Refusals are thrown inside an array, unlike the plain Error of a broken connection.
    if (refusal) throw [refusal];
    if (isAnswerLost) throw new Error('Network Error');
    return { data: {} };
  }) as never);
  const lobby = render(
    <Provider store={store}>
      <RegistrationGift />
    </Provider>,
  );
  await settle();
  return lobby;
}

const has = (text: string) => screen.queryByText(text) !== null;
const isOffered = () => has('₹25 Cash & ₹50 Bonus');
/**
 * Waits 20 real milliseconds, since this suite runs without fake timers.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
const press = async (name: string) => {
  fireEvent.press(screen.getByText(name));
  await settle();
};

beforeEach(async () => {
  claims = 0;
  // Storage and store outlive a test. Without this, a gift put off or left open by one would
  // decide what the next one sees.
  await storage.multiRemove(await storage.getAllKeys());
  void store.dispatch(setRegistrationGiftModalVisibility(false));
});

it('is claimed once, however often the button is pressed', async () => {
  await openLobby();
  await act(() => sleep(HASTY_TAPS_MS));
  // All presses land on the same spot, as from one finger that keeps tapping.
  const finger = { nativeEvent: { pageX: 180, pageY: 600 } };
  const claim = screen.getByText('Claim');
  fireEvent.press(claim, finger);
  fireEvent.press(claim, finger);
  await settle();
  expect(claims).toBe(1);
  expect(has('Claim')).toBe(false);
  // Okay now lies where Claim was. The news is still there afterwards, so a tap this soon after
  // the claim must not close it.
  fireEvent.press(screen.getByText('Okay'), finger);
  await settle();
  expect(has('You got ₹25 Cash & ₹50 Bonus')).toBe(true);
});

it('is shown as claimed, though the answer got lost', async () => {
  await openLobby({ isAnswerLost: true });
  await press('Claim');
  expect(has('You got ₹25 Cash & ₹50 Bonus')).toBe(true);
});

it('is not offered once it has expired', async () => {
  await openLobby({ expiresIn: -1000 });
  expect(isOffered()).toBe(false);
});

it('comes back six hours after it was put off', async () => {
  const lobby = await openLobby();
  // Stops the clock at the present moment, so that the time of the postponement is known exactly.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  await press('Later');
  expect(isOffered()).toBe(false);
  lobby.unmount();

  const postponedAt = Date.now();
  // Six hours are 21,600,000 ms. One millisecond less still hides the gift, and the full span
  // brings it back, so the limit itself counts as over.
  now.mockReturnValue(postponedAt + 6 * hours - 1);
  (await openLobby()).unmount();
  expect(store.getState().lobbyReducer.isRegistrationGiftModalVisible).toBe(false);
  now.mockReturnValue(postponedAt + 6 * hours);
  await openLobby();
  expect(isOffered()).toBe(true);
  now.mockRestore();
});

it('makes room for the news that it is not for their state', async () => {
  // Starts as true so that the test also fails if explainVerdict is never called.
  let isInTheWay = true;
  jest.mocked(explainVerdict).mockImplementationOnce(async () => {
    isInTheWay = store.getState().lobbyReducer.isRegistrationGiftModalVisible;
  });
  await openLobby({ verdict: { answer: 'barred', state: 'Assam' } });
  await press('Claim');
  expect(isInTheWay).toBe(false);
  expect(claims).toBe(0);
});

it('leads a second account to KYC, and lets anybody else try again', async () => {
  const lobby = await openLobby({ refusal: { code: '500', message: 'No' } });
  await press('Claim');
  await act(() => sleep(500));
  await press('Claim');
  expect(claims).toBe(2);
  expect(showToast).toHaveBeenCalledWith('No', expect.any(Number));
  lobby.unmount();

  // The code makes the difference: 500 ends in a toast and leaves the claim open to another try,
  // while 6001 opens the way to KYC.
  await openLobby({ refusal: { code: '6001', message: 'No' } });
  await press('Claim');
  expect(has('Verify KYC')).toBe(true);
});

it('does not keep a player from a deposit while the phone looks where they are', async () => {
  await openLobby();
  // The lookup for the claim never ends. The next one gets the allowed verdict from openLobby
  // again, so the deposit must go through without waiting for the first.
  jest.mocked(findVerdict).mockReturnValueOnce(new Promise(() => {}));
  await press('Claim');
  const goOn = jest.fn();
  await passLocationGate(LOCATION_OCCASIONS.deposit, goOn);
  expect(goOn).toHaveBeenCalledTimes(1);
});
