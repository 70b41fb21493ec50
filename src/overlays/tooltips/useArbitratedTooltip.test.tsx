/*
 * Runs the hook on fake timers against the one shared arbiter, with two tooltips that compete,
 * screens that go away and a player who looks elsewhere. The arbiter outlives each test, so the
 * setup frees the place and lifts the marks of earlier offers.
 */
import { act, renderHook } from '@testing-library/react-native';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { GUIElementsController } from '../GUIElementsController';
import { useArbitratedTooltip } from './useArbitratedTooltip';

const { HEADER_TICKETS_TOOLTIP: tickets, USER_STATEMENT_TOOLTIP: statement } = TOOLTIP_TYPES;

const arbiter = GUIElementsController.getInstance();

const show = (id: typeof tickets | typeof statement, isInSight = true) =>
  renderHook(
    (props: { isInSight: boolean }) =>
      useArbitratedTooltip(id, { hasCause: true, onShown: () => {}, ...props }),
    { initialProps: { isInSight } },
  );

/**
 * The async form also lets the awaited count lookup settle, and only after that lookup is the
 * delay timer set.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  arbiter.handleSuccessfulShowOfGUIElement();
  for (const id of [tickets, statement]) arbiter.setGUIElementDisability(id, false);
});

it('shows the more important of two, once in a run', async () => {
  // It comes first and must still lose: priority decides, not the order of arrival.
  const lesser = show(tickets);
  const greater = show(statement);
  await wait(1000);
  expect([lesser.result.current.isVisible, greater.result.current.isVisible]).toEqual([
    false,
    true,
  ]);

  act(() => greater.result.current.onClose());
  greater.unmount();
  // The first offer marked the tooltip as disabled, and going away after a show does not lift that
  // mark.
  const again = show(statement);
  await wait(1000);
  expect(again.result.current.isVisible).toBe(false);
});

// At 500 ms the tooltip is registered but its delay still runs; at 1000 ms it has the place.
it.each([
  ['while it shows', 1000],
  ['before it could show', 500],
])('frees the place when its screen goes %s', async (_when, ms) => {
  const { unmount } = show(tickets);
  await wait(ms);
  unmount();
  await wait(5000);
  expect(arbiter.getIsAnyGUIElementVisible()).toBe(false);

  const next = show(statement);
  await wait(1000);
  expect(next.result.current.isVisible).toBe(true);
});

it('waits until the player looks', async () => {
  const { result, rerender } = show(tickets, false);
  await wait(3000);
  expect(result.current.isVisible).toBe(false);
  rerender({ isInSight: true });
  await wait(1000);
  expect(result.current.isVisible).toBe(true);
  // Losing sight runs the effect's cleanup, which closes the tooltip and gives the place back.
  rerender({ isInSight: false });
  expect(arbiter.getIsAnyGUIElementVisible()).toBe(false);
});
