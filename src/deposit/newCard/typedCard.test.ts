/*
 * Checks the rules of the typed card without drawing anything: how number and expiry are reshaped
 * after a change, which problems are found, and when the card can be paid with. The cases for
 * problems and readiness start from one good card and change a single field.
 */
import { enterExpiry, enterNumber, isReadyToPay, problemsOf, type TypedCard } from './typedCard';

// Months count from 0, so this is 30 November 2026. The expiry rule compares years alone: 12/25 is
// past, while 1/26 still passes.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 10, 30) }));
afterEach(() => jest.useRealTimers());

// Columns are the text before, the text typed and the text expected. Taking a digit from the
// middle turns 14 characters into 13 and neither text starts with the other, so the gap stays.
it.each([
  ['4111', '41111', '4111 1'],
  ['4111 1', '4111 ', '4111'],
  ['', '4111111111111111', '4111 1111 1111 1111'],
  ['4111 1111 1111', '4111 111 1111', '4111 111 1111'],
  ['4111 111 1111', '4111 1121 1111', '4111 1121 1111'],
])('a number of "%s" becomes "%s": "%s"', (before, typed, expected) => {
  expect(enterNumber(before, typed)).toBe(expected);
});

// Deleting the slash of 12/ must leave 12; putting it back at once would trap the player there.
it.each([
  ['', '1', '1'],
  ['1', '12', '12/'],
  ['1', '1/', '1/'],
  ['12/', '12', '12'],
  ['12', '123', '12/3'],
  ['12/3', '12/30', '12/30'],
  ['12/30', '12/301', '12/30'],
  ['', '12/2030', '12/30'],
  ['11/29', '1230', '12/30'],
  ['', '12 / 30', '12/30'],
])('an expiry of "%s" becomes "%s": "%s"', (before, typed, expected) => {
  expect(enterExpiry(before, typed)).toBe(expected);
});

const good: TypedCard = {
  number: '4111 1111 1111 1111',
  name: 'Asha Rao',
  expiry: '12/30',
  code: '123',
};

// The last column is the field being typed in. A full-length expiry such as 13/30 is faulted even
// then.
it.each<[string, Partial<TypedCard>, string, keyof TypedCard | undefined]>([
  ['a good card', {}, '', undefined],
  ['a slip in the number', { number: '4111 1111 1111 1112' }, 'number', 'number'],
  ['a number that is being typed', { number: '4111 11' }, '', 'number'],
  ['a short number', { number: '4111 11' }, 'number', undefined],
  ['a brand that is not accepted', { number: '37' }, 'brand', 'number'],
  ['a short name', { name: 'Al' }, 'name', 'code'],
  ['no such month', { expiry: '13/30' }, 'expiry', 'expiry'],
  ['a past year', { expiry: '12/25' }, 'expiry', 'expiry'],
  ['an earlier month of this year', { expiry: '1/26' }, '', undefined],
  ['half an expiry', { expiry: '12/' }, 'expiry', undefined],
  ['a short code', { code: '12' }, 'code', undefined],
])('%s', (_what, change, expected, typing) => {
  const problems = Object.entries(problemsOf({ ...good, ...change }, typing));
  expect(problems.flatMap(([name, isThere]) => (isThere ? name : [])).join(' ')).toBe(expected);
});

it.each([
  ['all is right', {}, true],
  ['a field is empty', { name: '' }, false],
  ['the number is not whole', { number: '4111 1111 1111 111' }, false],
])('can pay when %s: %p', (_when, change, expected) => {
  expect(isReadyToPay({ ...good, ...change })).toBe(expected);
});
