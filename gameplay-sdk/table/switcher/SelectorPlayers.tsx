import { StyleSheet, View } from 'react-native';
import { CONTROLS_HEIGHT } from '../../foundation/constants/layout';
import { UserInfo } from '../../foundation/userInfo';
import { useTable } from '../../store/hooks';
import { isOutOfDeal } from '../players/playerStatus';
import { separateMeAndRestPlayers } from '../players/seats';

/** A table in small: the other players in the upper row, the player below, whoever moves in gold. */
export function SelectorPlayers({ tableId }: { tableId: number }) {
  const playerList = useTable(tableId, (table) => table.common.playerList);
  const observers = useTable(tableId, (table) => table.common.observers);
  const currentPlayer = useTable(tableId, (table) => table.running.currentPlayer);
  const [me, others] = separateMeAndRestPlayers(
    [...playerList, ...observers],
    UserInfo.getInstance().userId,
    'id',
    tableId,
  );
  if (!currentPlayer) return null;
  return [others, me ? [me] : []].map((row, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the rows never change places.
    <View key={at} style={styles.row}>
      {row.map(({ id, state }) => (
        <View
          key={id}
          style={[
            styles.player,
            isOutOfDeal(state) && styles.out,
            id === currentPlayer && styles.onTurn,
          ]}
        />
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignSelf: 'stretch',
    marginVertical: 0.05 * CONTROLS_HEIGHT,
  },
  player: {
    width: 0.12 * CONTROLS_HEIGHT,
    height: 0.12 * CONTROLS_HEIGHT,
    borderRadius: 0.06 * CONTROLS_HEIGHT,
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  out: { backgroundColor: '#000000', opacity: 0.5 },
  onTurn: { backgroundColor: '#FFE84C', opacity: 1 },
});
