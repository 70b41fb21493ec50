import {
  checkIfPasswordProtectedErrFromUploadService,
  checkImpsVerificationEntries,
  getBankName,
  getMaskedGameId,
  getMaskedMobileNumber,
  isBlockedAPKSessionError,
  isCyberFraudUser,
  isPersonalPan,
  isUserLessThan18Years,
  validateIfscCode,
  validatePanNumber,
  validVoterId,
} from './validation';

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
  ['voter id', validVoterId, 'ABC1234567', true],
  ['voter id', validVoterId, 'ABC-123456', false],
  ['voter id', validVoterId, 'ABC123456\n', false],
])('%s: %#', (_what, test, text, expected) => {
  expect(test(text)).toBe(expected);
});

it('a payout needs the same account number twice', () => {
  expect(checkImpsVerificationEntries('12', '12', 'SBIN0001234')).toBe(true);
  expect(checkImpsVerificationEntries('12', '21', 'SBIN0001234')).toBe(false);
  expect(checkImpsVerificationEntries('', '', 'SBIN0001234')).toBe(false);
});

it('counts years to the moment', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 17, 12) });
  expect(isUserLessThan18Years(new Date(2008, 11, 17, 12))).toBe(true);
  expect(isUserLessThan18Years(new Date(2008, 11, 16, 12))).toBe(false);
  expect(isUserLessThan18Years()).toBe(false);
  jest.useRealTimers();
});

it('hides numbers and ids', () => {
  expect(getMaskedMobileNumber('9876543210')).toBe('98xxxx3210');
  expect(getMaskedGameId('12345')).toBe(24690);
});

it('names the bank of an account, down or not', () => {
  const downBanks = [{ label: 'HDFC', name: 'HDFC Bank' }];
  expect(getBankName(downBanks, 'HDFC0000123')).toBe('HDFC Bank');
  expect(getBankName(downBanks, 'SBIN0000123')).toBe('SBIN');
});

const refusal = (code: string, message = '') => [{ code, message }];

it.each([
  ['blocked build', isBlockedAPKSessionError, refusal('2039'), true],
  ['blocked build', isBlockedAPKSessionError, refusal('2040'), false],
  ['cyber fraud', isCyberFraudUser, refusal('2040'), true],
  ['cyber fraud', isCyberFraudUser, { status: { success: true, errors: [] }, data: {} }, false],
  ['cyber fraud', isCyberFraudUser, [], false],
  ['cyber fraud', isCyberFraudUser, new Error('Network Error'), false],
  [
    'locked file',
    checkIfPasswordProtectedErrFromUploadService,
    refusal('1', 'PASSWORD protected file not allowed.'),
    true,
  ],
])('knows a refusal: %s %#', (_what, test, result, expected) => {
  expect(test(result)).toBe(expected);
});
