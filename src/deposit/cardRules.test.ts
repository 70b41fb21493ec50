/*
 * Checks how typed card digits are grouped, how long a security code must be, and which fields of
 * a whole card are valid.
 */
import { checkValidations, formatCardNumber, validateCVV } from './cardRules';

// A length of 19 is sixteen digits with three spaces, 17 is fifteen with two; digits beyond that
// are dropped. The brand stays empty while the digits do not settle it: 6521 has none yet, 652150
// is rupay.
it.each([
  ['', '', '', 19],
  ['5', '5', '', 19],
  ['41111', '4111 1', 'visa', 19],
  ['4111-1111 1111x1111 2222', '4111 1111 1111 1111', 'visa', 19],
  ['37', '37', 'american-express', 17],
  ['3782822463100050', '3782 822463 10005', 'american-express', 17],
  ['36', '36', 'diners-club', 17],
  ['6521', '6521', '', 19],
  ['652150', '6521 50', 'rupay', 19],
  ['608000', '6080 00', '', 19],
  ['2720', '2720', 'mastercard', 19],
])('"%s" is shown as "%s", a card of "%s"', (typed, fNum, type, maxLength) => {
  expect(formatCardNumber(typed)).toEqual({ fNum, type, maxLength });
});

// The start "37" is shorter than the four digits the American Express pattern needs, so a
// three-digit code passes there.
it.each([
  ['3782', '123', false],
  ['3782', '1234', true],
  ['4111', '123', true],
  ['4111', '1234', false],
  ['37', '1 2 3', true],
  [undefined, undefined, false],
])('cards from %s have the code %s: %s', (start, cvv, expected) => {
  expect(validateCVV(start, cvv)).toBe(expected);
});

const valid = { number: true, expiry: true, cvv: true, maxCVCLength: 3 };

// Each row changes at most one field of a good card, so one flag at most may turn. The number 9999
// 9999 9999 9995 has a Luhn sum of 140 and fails for want of a brand.
it.each([
  ['a good card', {}, valid],
  ['a wrong digit', { number: '4111 1111 1111 1112' }, { ...valid, number: false }],
  ['no brand', { number: '9999 9999 9999 9995' }, { ...valid, number: false }],
  ['letters as the code', { cvv: '12a' }, { ...valid, cvv: false }],
  ['a long code', { cvv: '1234' }, { ...valid, cvv: false }],
  ['the last month', { expirationDate: '06/26' }, valid],
  ['a month that has passed', { expirationDate: '05/26' }, { ...valid, expiry: false }],
  ['no such month', { expirationDate: '13/30' }, { ...valid, expiry: false }],
])('%s', (_what, change, expected) => {
  // Months count from zero, so this is 30 June 2026: "06/26" has 0 months left and passes, "05/26"
  // has -1 and fails.
  jest.useFakeTimers({ now: new Date(2026, 5, 30) });
  const card = { number: '4111 1111 1111 1111', expirationDate: '12/30', cvv: '123' };
  expect(checkValidations({ ...card, ...change })).toEqual(expected);
  jest.useRealTimers();
});
