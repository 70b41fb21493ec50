import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PICK_CARD_SOURCE, type PickCardSource } from '../../engine/protocol/enums';
import { TouchDown } from '../../foundation/components/TouchDown';
import { useCurrentTableId } from '../../store/hooks';
import { pickCard } from '../moves/pickCard';
import { deckLeft, deckStyles } from './deckStyles';
import { useMeasuredDeck } from './useMeasuredDeck';

interface PickableDeckProps {
  source: PickCardSource;
  label: string;
  children: ReactNode;
}

/** A deck that gives a card as soon as a finger touches it or the table around it. */
export function PickableDeck({ source, label, children }: PickableDeckProps) {
  const tableId = useCurrentTableId();
  const deck = source === PICK_CARD_SOURCE.open ? 'open' : 'close';
  const measured = useMeasuredDeck(deck);
  return (
    <TouchDown
      accessibilityLabel={label}
      onPress={() => pickCard(tableId, source)}
      style={({ pressed }) => [
        deckStyles.reach,
        { left: deckLeft[deck] },
        pressed && styles.pressed,
      ]}
    >
      <View {...measured} style={deckStyles.slot}>
        {children}
      </View>
    </TouchDown>
  );
}

const styles = StyleSheet.create({ pressed: { transform: [{ scale: 0.94 }] } });
