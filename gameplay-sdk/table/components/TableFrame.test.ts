import { placeInWindow } from './TableFrame.web';

jest.mock('@/platform/screen', () => ({
  ...jest.requireActual('@/platform/screen'),
  screenSize: () => ({ width: 800, height: 400 }),
}));

it.each([
  ['the measured one', { width: 800, height: 400 }, [1, 0, 0]],
  ['the measured one, still upright', { width: 400, height: 800 }, [1, 0, 0]],
  ['a higher one', { width: 800, height: 500 }, [1, 0, 50]],
  ['a lower one', { width: 800, height: 300 }, [0.75, 100, 0]],
  ['a larger one', { width: 1600, height: 1000 }, [2, 0, 100]],
])('fits the table into the middle of the window: %s', (_window, size, place) => {
  const { scale, translateX, translateY } = placeInWindow(size);
  expect([scale, translateX, translateY]).toEqual(place);
});
