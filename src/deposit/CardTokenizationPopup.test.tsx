/*
 * Runs the popup against the real store, storage and arbiter, with fake timers in place of its
 * waiting. `serverSays` sets the invitation, `passes` lets time go by, and `call` looks for the
 * sheet's text. The turn, the stored count and the store's answer outlive a single render, so they
 * are reset before each test.
 */
import { useIsFocused } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { THREAD_DELAY } from '@/constants/timing';
import { CARD_TOKENIZATION_POPUP_TYPE } from '@/constants/tooltips';
import { appEventEmitter } from '@/core/appEventEmitter';
import { GUIElementsController } from '@/overlays/GUIElementsController';
import { ModalWindow } from '@/platform/modalWindow';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { CardTokenizationPopup } from './CardTokenizationPopup';
import { getCardTokenizationPopupCountAS } from './tokenization/popupCounts';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn(() => true) }));

const Popup = withStore(CardTokenizationPopup);
const call = () => screen.queryByText('CHOOSE CARD TO SECURE');
/**
 * The async form also lets promises settle between timers, which the popup needs: it awaits the
 * stored count and the loaded sheet before it starts to sleep.
 */
const passes = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const serverSays = (showCardTokenisationPopup: boolean) =>
  act(async () => {
    const payload = { data: { showCardTokenisationPopup } };
    store.dispatch({ type: 'GET_CARD_TOKENIZATION_DATA_SUCCEEDED', payload });
  });

beforeEach(async () => {
  jest.useFakeTimers();
  await storage.multiRemove(await storage.getAllKeys());
  // The popup marks its turn as taken here for the rest of the run; without this reset only the
  // first test could show it.
  GUIElementsController.getInstance().setGUIElementDisability(CARD_TOKENIZATION_POPUP_TYPE, false);
  // The store is shared by the tests, so an invitation from the one before must be withdrawn.
  await serverSays(false);
});
afterEach(() => jest.useRealTimers());

it('invites once in a run, and leads to the cards', async () => {
  const view = await render(<Popup />);
  await serverSays(true);
  // The invitation alone shows nothing: at least one sleep has to pass first.
  expect(call()).toBeNull();
  await passes(THREAD_DELAY.MEDIUM);
  const wishes: string[] = [];
  appEventEmitter.on('appNavigation', ({ route }) => wishes.push(route));
  fireEvent.press(call() as never);
  expect(wishes).toEqual(['@ROUTES/Tokenization']);

  // A second mount is still invited by the store, but finds the turn taken. It leaves before
  // counting, so the count stays at 1.
  view.unmount();
  await render(<Popup />);
  await passes(THREAD_DELAY.MEDIUM);
  expect(call()).toBeNull();
  expect(await getCardTokenizationPopupCountAS()).toBe(1);
});

it('waits for the lobby, and counts only once it is seen', async () => {
  jest.mocked(useIsFocused).mockReturnValue(false);
  await serverSays(true);
  const view = await render(<Popup />);
  await passes(THREAD_DELAY.MEDIUM);
  expect(call()).toBeNull();
  expect(await getCardTokenizationPopupCountAS()).toBe(0);

  jest.mocked(useIsFocused).mockReturnValue(true);
  // The mocked hook can't cause a render by itself, so the changed focus is only seen through this
  // one.
  view.rerender(<Popup />);
  await passes(THREAD_DELAY.MEDIUM);
  expect(call()).toBeTruthy();
  expect(await getCardTokenizationPopupCountAS()).toBe(1);
});

it('waits until a sheet is closed that the player has opened', async () => {
  await serverSays(true);
  // An open window keeps the popup in its loop, which sleeps again and looks anew each time.
  const sheet = render(<ModalWindow>{null}</ModalWindow>);
  await render(<Popup />);
  await passes(THREAD_DELAY.MEDIUM);
  expect(call()).toBeNull();
  sheet.unmount();
  // The loop notices the closed sheet only after its current sleep, hence another full wait.
  await passes(THREAD_DELAY.MEDIUM);
  expect(call()).toBeTruthy();
});

it('who has seen it three times is left in peace', async () => {
  // Written before the popup mounts, because the count is read at the start of the invitation; at
  // 3 it goes no further.
  await storage.setItem('CARD_TOKENIZATION_POPUP_COUNT', '3');
  await serverSays(true);
  await render(<Popup />);
  await passes(THREAD_DELAY.MEDIUM);
  expect(call()).toBeNull();
});
