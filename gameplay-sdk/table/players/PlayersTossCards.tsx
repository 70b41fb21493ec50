/*
 * Shows the toss while the table is in that state: the others' cards in a row, the own card at the
 * bottom, and between them the winner's name once the toss is decided. The cards are looked up by
 * user id among the table's toss cards, and the seats come from the same list that the profiles
 * use. Showing the winner also marks the toss as announced in the store, so the display has an
 * effect beyond this layer.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../foundation/components/Text';
import {
  GAME_PLAY_DIMENSIONS,
  PLAYER_COMPONENT_SIZE as S,
  TABLE_DECK_CARD_SIZE,
  TABLE_IMAGE_SCALED_UP,
} from '../../foundation/constants/layout';
import { UserInfo } from '../../foundation/UserInfo';
import { getPlayerName } from '../../foundation/utils/displayNames';
import { useCurrentSeats, useCurrentTable, useCurrentTableId } from '../../store/hooks';
import type { SeatRecord } from '../../store/records/table';
import { setTossWinnerAnnounced } from '../../store/uiGamePlayActions';
import { Card } from '../cards/Card';
import { getRestPlayerTossCardsWithCoordinates } from './seatPlaces';
import { useIsTossDecided } from './useIsTossDecided';

/** The cards that decide who begins: everybody's in front of their seat, then the winner's name. */
export function PlayersTossCards() {
  // The hooks of the toss live in a component of its own, so they run only while there is a toss.
  const isToss = useCurrentTable((table) => table.currentState === 'toss');
  return isToss && <Toss />;
}

function Toss() {
  const [me, others] = useCurrentSeats();
  const tossCards = useCurrentTable((table) => table.toss.tossCards);
  // A seat without a toss card yields undefined, which makes its card transparent but keeps its
  // space, so the other cards stay in front of their seats.
  const cardOf = ({ id }: SeatRecord) => tossCards.find(({ userId }) => userId === id)?.tossCard;
  return (
    <View style={styles.toss}>
      <View style={styles.row}>
        {getRestPlayerTossCardsWithCoordinates(others).map(({ coordinates, ...seat }) => (
          <View key={seat.id} style={{ marginTop: coordinates.y }}>
            <TossCard value={cardOf(seat)} size="md" />
          </View>
        ))}
      </View>
      <Winner />
      <TossCard value={cardOf(me)} size="ml" />
    </View>
  );
}

/** Whoever is out draws none, and leaves its place free. */
const TossCard = ({ value, size }: { value?: string; size: 'md' | 'ml' }) => (
  <View style={value === undefined && styles.none}>
    <Card value={value ?? ''} size={size} />
  </View>
);

/**
 * Waits for the decision before it draws anything.
 */
function Winner() {
  const tableId = useCurrentTableId();
  const isDecided = useIsTossDecided();
  const winnerId = useCurrentTable((table) => table.toss.tossWinnerId);
  const name = useCurrentTable((table) => getPlayerName(winnerId, table.common.playerList));
  // Runs after the render that shows the text, and again if another table comes on screen while
  // decided, so each table is marked under its own id.
  useEffect(() => {
    if (isDecided) setTossWinnerAnnounced(tableId);
  }, [tableId, isDecided]);
  if (!isDecided) return null;
  const isMe = winnerId === UserInfo.getInstance().userId;
  return (
    <Text weight="semi-bold-italic" style={styles.winner}>
      {isMe ? 'You have' : name} won the toss and will start the game
    </Text>
  );
}

const winnerSize = 0.04 * GAME_PLAY_DIMENSIONS.height;

/**
 * Spreading the children pins the row to the top and the own card to the bottom, whether or not
 * the winner's text is there, so its arrival moves neither. The text's bottom margin counts as
 * part of its box and lifts the words above the middle.
 */
const styles = StyleSheet.create({
  none: { opacity: 0 },
  toss: {
    position: 'absolute',
    top: S,
    marginTop: 0.4 * S,
    width: '100%',
    height: 0.84 * TABLE_IMAGE_SCALED_UP.height + TABLE_DECK_CARD_SIZE.height,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  row: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'space-around' },
  // Above the middle, on the felt.
  winner: { color: '#ffffff', fontSize: winnerSize, textAlign: 'center', marginBottom: 0.85 * S },
});
