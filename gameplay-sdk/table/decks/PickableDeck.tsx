import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PICK_CARD_SOURCE, type PickCardSource } from '../../engine/protocol/enums';
import { TouchDown } from '../../foundation/components/TouchDown';
import { TABLE_DECK_CARD_SIZE } from '../../foundation/constants/layout';
import { useCurrentTableId } from '../../store/hooks';
import { useIsUnderWay } from '../moves/makeMove';
import { pickCard } from '../moves/pickCard';
import { deckLeft, deckStyles } from './deckStyles';
import { useMeasuredDeck } from './useMeasuredDeck';

interface PickableDeckProps {
  source: PickCardSource;
  label: string;
  children: ReactNode;
}

/**
 * A deck that gives a card as soon as a finger touches it or the table around it. On a slow line it
 * shows that the card is on its way.
 */
export function PickableDeck({ source, label, children }: PickableDeckProps) {
  const tableId = useCurrentTableId();
  const deck = source === PICK_CARD_SOURCE.open ? 'open' : 'close';
  const measured = useMeasuredDeck(deck);
  const isAnyPickUnderWay = useIsUnderWay(tableId, 'requestPickCard');
  const [isAsked, setIsAsked] = useState(false);
  if (isAsked && !isAnyPickUnderWay) setIsAsked(false);
  return (
    <TouchDown
      accessibilityLabel={label}
      onPress={() => {
        if (pickCard(tableId, source)) setIsAsked(true);
      }}
      style={({ pressed }) => [
        deckStyles.reach,
        { left: deckLeft[deck] },
        (pressed || isAsked) && styles.pressed,
      ]}
    >
      <View {...measured} style={deckStyles.slot}>
        {children}
        {isAsked && <View style={styles.shade} />}
      </View>
    </TouchDown>
  );
}

const styles = StyleSheet.create({
  pressed: { transform: [{ scale: 0.94 }] },
  shade: {
    ...StyleSheet.absoluteFill,
    borderRadius: TABLE_DECK_CARD_SIZE.borderRadius,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
