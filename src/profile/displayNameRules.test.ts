import { isNameMatchingInvalidPattern, isValidNameLength } from './displayNameRules';

it.each([
  ['9XX123XX4X', true],
  ['9xx123XX4X', false],
  [' 9XX123XX4X', false],
  ['9XX123XX4', false],
  ['9XX123XX4XX', false],
  ['', false],
  [undefined, false],
])('the name %j was given, not chosen: %s', (name, expected) => {
  expect(isNameMatchingInvalidPattern(name)).toBe(expected);
});

it.each([
  ['Jo', false],
  ['   ', false],
  ['  Joy ', true],
  ['x'.repeat(20), true],
  ['x'.repeat(21), false],
])('the name %j is long enough and not too long: %s', (name, expected) => {
  expect(isValidNameLength(name)).toBe(expected);
});
