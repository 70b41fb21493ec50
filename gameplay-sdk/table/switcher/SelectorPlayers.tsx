/*
 * Draws up to two rows of round dots from the table's seats, its observers and the id of whoever
 * moves. It reads these from the store by tableId, while the caller supplies only the dot size.
 */
import { StyleSheet, View } from 'react-native';
import { UserInfo } from '../../foundation/UserInfo';
import { useTable } from '../../store/hooks';
import { isOutOfDeal } from '../players/playerStatus';
import { separateMeAndRestPlayers } from '../players/seats';

/** A table in small: the other players in the upper row, the player below, whoever moves in gold. */
export function SelectorPlayers({ tableId, dotSize }: { tableId: number; dotSize: number }) {
  // Each selector returns a value as the store holds it. The lists are joined afterwards, because
  // a selector that built a new array would return a different one on each run.
  const playerList = useTable(tableId, (table) => table.common.playerList);
  const observers = useTable(tableId, (table) => table.common.observers);
  const currentPlayer = useTable(tableId, (table) => table.running.currentPlayer);
  const [me, others] = separateMeAndRestPlayers(
    [...playerList, ...observers],
    UserInfo.getInstance().userId,
    tableId,
  );
  // Without a current player there is no turn to mark, so no dots appear at all. The check stands
  // after the hooks, which must run on each render.
  if (!currentPlayer) return null;
  const dot = { width: dotSize, height: dotSize, borderRadius: dotSize / 2 };
  // The lower row is drawn even when the player is not found, so the upper one keeps its place.
  // With dots of 8, each row takes 8 plus twice 3.2, so both need 28.8 of a bubble 40 high.
  return [others, me ? [me] : []].map((row, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the rows never change places.
    <View key={at} style={[styles.row, { marginVertical: 0.4 * dotSize }]}>
      {row.map(({ id, state }) => (
        <View
          key={id}
          style={[
            styles.player,
            dot,
            isOutOfDeal(state) && styles.out,
            id === currentPlayer && styles.onTurn,
          ]}
        />
      ))}
    </View>
  ));
}

/**
 * Later styles win in the list above, so onTurn must follow out. Its opacity of 1 also undoes the
 * 0.5 of a player who is out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignSelf: 'stretch',
  },
  player: { backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  out: { backgroundColor: '#000000', opacity: 0.5 },
  onTurn: { backgroundColor: '#FFE84C', opacity: 1 },
});
