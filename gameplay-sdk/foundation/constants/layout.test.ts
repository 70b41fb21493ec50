import { normalize } from '@/foundation/ui/normalize';
import {
  ALERT_MESSAGE_TRANSLATE_VALUE_IN_RUNNING_STATE,
  CARD_SIZES,
  HAND_DECK_CARD_VISIBLE_WIDTH,
  HAND_DECK_GROUPS_MELD_HEIGHT,
  TABLE_IMAGE_SCALED_UP,
} from './layout';
import { SIZES } from './style';

// A phone held upright, with two pixels to a unit.
jest.mock('@/platform/screen', () => ({
  screenSize: () => ({ width: 360, height: 800 }),
  windowSize: () => ({ width: 411, height: 914 }),
  pixelRound: (length: number) => Math.round(length * 2) / 2,
}));

it('measures the table by the shorter side of the screen', () => {
  expect(TABLE_IMAGE_SCALED_UP.width).toBeCloseTo(459.108);
  expect(TABLE_IMAGE_SCALED_UP.marginTop).toBeCloseTo(50.4);
  expect(CARD_SIZES.md).toMatchObject({
    width: expect.closeTo(32.76),
    height: expect.closeTo(46.8),
  });
  expect(CARD_SIZES.lg.height).toBeCloseTo(63.882);
  expect(CARD_SIZES.xl.width).toBeCloseTo(65.268);
  expect(CARD_SIZES.xl.borderRadius).toBeCloseTo(4.662);
  expect([HAND_DECK_CARD_VISIBLE_WIDTH, HAND_DECK_GROUPS_MELD_HEIGHT]).toEqual([26, 13]);
  expect(ALERT_MESSAGE_TRANSLATE_VALUE_IN_RUNNING_STATE).toBeCloseTo(58.86);
});

it('scales design sizes to whole units of the window', () => {
  expect(SIZES.s_14).toBe(16);
  expect(SIZES.sm).toBe(12);
  expect(normalize(10, 'height')).toBe(15);
});
