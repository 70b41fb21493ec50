/*
 * Checks the scale and offsets that centre an 800 by 400 table in areas of other shapes.
 */
import { placeInArea } from './TableFrame';

jest.mock('@/platform/screen', () => ({
  ...jest.requireActual('@/platform/screen'),
  screenSize: () => ({ width: 800, height: 400 }),
}));

// Each triple is scale, translateX, translateY. Beside the notch, 760 / 800 gives 0.95, the area's
// own x leaves 40, and (400 - 380) / 2 gives 10.
it.each([
  ['the measured one', { x: 0, y: 0, width: 800, height: 400 }, [1, 0, 0]],
  ['the measured one, still upright', { x: 0, y: 0, width: 400, height: 800 }, [1, 0, 0]],
  ['a higher one', { x: 0, y: 0, width: 800, height: 500 }, [1, 0, 50]],
  ['a lower one', { x: 0, y: 0, width: 800, height: 300 }, [0.75, 100, 0]],
  ['a larger one', { x: 0, y: 0, width: 1600, height: 1000 }, [2, 0, 100]],
  ['beside a notch', { x: 40, y: 0, width: 760, height: 400 }, [0.95, 40, 10]],
])('fits the table into the middle of an area: %s', (_area, area, place) => {
  const { scale, translateX, translateY } = placeInArea(area);
  expect([scale, translateX, translateY]).toEqual(place);
});
