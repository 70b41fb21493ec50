/*
 * Checks how popups and sheets open, close and react to calls from tables, mostly through the
 * rendered components. Time is faked, so a test decides how far an animation or a waiting period
 * has come. A sheet first has to be given a height through letRise, and letStand then waits until
 * a tap on the backdrop counts. Most tests count calls of handleClose, and since many parents
 * leave isVisible on, a sheet can be asked to close more than once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { BackHandler, Modal, ScrollView, Text } from 'react-native';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { HASTY_TAPS_MS } from '@/foundation/hastyTaps';
import { BottomSheet } from './BottomSheet';
import { BottomSheetScrollable } from './BottomSheetScrollable';
import { ModalContainer } from './ModalContainer';
import { handleModalBackButtonPress, handleModalBackDropPress } from './modalBackHandlers';
import { QuestionSheet } from './QuestionSheet';
import { useCallInSheets } from './tableCalls';

const { low, medium, high } = MODAL_IMPORTANCE;

// The helpers below move the clock by hand; with real timers advanceTimersByTime would not carry
// the animations on.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pressBackdrop = () => fireEvent.press(screen.getByTestId('modal-backdrop'));
/**
 * React Native reports Android's back button to an open Modal through onRequestClose, so the event
 * is fired there and not at BackHandler.
 */
const pressBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
/**
 * One second outlasts both the 220 ms of entering and the 120 ms of leaving in useSheetMotion.
 */
const waitForAnimation = () => act(() => jest.advanceTimersByTime(1000));
const letRise = () => {
  // Fired events do not reach a view that leaves touches to its content.
  const { onLayout } = screen.getByTestId('sheet').props;
  // No layout happens in a test, and useSheetMotion does not start the way in while the height is
  // undefined. Any number would do to set it going.
  act(() => onLayout({ nativeEvent: { layout: { height: 300 } } }));
  waitForAnimation();
};
/** Until a tap beside the sheet can be meant for it. */
const letStand = () => {
  letRise();
  act(() => jest.advanceTimersByTime(HASTY_TAPS_MS));
};

// The last two columns say whether the backdrop and the back button close. The backdrop handler
// accepts low alone, the back button handler everything up to medium.
it.each([
  ['low', low, true, true],
  ['medium', medium, false, true],
  ['high', high, false, false],
])('importance %s decides which gestures close', (_name, importance, byBackdrop, byBack) => {
  const close = jest.fn();
  expect(handleModalBackDropPress(importance, close)).toBe(byBackdrop);
  expect(handleModalBackButtonPress(importance, close)).toBe(byBack);
  // Each true adds one call: 2 for low, 1 for medium, 0 for high.
  expect(close).toHaveBeenCalledTimes(Number(byBackdrop) + Number(byBack));
  // With nothing to call, the handlers report false even for low, so the caller knows that the
  // press closed nothing.
  expect(handleModalBackDropPress(importance)).toBe(false);
  expect(handleModalBackButtonPress(importance)).toBe(false);
});

// No importance is passed, so the numbers show the defaults: the popup ignores both gestures,
// while the sheets obey both.
it.each([
  ['a popup', ModalContainer, 0, 0],
  ['a sheet', BottomSheet, 1, 1],
  ['a scrollable sheet', BottomSheetScrollable, 1, 1],
])('%s answers to its own default importance', (_name, Piece, byBackdrop, byBack) => {
  const close = jest.fn();
  render(<Piece isVisible handleClose={close} testID="sheet" />);
  letStand();
  pressBackdrop();
  expect(close).toHaveBeenCalledTimes(byBackdrop);
  pressBack();
  expect(close).toHaveBeenCalledTimes(byBackdrop + byBack);
});

// Columns: where the list stood when the drag began, the finger's speed on leaving, and the
// expected closings. The drags all end at the top. Coming from 90 fails because it did not begin
// there, 0.1 is below the FLICK_SPEED of 0.5, and -1.2 points the other way.
it.each([
  ['flicked down at its top', 0, 1.2, 1],
  ['flicked down to its top', 90, 1.2, 0],
  ['dragged and held', 0, 0.1, 0],
  ['flicked up', 0, -1.2, 0],
])('a long sheet on a phone, %s', (_how, from, speed, closings) => {
  const close = jest.fn();
  render(<BottomSheet isVisible handleClose={close} testID="sheet" />);
  letStand();
  const list = screen.UNSAFE_getByType(ScrollView);
  const drag = (y: number) => ({
    nativeEvent: { contentOffset: { x: 0, y }, velocity: { y: speed } },
  });
  fireEvent(list, 'scrollBeginDrag', drag(from));
  fireEvent(list, 'scrollEndDrag', drag(0));
  expect(close).toHaveBeenCalledTimes(closings);
});

/**
 * A parent that drops its content in the same update that hides the sheet. The text can stay on
 * screen only if the sheet holds on to what it showed last.
 */
function Offer({ onClose }: { onClose: () => void }) {
  const [offer, setOffer] = useState<string | undefined>('Double bonus');
  const close = () => {
    onClose();
    setOffer(undefined);
  };
  return (
    <BottomSheet isVisible={offer !== undefined} handleClose={close} testID="sheet">
      <Text>{offer}</Text>
    </BottomSheet>
  );
}

