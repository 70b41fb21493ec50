/*
 * Lets two popups wait behind a tooltip that holds the shared arbiter, and follows the place as it
 * passes from one to the next.
 */
import { act, renderHook } from '@testing-library/react-native';
import { LOBBY_POPUP_TYPES, REGISTRATION_GIFT, TOOLTIP_TYPES } from '@/constants/tooltips';
import { GUIElementsController } from './GUIElementsController';
import { useTurn } from './useTurn';

const begin = (id: Parameters<typeof useTurn>[0]) =>
  renderHook(({ isWanted }: { isWanted: boolean }) => useTurn(id, isWanted), {
    initialProps: { isWanted: true },
  });
const wait = () => act(() => jest.advanceTimersByTime(1000));

it('gives popups the screen one after the other, the most important first', () => {
  jest.useFakeTimers();
  const arbiter = GUIElementsController.getInstance();
  // The arbiter says yes only to the highest priority, so the tooltip registers before it asks.
  arbiter.registerGUIElement(TOOLTIP_TYPES.HEADER_TICKETS_TOOLTIP, 1);
  expect(arbiter.canShowGUIElement(1)).toBe(true);

  const picker = begin(LOBBY_POPUP_TYPES.userOnboarding);
  // Asks after the picker and must still get its turn first.
  const gift = begin(REGISTRATION_GIFT);
  const turns = () => [gift.result.current, picker.result.current];
  wait();
  expect(turns()).toEqual([false, false]);
  arbiter.handleSuccessfulShowOfGUIElement();
  wait();
  expect(turns()).toEqual([true, false]);
  // A popup that is no longer wanted gives up the place by itself; the test does not call the
  // arbiter here.
  gift.rerender({ isWanted: false });
  wait();
  expect(turns()).toEqual([false, true]);
  // Unmounting a popup that has its turn must free the place as well.
  picker.unmount();
  expect(arbiter.getIsAnyGUIElementVisible()).toBe(false);
  jest.useRealTimers();
});
