/*
 * Drives the form by its labels and checks what reaches onSaveDetailsClick. open renders the form
 * and returns a function that presses the save button and hands back the details last saved, or
 * undefined if none were; type and choose fill the fields in between.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { pickDate } from '@/platform/datePicker';
import { PanDetailsForm } from './PanDetailsForm';

jest.mock('@/platform/datePicker');

const card = { panNumber: 'ABCPR1234F', name: 'Asha Rao', dob: '31/01/1990' };
const nothing = { panNumber: '', name: '', dob: '' };

function open(details = card, warnings = {}) {
  const onSaveDetailsClick = jest.fn();
  const props = { heading: 'Edit', handleClose: jest.fn(), onOpen: jest.fn(), ...warnings };
  render(<PanDetailsForm {...props} details={details} onSaveDetailsClick={onSaveDetailsClick} />);
  return () => {
    fireEvent.press(screen.getByText('Save Details'));
    return onSaveDetailsClick.mock.lastCall?.[0];
  };
}

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

/**
 * A null stands for a picker closed without a choice.
 */
async function choose(date: Date | null) {
  jest.mocked(pickDate).mockResolvedValue(date);
  await act(async () => fireEvent.press(screen.getByLabelText(/^Date Of Birth/)));
}

// Typing a name and then the old one again counts as no change.
it('saves only what has changed', () => {
  const save = open();
  expect(save()).toBeUndefined();
  type('Name', 'Asha R');
  type('Name', 'Asha Rao');
  expect(save()).toBeUndefined();
  type('PAN Number', 'abcps1234f');
  expect(save()).toEqual({ ...card, panNumber: 'abcps1234f' });
});

// Nine characters draw no objection, so the warning passed in stays; the fourth letter, F in place
// of P, makes the business number.
it.each([
  ['ABCPR1234', undefined],
  ['ABCPR1234FG', 'Please enter a valid PAN number'],
  ['ABCFR1234F', 'Please provide the details for your personal PAN'],
  ['', 'Please enter the PAN number mentioned on your PAN'],
])('refuses the PAN "%s"', (panNumber, objection = 'As on the card') => {
  const save = open(card, { panNumberWarning: 'As on the card' });
  type('PAN Number', panNumber);
  expect(screen.getByText(objection)).toBeTruthy();
  expect(save()).toBeUndefined();
});

// Month 0 is January, so the last choice matches 31/01/1990.
it('takes a whole card by hand, and only from adults', async () => {
  const save = open(nothing);
  type('PAN Number', `${card.panNumber} `);
  // Keyboards end a suggestion with a blank.
  type('Name', `${card.name} `);
  await choose(null);
  expect(save()).toBeUndefined();
  await choose(new Date());
  expect(screen.getByText(/atleast 18 years/)).toBeTruthy();
  expect(save()).toBeUndefined();
  await choose(new Date(1990, 0, 31));
  expect(save()).toEqual(card);
});
