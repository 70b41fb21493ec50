/*
 * Checks that names of ten characters in the telephone pattern get stars, alone or within a
 * message, while shorter ones and a missing list come back unchanged.
 */
import {
  getMaskedDisplayName,
  maskPlayerDisplayName,
  maskPlayersDisplayNameInMessage,
} from './displayNames';

it('shows stars in the names that are telephone numbers', () => {
  expect(getMaskedDisplayName('9XX876XX5X')).toBe('9**876**5*');
  expect(getMaskedDisplayName('9XX876XX5')).toBe('9XX876XX5');
  expect(getMaskedDisplayName('XavierXX')).toBe('XavierXX');
  expect(maskPlayersDisplayNameInMessage('1XX234XX5X beat 6XX789XX0X, X')).toBe(
    '1**234**5* beat 6**789**0*, X',
  );
  expect(maskPlayerDisplayName(undefined)).toBeUndefined();
});
