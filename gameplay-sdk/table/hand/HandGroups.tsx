import { StyleSheet, View } from 'react-native';
import { owning } from '../../foundation/components/drawing';
import { HAND_DECK_CARD_SIZE } from '../../foundation/constants/layout';
import { useSdkSelector } from '../../store/hooks';
import type { UiHand } from '../../store/records/hand';
import { getMeldWidth } from './handLayout';
import { worthOf } from './meldBars';

interface HandGroupsProps {
  tableId: number;
  hand: UiHand;
  /** Whether the table tells what a group is worth. */
  hasHints: boolean;
}

/**
 * The groups of the hand for a screen reader. The cards themselves lie side by side, whatever their
 * group, so that a dragged one changes nothing but its place.
 */
export function HandGroups({ tableId, hand, hasHints }: HandGroupsProps) {
  const melds = useSdkSelector(
    (state) => state.gamePlayHandDeckReducer.tables[tableId]?.cardsToMelds.melds,
  );
  return hand.myCardsObj.map((group, place) => {
    const meld = hasHints && melds?.[place];
    const [first] = group;
    return (
      first && (
        <View
          key={first.key}
          accessible
          role="group"
          aria-label={`Group ${place + 1}${meld ? `: ${worthOf(meld)}` : ''}`}
          {...owning(group.map(({ key }) => key))}
          style={[
            styles.group,
            { left: hand.myCardsProperties[first.key]?.coordinates.x, width: getMeldWidth(group) },
          ]}
        />
      )
    );
  });
}

const styles = StyleSheet.create({
  group: {
    position: 'absolute',
    top: 0,
    height: HAND_DECK_CARD_SIZE.height,
    pointerEvents: 'none',
  },
});
