import { validVoterId } from './voterIdRules';

it.each([
  ['ABC1234567', true],
  ['ABC-123456', false],
  ['ABC123456\n', false],
])('voter id %j: %p', (voterId, expected) => {
  expect(validVoterId(voterId)).toBe(expected);
});
