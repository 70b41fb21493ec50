/*
 * Checks the arithmetic that lays out the hand, follows a dragged card and decides where it is
 * dropped. One hand is laid out once, and the drag cases reuse its places. Drops are given as a
 * dx, the target x less the card's resting x. Each takes a new CardShiftState, because shifts left
 * over from another case would move the edges.
 */
import type { CardProperties, MyCardsObj } from '../../store/records/hand';
import { CardShiftState } from './CardShiftState';
import {
  checkAndResetCardPanBounds,
  getCardsShiftValue,
  getIsGroupOfOneCardConditionSatisfiedAndNewCardsObj,
  getNewMyCardObjOnDragEnd,
  isPanCardInTableDeckRange,
  isPanInCardBoundaries,
} from './handDrag';
import {
  getHandDeckCardMeldsStyles,
  getHandDeckWidth,
  getUpdatedMyCardsPropertiesCoordinates,
  topOfHand,
} from './handLayout';

// The layout constants are worked out while their modules load, so these sizes must be in place by
// then. The expected numbers belong to a screen 780 wide: (780 - 515) / 2, floored, is the first
// x, 132.
jest.mock('@/platform/screen', () => ({
  screenSize: () => ({ width: 360, height: 780 }),
  windowSize: () => ({ width: 360, height: 780 }),
  pixelRound: (length: number) => length,
}));

// Thirteen cards a1 to d4 in groups of 3, 3, 3 and 4, 515 wide.
const hand: MyCardsObj = ['a1 a2 a3', 'b1 b2 b3', 'c1 c2 c3', 'd1 d2 d3 d4'].map((group) =>
  group.split(' ').map((key) => ({ key, value: '5h' })),
);
const places = getUpdatedMyCardsPropertiesCoordinates(hand);
const card = (key: string) => places[key] as CardProperties;
const keys = (cardsObj: MyCardsObj) =>
  cardsObj.map((group) => group.map(({ key }) => key).join(' ')).join(' | ');

it('centres the hand on the screen, with gaps between the groups', () => {
  expect(getHandDeckWidth(hand)).toBe(515);
  // A step inside a group is 26. From a3 to b1 it is 72: the 26 that show, the other 39 of the
  // card and the gap of 7.
  expect(Object.values(places).map(({ coordinates }) => coordinates.x)).toEqual([
    132, 158, 184, 256, 282, 308, 380, 406, 432, 504, 530, 556, 582,
  ]);
  expect(Object.values(places).map(({ zIndex }) => zIndex)).toEqual([
    2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 22, 24, 26,
  ]);
  expect(card('a1')).toMatchObject({ isVeryFirstCard: true, isLastCard: false, selected: false });
  expect(card('d4')).toMatchObject({ isVeryLastCard: true, isFirstCard: false });
});

it('puts a bar under every group', () => {
  const melds = hand.map((group, i) => ({ cards: group.map(({ value }) => value), valid: i < 3 }));
  const bars = getHandDeckCardMeldsStyles(melds);
  expect(bars.map(({ left }) => left)).toEqual([132, 256, 380, 504]);
  expect(bars.map(({ color }) => color)).toEqual(['#055843', '#055843', '#055843', '#740009']);
  expect(bars[0]?.width).toBeCloseTo(117.268);
  expect(bars[3]?.width).toBeCloseTo(143.268);
});

it.each([
  ['far left', { x: -1000, y: 0 }, { x: -26.1072, y: 0 }],
  ['far right', { x: 1000, y: 0 }, { x: 736.488, y: 0 }],
  ['below the screen', { x: 137, y: 100 }, { x: 137, y: 46.8 }],
  ['above the screen', { x: 137, y: -500 }, { x: 137, y: -219.96 }],
])('a dragged card stays on the screen: %s', (_where, place, expected) => {
  const { x, y } = checkAndResetCardPanBounds(place);
  expect(x).toBeCloseTo(expected.x);
  expect(y).toBeCloseTo(expected.y);
});

it('knows on which side a moving card touches another', () => {
  expect(isPanInCardBoundaries(159, card('a2'), 0)).toEqual([1, true]);
  expect(isPanInCardBoundaries(100, card('a1'), 0)).toEqual([0, true]);
  expect(isPanInCardBoundaries(159, card('c2'), 0)).toEqual([0, false]);
});

