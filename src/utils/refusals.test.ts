/*
 * Checks that each test knows its own code and gives false for another code, a successful answer,
 * an empty list and a plain error.
 */
import { isBlockedAPKSessionError, isCyberFraudUser } from './refusals';

/**
 * The list of errors as a refused request gives it.
 */
const refusal = (code: string) => [{ code, message: '' }];

it.each([
  ['blocked build', isBlockedAPKSessionError, refusal('2039'), true],
  ['blocked build', isBlockedAPKSessionError, refusal('2040'), false],
  ['cyber fraud', isCyberFraudUser, refusal('2040'), true],
  ['cyber fraud', isCyberFraudUser, { status: { success: true, errors: [] }, data: {} }, false],
  ['cyber fraud', isCyberFraudUser, [], false],
  ['cyber fraud', isCyberFraudUser, new Error('Network Error'), false],
])('knows a refusal: %s %#', (_what, test, result, expected) => {
  expect(test(result)).toBe(expected);
});