it('takes no touch while it rises nor the second one of a double tap, then closes once and keeps its content while it leaves', () => {
  const close = jest.fn();
  render(<Offer onClose={close} />);
  expect(screen.getByTestId('modal-shield')).toBeTruthy();
  letRise();
  expect(screen.queryByTestId('modal-shield')).toBeNull();
  // The sheet has risen, but HASTY_TAPS_MS has not passed yet, so this tap counts as the second
  // half of a double tap.
  pressBackdrop();
  expect(close).not.toHaveBeenCalled();
  letStand();
  pressBackdrop();
  pressBackdrop();
  expect(close).toHaveBeenCalledTimes(1);
  // The offer is already undefined in the parent here. Hidden elements are included because a
  // leaving sheet is out of reach of the default queries, as the missing button below shows.
  expect(screen.getByText('Double bonus', { includeHiddenElements: true })).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
  waitForAnimation();
  expect(screen.queryByText('Double bonus', { includeHiddenElements: true })).toBeNull();
  expect(screen.queryByTestId('modal-backdrop')).toBeNull();
});

it('leaves the back button to the screen below while it goes', () => {
  const close = jest.fn();
  // Returning true marks the press as handled, as a screen does that goes back itself.
  const goBack = jest.fn(() => true);
  const screenBelow = BackHandler.addEventListener('hardwareBackPress', goBack);
  render(<Offer onClose={close} />);
  letStand();
  pressBack();
  expect(goBack).not.toHaveBeenCalled();
  // The sheet is on its way out but its Modal is still mounted and receives the press, which has
  // to be passed on to the screen below.
  pressBack();
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(close).toHaveBeenCalledTimes(1);
  // BackHandler is shared, so a listener left behind would hear the presses of later tests.
  screenBelow.remove();
});

it('stays when it is opened again before it has left', () => {
  const { rerender } = render(<BottomSheet isVisible>{null}</BottomSheet>);
  rerender(<BottomSheet isVisible={false}>{null}</BottomSheet>);
  // 50 ms lie within the 120 ms of leaving. Opening again stops that motion unfinished, so it must
  // not report the sheet as gone.
  act(() => jest.advanceTimersByTime(50));
  rerender(<BottomSheet isVisible>{null}</BottomSheet>);
  waitForAnimation();
  expect(screen.getByTestId('modal-backdrop')).toBeTruthy();
});

it.each([
  ['', 'CLOSE'],
  ['Got it', 'Got it'],
])('a close button named "%s" reads "%s" and closes', (closeBtnText, label) => {
  const close = jest.fn();
  render(<BottomSheet isVisible closeBtnText={closeBtnText} handleClose={close} />);
  // The event goes straight to the button, so the sheet needs no layout or waiting first.
  fireEvent.press(screen.getByText(label));
  expect(close).toHaveBeenCalledTimes(1);
});

it('leaves the way out to the actions that replace the close button', () => {
  render(<BottomSheet isVisible actions={() => <Text>Update now</Text>} />);
  expect(screen.getByText('Update now')).toBeTruthy();
  expect(screen.queryByText('CLOSE')).toBeNull();
});

const answer = { title: 'Yes', onPress: () => {} };
/**
 * Takes the same props as the other pieces in the table below. QuestionSheet sets isFilledIn
 * itself, which is why it stays although the table passes false.
 */
const Question = (sheet: { isVisible: boolean; handleClose: () => void }) => (
  <QuestionSheet {...sheet} heading="" question="Is it yours?" likely={answer} other={answer} />
);

/**
 * Plays the part of the screen that reports waiting tables. It draws nothing, so the text can be
 * found only where a sheet or popup shows it.
 */
function Calls({ tables }: { tables: readonly number[] }) {
  useCallInSheets(tables, <Text>Your turn</Text>);
  return null;
}

it.each([
  ['gives way to a table that calls the player', BottomSheet, false, 1],
  ['stays with what was chosen in it, and shows the call', BottomSheet, true, 0],
  ['stays if it matters, and shows the call', ModalContainer, false, 0],
  ['stays if it asks something, and shows the call', Question, false, 0],
])('a sheet %s', (_what, Piece, isFilledIn, closings) => {
  const close = jest.fn();
  const draw = (tables: readonly number[]) => (
    <>
      <Calls tables={tables} />
      <Piece isVisible isFilledIn={isFilledIn} handleClose={close} />
    </>
  );
  const { rerender } = render(draw([]));
  expect(screen.queryByText('Your turn')).toBeNull();
  rerender(draw([7]));
  expect(screen.getByText('Your turn')).toBeTruthy();
  expect(close).toHaveBeenCalledTimes(closings);
  // One call less is no new one.
  rerender(draw([7, 8]));
  rerender(draw([8]));
  // Table 8 was the second new call, and going from [7, 8] to [8] adds no unknown table. The plain
  // sheet ends at 2, the others at 0.
  expect(close).toHaveBeenCalledTimes(2 * closings);
});

it('a sheet that the player opens while a table waits shows it and stays', () => {
  const close = jest.fn();
  const draw = (isVisible: boolean) => (
    <>
      <Calls tables={onlyTable} />
      <BottomSheet isVisible={isVisible} handleClose={close} />
    </>
  );
  const { rerender } = render(draw(false));
  // Table 7 waited before the sheet opened, so it is no new call and must not close it.
  rerender(draw(true));
  expect(screen.getByText('Your turn')).toBeTruthy();
  expect(close).not.toHaveBeenCalled();
});

/**
 * One array for every draw: useCallInSheets tells the sheets again whenever it gets another array,
 * even with equal content. It may stand below its test, whose body runs after the module has
 * loaded.
 */
const onlyTable = [7];
