import { type Card, holdSameCards, without } from '@rummy';
import type { CardGroups } from '../../../gameplay-sdk/engine/connection/messages';
import { NotAllowed } from './step';
import type { Player } from './table';

/** Groups the hand as the player says, if those are the cards in it. */
export function regroup(player: Player, groups: CardGroups) {
  if (holdSameCards(player.hand.flat(), groups.flat())) player.hand = withoutEmpty(groups);
}

/** Takes a card out; the rest is grouped as the player says if those are the right cards. */
export function partWith(player: Player, card: Card, groups: CardGroups) {
  const rest = without(player.hand.flat(), [card]);
  if (!rest) throw new NotAllowed('cardNotInHand', 'This card is not in your hand');
  const from = player.hand.findLastIndex((group) => group.includes(card));
  player.hand = withoutEmpty(
    holdSameCards(rest, groups.flat())
      ? groups
      : player.hand.map((group, i) => (i === from ? (without(group, [card]) ?? []) : group)),
  );
}

export function addCard(player: Player, card: Card) {
  player.hand = [...player.hand.slice(0, -1), [...(player.hand.at(-1) ?? []), card]];
}

const withoutEmpty = (groups: CardGroups): CardGroups => groups.filter(({ length }) => length > 0);
