import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { owning } from '../../foundation/components/drawing';
import { HAND_DECK_CARD_SIZE } from '../../foundation/constants/layout';
import { useSdkSelector } from '../../store/hooks';
import type { MyCardsObj } from '../../store/records/hand';
import { getMeldWidth, getUpdatedMyCardsPropertiesCoordinates } from './handLayout';
import { worthOf } from './meldBars';

interface HandGroupsProps {
  tableId: number;
  groups: MyCardsObj;
  /** Whether the table tells what a group is worth. */
  hasHints: boolean;
}

/**
 * The groups of the hand for a screen reader. The cards themselves lie side by side, whatever their
 * group, so that a dragged one changes nothing but its place.
 */
export const HandGroups = memo(function HandGroups({ tableId, groups, hasHints }: HandGroupsProps) {
  const melds = useSdkSelector(
    (state) => state.gamePlayHandDeckReducer.tables[tableId]?.cardsToMelds.melds,
  );
  const slots = getUpdatedMyCardsPropertiesCoordinates(groups);
  return groups.map((group, place) => {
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
            { left: slots[first.key]?.coordinates.x, width: getMeldWidth(group) },
          ]}
        />
      )
    );
  });
});

const styles = StyleSheet.create({
  group: {
    position: 'absolute',
    top: 0,
    height: HAND_DECK_CARD_SIZE.height,
    pointerEvents: 'none',
  },
});
