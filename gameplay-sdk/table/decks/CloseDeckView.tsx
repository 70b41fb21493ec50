import { StyleSheet, View } from 'react-native';
import { PICK_CARD_SOURCE } from '../../engine/protocol/enums';
import { Text } from '../../foundation/components/Text';
import { TABLE_DECK_CARD_SIZE } from '../../foundation/constants/layout';
import { readable } from '../../foundation/constants/style';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { useCurrentTable } from '../../store/hooks';
import { Card } from '../cards/Card';
import { useHasPassed } from '../time/useHasPassed';
import { PickableDeck } from './PickableDeck';

export const CloseDeckView = () => (
  <PickableDeck source={PICK_CARD_SOURCE.close} label="Closed deck">
    <Card value="backface" size="lg" />
    <ReshuffleTag />
  </PickableDeck>
);

/** Says for a moment that the deck was made anew from the open pile. */
function ReshuffleTag() {
  const { isVisible, expiry } = useCurrentTable((table) => table.running.reshuffleData);
  const isOver = useHasPassed(expiry);
  if (!isVisible || isOver) return null;
  return (
    <View style={styles.band}>
      <Text weight="bold-italic" numberOfLines={1} style={styles.text}>
        {GamePlayMessages.reshuffleTag}
      </Text>
    </View>
  );
}

const { width, height } = TABLE_DECK_CARD_SIZE;

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0.4 * height,
    left: -0.35 * width,
    right: -0.35 * width,
    alignItems: 'center',
    borderRadius: 0.1 * height,
    paddingVertical: 0.04 * height,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  text: {
    color: 'rgba(255, 255, 255, 0.88)',
    fontSize: readable(0.15 * height),
    lineHeight: readable(0.15 * height),
  },
});
