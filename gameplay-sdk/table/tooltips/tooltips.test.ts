/*
 * Runs hints through the real arbiter, store and stored counts under fake timers, then checks the
 * placing sums by themselves. The arbiter is a singleton and the counts are kept in storage, so
 * both are put back before each test, while the store is made afresh.
 */
import { storage } from '@/platform/storage';
import { GUIElementsController } from '../../foundation/GUIElementsController';
import { startStore } from '../../testing/store';
import { tableFrame } from '../components/measureOnScreen';
import { type Hint, offerHint } from './offerHint';
import {
  TOOLTIP_ARROW_HEIGHT as arrow,
  TOOLTIP_DISTANCE_FROM_PARENT_COMPONENT as gap,
} from './tooltipConstants';
import { arrowOf, getUpdatedTooltipCoordinates } from './tooltipPlace';

const arbiter = GUIElementsController.getInstance();
// Neither the frame nor the control is a real view: the control's measureLayout answers at once
// with left 500, top 4, width 100 and height 20.
tableFrame.current = {} as never;
const control = {
  measureLayout: (_frame: unknown, take: (...place: number[]) => void) => take(500, 4, 100, 20),
} as never;

const hint = (type: Hint['type'], priority: number, maxShows?: number): Hint => ({
  type,
  priority,
  maxShows,
  name: type,
  look: () => ({ message: type, theme: 'info' }),
});
/**
 * Allowed a single show, which makes it the counted one; the other has no limit and never touches
 * storage.
 */
const low = hint('MARK_LAST_GAME_TOOLTIP', 2, 1);
const high = hint('SDK_BATTERY_LOW_TOOLTIP', 10);

let store: ReturnType<typeof startStore>;
const shown = () => {
  const { showTooltip, message } = store.getState().tooltipReducer;
  return showTooltip ? message : undefined;
};
/**
 * A little over the second in which hints compete. The async form also lets promises settle
 * between timers, which the counted hint needs, as it reads storage before it registers.
 */
const aMoment = () => jest.advanceTimersByTimeAsync(1100);

beforeEach(async () => {
  jest.useFakeTimers();
  store = startStore();
  await storage.removeItem(low.type);
  for (const { type } of [low, high]) {
    arbiter.setGUIElementDisability(type, false);
    arbiter.deRegisterGUIElement(type);
  }
  arbiter.setIsAnyModalVisible(false);
});
afterEach(() => jest.useRealTimers());

it('shows the most important of the hints that come up together; the other has had its try', async () => {
  offerHint(low, control);
  offerHint(high, control);
  await aMoment();
  expect(shown()).toBe(high.type);
  // Refused although nothing competes now, because its type was disabled when it first registered.
  offerHint(low, control);
  await aMoment();
  expect(shown()).toBe(high.type);
  // Losing costs no show: the count is written just for a hint that wins.
  expect(await storage.getItem(low.type)).toBeNull();
});

it('shows a counted hint so often and no more, and never beside a menu', async () => {
  const withdraw = offerHint(low, control);
  await aMoment();
  expect(shown()).toBe(low.type);
  withdraw();
  expect(shown()).toBeUndefined();

  // Lifts the mark of the used try, so that the stored count alone keeps the hint away.
  arbiter.setGUIElementDisability(low.type, false);
  offerHint(low, control);
  await aMoment();
  expect(shown()).toBeUndefined();

  arbiter.setIsAnyModalVisible(true);
  offerHint(high, control);
  await aMoment();
  expect(shown()).toBeUndefined();
});

it.each([
  ['centred below', 'bottom', [300, 4], [250, 24 + gap]],
  ['at the left edge', 'bottom', [10, 4], [0, 24 + gap]],
  ['above the lower edge', 'bottom', [300, 340], [250, 360 - 30 - arrow]],
  ['beside, inside the screen', 'right', [690, 100], [800 - 200 - arrow, 95]],
] as const)('places a tooltip %s', (_where, direction, [left, top], [x, y]) => {
  const place = getUpdatedTooltipCoordinates(direction, left, top, 200, 30, 100, 20, 800, 360);
  expect(place).toEqual({ x, y });
});

it('points at the control, wherever the tooltip had to go', () => {
  const tooltip = { direction: 'bottom', parentXCoordinate: 500, parentWidth: 100 };
  const frame = { x: 450, width: 200, height: 30 };
  const { translateX } = arrowOf({ ...tooltip, arrowPosition: 'end' } as never, frame);
  // Adding the tooltip's left edge and half an arrow turns the shift back into the screen position
  // of the arrow's centre: 500 + 100 / 1.25 = 580.
  expect(frame.x + translateX + arrow / 2).toBe(580);
});
