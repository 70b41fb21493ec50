import type { Card as CardCode } from '@rummy';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';
import { TouchableView } from '@/foundation/ui/TouchableView';
import { Text } from '../../foundation/components/Text';
import { TABLE_DECK_CARD_SIZE } from '../../foundation/constants/layout';
import { readable } from '../../foundation/constants/style';
import { PICK_DISCARD_FINISH_BASE_ANIMATION_TIME } from '../../foundation/constants/tableTimes';
import { UserInfo } from '../../foundation/UserInfo';
import { useCurrentTable, useCurrentTableId } from '../../store/hooks';
import { Card } from '../cards/Card';
import { promptFinish } from '../moves/promptFinish';
import { deckLeft, deckStyles } from './deckStyles';
import { useIsCardUnderWay } from './flights';
import { useMeasuredDeck } from './useMeasuredDeck';

/** Where the card goes with which a player finishes. */
export function FinishDeckView() {
  const measured = useMeasuredDeck('finish');
  const { finishCard, userId } = useCurrentTable((table) => table.finish);
  const isUnderWay = useIsCardUnderWay('finish');
  const isMine = userId === UserInfo.getInstance().userId;
  const isOthers = userId !== 0 && !isMine;
  return (
    <View style={[deckStyles.reach, { left: deckLeft.finish }]}>
      <View {...measured} style={deckStyles.slot}>
        {!(finishCard && isMine) && <FinishHere />}
        {finishCard !== '' && isMine && <Card value={finishCard} size="lg" />}
        {isOthers && !isUnderWay && <OthersFinishCard card={finishCard} />}
      </View>
    </View>
  );
}

function FinishHere() {
  const tableId = useCurrentTableId();
  return (
    <TouchableView
      accessibilityRole="button"
      onPress={() => promptFinish(tableId)}
      style={styles.finishHere}
    >
      <Text style={styles.text}>Finish Here</Text>
    </TouchableView>
  );
}

/** Lies face down, and is unknown, until the finisher has declared. */
function OthersFinishCard({ card }: { card: CardCode }) {
  const isOpen = useCurrentTable((table) => table.currentState === 'declare');
  return (
    <>
      <Face turn={isOpen ? 180 : 0}>
        <Card value="backface" size="lg" />
      </Face>
      <Face turn={isOpen ? 0 : 180}>{card !== '' && <Card value={card} size="lg" />}</Face>
    </>
  );
}

const turning: CSSTransitionProperties = {
  transitionProperty: 'transform',
  transitionDuration: PICK_DISCARD_FINISH_BASE_ANIMATION_TIME,
};

const Face = ({ turn, children }: { turn: number; children: ReactNode }) => (
  <Animated.View
    style={[styles.face, turning, { transform: [{ perspective: 800 }, { rotateY: `${turn}deg` }] }]}
  >
    {children}
  </Animated.View>
);

const styles = StyleSheet.create({
  finishHere: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: {
    color: 'rgba(255, 255, 255, 0.5)',
    fontSize: readable(0.2 * TABLE_DECK_CARD_SIZE.width),
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  face: {
    ...StyleSheet.absoluteFill,
    backfaceVisibility: 'hidden',
  },
});
