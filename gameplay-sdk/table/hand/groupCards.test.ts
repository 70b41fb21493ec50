import { getCardsFromCardsObj } from './cards';
import { groupCards } from './groupCards';
import { makeMyCardsObj } from './handLayout';

const groups = (text: string) => text.split(' | ').map((group) => group.split(' '));

it.each([
  [
    'whoever is left alone joins the single cards',
    '1s 2s 3s | 4d 5d',
    '1s 2s 4d',
    '1s 2s 4d | 3s 5d',
  ],
  ['a group that moves as a whole leaves no gap', '1s 2s | 4d 5d 6d', '1s 2s', '4d 5d 6d | 1s 2s'],
  ['the new group keeps the order of the taps', '1s 2s 3s 4s 5s', '4s 2s', '1s 3s 5s | 4s 2s'],
])('%s', (_rule, before, chosen, after) => {
  const [hand] = makeMyCardsObj(groups(before));
  const keyOf = (code: string) => hand.flat().find(({ value }) => value === code)?.key ?? '';
  const grouped = groupCards(hand, chosen.split(' ').map(keyOf));
  expect(getCardsFromCardsObj(grouped)).toEqual(groups(after));
});
