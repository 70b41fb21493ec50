/*
 * Checks which buttons the dialog offers for its layouts, what its yes does by default, and how it
 * keeps hints off the table. Cases render through one helper and run against a store made anew
 * before each test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { GUIElementsController } from '../../foundation/GUIElementsController';
import { updateTooltipProperties } from '../../store/tooltipActions';
import { startStore } from '../../testing/store';
import { ConfirmationModal } from './ConfirmationModal';

type Properties = Partial<ComponentProps<typeof ConfirmationModal>>;

const close = jest.fn();
const other = jest.fn();
let store: ReturnType<typeof startStore>;
beforeEach(() => {
  store = startStore();
});

/**
 * The given properties are spread last, so a case can override the visibility, heading or close
 * handler set here.
 */
const show = (properties: Properties) =>
  render(<ConfirmationModal isVisible heading="Drop?" handleClose={close} {...properties} />);

it.each<[string, string[], Properties]>([
  ['no and yes', ['NO', 'YES'], {}],
  [
    'a third way',
    ['NO', 'YES', 'Move'],
    { secondaryActionText: 'Move', handleSuccessSecondary: other },
  ],
  ['no third way without an action', ['NO', 'YES'], { secondaryActionText: 'Move' }],
  ['just ok', ['Ok'], { actionLayout: 3, primaryButtonTitle: 'DROP' }],
])('offers %s', (_what, titles, properties) => {
  show({ actionLayout: 2, ...properties });
  // The cross in the header has the role of a button too, which is why 'Close' leads the expected
  // labels.
  const buttons = screen.getAllByRole('button').map((button) => button.props.accessibilityLabel);
  expect(buttons).toEqual(['Close', ...titles]);
});

it('closes from its yes when there is nothing to confirm', () => {
  show({});
  fireEvent.press(screen.getByRole('button', { name: 'YES' }));
  expect(close).toHaveBeenCalledTimes(1);
});

it('keeps hints away for as long as it is up', () => {
  const hints = GUIElementsController.getInstance();
  // Asks as a hint would, then reports the showing as done before returning, so that the second
  // question doesn't run into the first.
  const mayShowHint = () => {
    hints.registerGUIElement('hint');
    const isFree = hints.canShowGUIElement('hint');
    hints.handleSuccessfulShowOfGUIElement();
    return isFree;
  };
  const { unmount } = show({});
  expect(mayShowHint()).toBe(false);
  unmount();
  expect(mayShowHint()).toBe(true);
});

// The tooltip must be up before the dialog is rendered, otherwise there would be nothing to take
// away.
it('takes away the hint that shows already', () => {
  updateTooltipProperties({ showTooltip: true });
  show({});
  expect(store.getState().tooltipReducer.showTooltip).toBe(false);
});
