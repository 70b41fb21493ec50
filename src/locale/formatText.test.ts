/*
 * Pins down how placeholders and named tokens are filled, above all where the values don't fit the
 * text.
 */
import { fillTokens, formatText } from './formatText';

// In "10% discount" a space follows the percent sign, so nothing matches and the value is left
// out.
it.each([
  [
    'values in order',
    'Add another %s to join %s',
    ['₹250', 'Pool 101'],
    'Add another ₹250 to join Pool 101',
  ],
  ['typed text for a number', 'Requested amount (₹%d)', ['150'], 'Requested amount (₹150)'],
  [
    'an amount with paise',
    'more than the Winnings (₹%d)',
    [100.5],
    'more than the Winnings (₹100.5)',
  ],
  ['a value too many', 'You lose by %s points.', [20, 40], 'You lose by 20 points.'],
  ['missing values', '%s of %s', ['1', undefined], '1 of '],
  ['a percent sign', '100%% bonus for %s', ['%s'], '100% bonus for %s'],
  ['a plain percentage', 'Get a 10% discount', ['x'], 'Get a 10% discount'],
])('%s', (_why, text, values, expected) => {
  expect(formatText(text, ...values)).toBe(expected);
});

it('puts values in the place of tokens as they are', () => {
  const text = 'Use ##CODE## or <<Link>>, again <<Link>>, by ##DATE##';
  // The "$&" and "$1" would be expanded if passed as plain replacement strings, and the token
  // inside the first value shows that filled text isn't searched again.
  expect(fillTokens(text, { CODE: '$&##Link##', Link: 'https://l.example/?a=$1' })).toBe(
    'Use $&##Link## or https://l.example/?a=$1, again https://l.example/?a=$1, by ##DATE##',
  );
});
