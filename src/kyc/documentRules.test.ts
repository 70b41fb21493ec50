/*
 * Pins down the document rules with plain values: the shape of PAN and IFSC codes, the matching of
 * account numbers, the age limit and the locked file message. Only the age test needs a controlled
 * clock.
 */
import {
  checkIfPasswordProtectedErrFromUploadService,
  checkImpsVerificationEntries,
  isPersonalPan,
  isUserLessThan18Years,
  validateIfscCode,
  validatePanNumber,
} from './documentRules';

// Each row gives a label, the rule, an input and the expected answer. ABCD12345F has the right
// length, so only the pattern can refuse it; SBIN1001234 fails because its fifth character is not
// a zero.
it.each([
  ['PAN', validatePanNumber, 'ABCDE1234F', true],
  ['PAN', validatePanNumber, 'abcde1234f', true],
  ['PAN', validatePanNumber, 'ABCDE1234', false],
  ['PAN', validatePanNumber, 'ABCD12345F', false],
  ['PAN', validatePanNumber, 'ABCDE1234FG', false],
  ['PAN', validatePanNumber, '', false],
  ['personal PAN', isPersonalPan, 'abcpe1234f', true],
  ['personal PAN', isPersonalPan, 'ABCFE1234F', false],
  ['personal PAN', isPersonalPan, 'ABC', false],
  ['IFSC', validateIfscCode, 'SBIN0001234', true],
  ['IFSC', validateIfscCode, 'SBIN1001234', false],
  ['IFSC', validateIfscCode, 'SBIN000123', false],
  ['IFSC', validateIfscCode, 'SBIN00012345', false],
])('%s: %#', (_what, test, text, expected) => {
  expect(test(text)).toBe(expected);
});

it('a payout needs the same account number twice', () => {
  expect(checkImpsVerificationEntries('12', '12', 'SBIN0001234')).toBe(true);
  expect(checkImpsVerificationEntries('12', '21', 'SBIN0001234')).toBe(false);
  // Two empty entries are equal, yet they must not pass.
  expect(checkImpsVerificationEntries('', '', 'SBIN0001234')).toBe(false);
});

it('counts years to the moment', () => {
  // Months count from 0, so 11 is December. Going back 18 years from noon on 17 December 2026
  // gives noon on 17 December 2008: a birth at that very moment still counts as too young, one a
  // day earlier does not.
  jest.useFakeTimers({ now: new Date(2026, 11, 17, 12) });
  expect(isUserLessThan18Years(new Date(2008, 11, 17, 12))).toBe(true);
  expect(isUserLessThan18Years(new Date(2008, 11, 16, 12))).toBe(false);
  expect(isUserLessThan18Years()).toBe(false);
  jest.useRealTimers();
});

it('knows a file that is locked', () => {
  const refusal = (message: string) => [{ code: '1', message }];
  expect(
    ['PASSWORD protected file not allowed.', 'File too large.'].map((message) =>
      checkIfPasswordProtectedErrFromUploadService(refusal(message)),
    ),
  ).toEqual([true, false]);
});
