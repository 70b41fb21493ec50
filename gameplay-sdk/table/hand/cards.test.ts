import type { CardEntity, MyCardsObj } from '../../store/records/hand';
import {
  getCardsFromCardsObj,
  getMyCardsObjWithPickedCardObj,
  getMyCardsObjWithSingleCardsAtEnd,
  getNewMyCardObjAfterUserTryToFormSingleCardGroup,
  groupCards,
  hasCardGroupingDiverged,
  removeCardIdFromCards,
  sortCards,
} from './cards';

/** "5h 6h | 9s": two groups. A card's key is its code, so no code may stand twice. */
const hand = (text: string): MyCardsObj =>
  text
    .split('|')
    .map((group) => group.trim().split(' ').filter(Boolean))
    .map((group) => group.map((value): CardEntity => ({ key: value, value })));

const shown = (cardsObj: MyCardsObj) =>
  getCardsFromCardsObj(cardsObj)
    .map((group) => group.join(' '))
    .join(' | ');

it.each([
  [
    'one group for each suit, by rank',
    '5h 1s 13s j 3c 12c 7d 10s 2h 9h 11d 4d 6c',
    '1s 10s 13s | 2h 5h 9h | 4d 7d 11d | 3c 6c 12c j',
  ],
  ['a joker keeps a single club company', '2s 1s | 3c j', '1s 2s | 3c j'],
  ['without clubs it joins the diamonds', '2s 1s j 7d', '1s 2s | 7d j'],
  ['single cards share the last group', '9h 2s 4c 1s', '1s 2s | 9h 4c'],
  ['ten comes after nine', '10h 9h', '9h 10h'],
  ['nothing but a joker', 'j', 'j'],
  ['a card of no known suit is not lost', '2s 1s 5x', '1s 2s | 5x'],
])('sorting: %s', (_why, before, after) => {
  expect(shown(sortCards(hand(before)))).toBe(after);
});

it.each([
  ['5h 6h 7h | 9s | 2c 3c | j', '5h 6h 7h | 2c 3c | 9s j'],
  ['9s | 2c 3c', '2c 3c | 9s'],
])('cards that stand alone go together: %s', (before, after) => {
  expect(shown(getMyCardsObjWithSingleCardsAtEnd(hand(before)))).toBe(after);
});

it.each([
  ['alone', '4d 5d 7d | 8s 9s', '7d', '4d 5d | 8s 9s | 7d'],
  ['with the single card that waits there', '4d 5d 7d | 2c', '7d', '4d 5d | 2c 7d'],
  ['leaving no empty group', '7d | 8s 9s', '7d', '8s 9s | 7d'],
])('a card set apart stands %s', (_how, before, key, after) => {
  expect(shown(getNewMyCardObjAfterUserTryToFormSingleCardGroup(hand(before), key))).toBe(after);
});

it.each([
  [
    'whoever is left alone joins the single cards',
    '1s 2s 3s | 4d 5d',
    '1s 2s 4d',
    '1s 2s 4d | 3s 5d',
  ],
  ['a group that moves as a whole leaves no gap', '1s 2s | 4d 5d 6d', '1s 2s', '4d 5d 6d | 1s 2s'],
  ['the new group keeps the order of the taps', '1s 2s 3s 4s 5s', '4s 2s', '1s 3s 5s | 4s 2s'],
])('grouping: %s', (_rule, before, chosen, after) => {
  expect(shown(groupCards(hand(before), chosen.split(' ')))).toBe(after);
});

it('gives a picked card a key of its own and puts it into the last group', () => {
  const [cards, picked] = getMyCardsObjWithPickedCardObj(hand('4d 5d | 8s'), '8s');
  expect(shown(cards)).toBe('4d 5d | 8s 8s');
  expect(cards[1]?.map(({ key }) => key)).toEqual(['8s', picked.key]);
  expect(picked.key).not.toBe('8s');
  expect(getMyCardsObjWithPickedCardObj([], '8s')[0]).toEqual([]);
});

it('drops groups that become empty', () => {
  expect(shown(removeCardIdFromCards('7d', hand('7d | 8s 9s')))).toBe('8s 9s');
});

it.each([
  ['another order', [['5h', '6h']], [['6h', '5h']], true],
  ['another grouping', [['5h', '6h']], [['5h'], ['6h']], true],
  ['the same', [['5h']], [['5h']], false],
  ['nothing and no groups', undefined, [], false],
])('groupings diverge: %s', (_what, a, b, expected) => {
  expect(hasCardGroupingDiverged(a, b)).toBe(expected);
});