// Passing is measured at the edge as shifted. In the second case the card from 184 has slid to
// 158, so it returns once the dragged one is at 158 or less.
it.each([
  ['passes', 184, 0, 158, 190, [true, -26]],
  ['comes back', 184, -26, 158, 150, [true, 0]],
  ['has not arrived', 184, 0, 158, 170, [false, 0]],
  ['passes to the left', 132, 0, 158, 130, [true, 26]],
])('a resting card slides when the dragged one %s', (_how, x, shiftValue, start, to, expected) => {
  const panData = { coordinates: { x: start }, gestureState: { dx: to - start } };
  expect(getCardsShiftValue({ coordinates: { x }, shiftValue, panData })).toEqual(expected);
});

// A drop reaches 52, twice the visible 26. At 183 it hits a1 (132 to 184) and a2 (158 to 210), and
// the later one decides. At 230 both a3 and b1 are hit, so b1 wins.
it.each([
  ['between two cards', 'd3', 183, 'a1 a2 d3 a3 | b1 b2 b3 | c1 c2 c3 | d1 d2 d4'],
  ['at the very front', 'd3', 120, 'd3 a1 a2 a3 | b1 b2 b3 | c1 c2 c3 | d1 d2 d4'],
  ['at the very end', 'd3', 600, 'a1 a2 a3 | b1 b2 b3 | c1 c2 c3 | d1 d2 d4 d3'],
  [
    'between groups, nearer the right one',
    'd3',
    230,
    'a1 a2 a3 | d3 b1 b2 b3 | c1 c2 c3 | d1 d2 d4',
  ],
  ['at the end of a group', 'd3', 200, 'a1 a2 a3 d3 | b1 b2 b3 | c1 c2 c3 | d1 d2 d4'],
])('drops a card %s', (_where, key, to, expected) => {
  const gesture = { dx: to - card(key).coordinates.x };
  const shifts = new CardShiftState();
  expect(keys(getNewMyCardObjOnDragEnd(card(key), gesture, hand, places, shifts))).toBe(expected);
});

// At 553 the card would be within reach of d1, which ends at 556, but not of d2, which has slid to
// 556, and would land before d2. A dx under 13 therefore returns the very same hand, hence toBe.
it.each([
  ['left', 'd2', 26, -3],
  ['right', 'd4', -26, 3],
])('a card carried to the %s and back finds its old slot', (_side, passed, shift, dx) => {
  const shifts = new CardShiftState();
  shifts.setShift(passed, shift);
  expect(getNewMyCardObjOnDragEnd(card('d3'), { dx }, hand, places, shifts)).toBe(hand);
});

// Without a1 the hand ends at 582 + 65.268 = 647.268, and standing alone takes another 0.3 of a
// card, to about 666.85. A dy of -60 is refused because it exceeds the controls' height, 46.8.
it.each([
  ['well past the end', 680, 0, 'a2 a3 | b1 b2 b3 | c1 c2 c3 | d1 d2 d3 d4 | a1'],
  ['hardly past the end', 660, 0, undefined],
  ['too high above the hand', 680, -60, undefined],
])('a card dropped %s', (_where, to, dy, expected) => {
  const [isAlone, regrouped] = getIsGroupOfOneCardConditionSatisfiedAndNewCardsObj(
    places,
    { dx: to - 132, dy },
    hand,
    'a1',
    new CardShiftState(),
  );
  expect(isAlone).toBe(expected !== undefined);
  expect(regrouped && keys(regrouped)).toBe(expected);
});

it('makes no seventh group', () => {
  // The first group has three cards, so it outlives the loss of a. The drop at 773 is well past
  // the hand's end at about 706, which leaves the number of groups as the reason to refuse.
  const six: MyCardsObj = ['a b n', 'c d', 'e f', 'g h', 'i j', 'k l m'].map((group) =>
    group.split(' ').map((key) => ({ key, value: '5h' })),
  );
  const layout = getUpdatedMyCardsPropertiesCoordinates(six);
  const shifts = new CardShiftState();
  const past = { dx: 700, dy: 0 };
  expect(
    getIsGroupOfOneCardConditionSatisfiedAndNewCardsObj(layout, past, six, 'a', shifts),
  ).toEqual([false]);
});

it.each([
  ['over the deck', 300, 100, true],
  ['only over its edge', 360, 100, false],
  ['below it', 300, 200, false],
])('a dragged card is %s', (_where, x, y, expected) => {
  const deck = { pageX: 300, pageY: 100, width: 60, height: 80 };
  // The function measures y from the top of the hand, the table from the top of the screen. The
  // limits are x = 300 + 0.7 * 60 = 342 and top = 100 + 0.7 * 80 = 156.
  expect(isPanCardInTableDeckRange({ x, y: y - topOfHand }, deck)).toBe(expected);
});
