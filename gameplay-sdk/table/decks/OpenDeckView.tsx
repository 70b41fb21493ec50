import type { Card as CardCode } from '@rummy';
import { useEffect, useState } from 'react';
import { PICK_CARD_SOURCE } from '../../engine/protocol/enums';
import { useCurrentTable } from '../../store/hooks';
import { Card } from '../cards/Card';
import { cardName } from '../cards/cardName';
import { EM_UI_EVENTS, type UiEvents, uiBus } from '../events';
import { flyCard, useIsCardUnderWay } from './flights';
import { PickableDeck } from './PickableDeck';
import { deckSpot } from './spots';
import { TableDeck } from './TableDeck';

export function OpenDeckView() {
  const topCard = useTopCard();
  useEffect(() => uiBus.on(EM_UI_EVENTS.discardCard, flyOwnDiscard), []);
  return (
    <PickableDeck
      source={PICK_CARD_SOURCE.open}
      label={topCard ? `Open deck: ${cardName(topCard)}` : 'Open deck'}
    >
      {!!topCard && <Card value={topCard} size="lg" />}
    </PickableDeck>
  );
}

/** While a card flies in, the last one still shows. */
function useTopCard(): CardCode {
  const openDeckCard = useCurrentTable((table) => table.running.openDeckCard);
  const isUnderWay = useIsCardUnderWay('open');
  const [shownCard, setShownCard] = useState(openDeckCard);
  if (isUnderWay) return shownCard;
  if (shownCard !== openDeckCard) setShownCard(openDeckCard);
  return openDeckCard;
}

/** The card that the player discards goes the rest of its way over the table. */
function flyOwnDiscard({ discardedCard: card, from }: UiEvents['discardCard']) {
  const { open } = TableDeck.getInstance().getTableDeckCoordinates();
  flyCard({ card, from, to: deckSpot(open), landsOn: 'open' });
}
