/*
 * Checks that filtering a mixed hand keeps exactly the jokers, for a ranked, a printed and an
 * empty joker.
 */
import { isCardJoker } from './isCardJoker';

it.each([
  ['7d', ['7c', '7d', 'j'], ['1c', '13d', '8d']],
  ['10h', ['10s'], ['1h', '11h']],
  ['j', ['1c', '1s', 'j'], ['11c', '2d']],
  ['', ['j'], ['1c', '7d']],
])('when the deal has the joker "%s", %j are jokers and %j are not', (joker, jokers, others) => {
  const found = [...jokers, ...others].filter((card) => isCardJoker(card, joker));
  expect(found).toEqual(jokers);
});
