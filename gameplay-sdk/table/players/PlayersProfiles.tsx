import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { USER_STATUS } from '../../engine/protocol/enums';
import { TABLE_IMAGE_SCALED_DOWN, TABLE_IMAGE_SCALED_UP } from '../../foundation/constants/layout';
import { SIZES } from '../../foundation/constants/style';
import { GUIElementsController } from '../../foundation/GUIElementsController';
import { getSDKCallbacks } from '../../foundation/hostCallbacks';
import { useCurrentSeats, useCurrentTable, useCurrentUiTable } from '../../store/hooks';
import { hasReached, isInPlay } from '../stages';
import { MOVING_WITH_TABLE } from './motion';
import { Player } from './Player';
import { getRestPlayersWithCoordinates } from './seatPlaces';

/** How far a seat stands from its place at the large table while the table is small. */
const narrowing = (seat: number, count: number): number =>
  ((seat + 0.5) / count - 0.5) * (TABLE_IMAGE_SCALED_DOWN.width - TABLE_IMAGE_SCALED_UP.width);

/** The other players, from the one who plays before us to the one who plays after us. */
export function PlayersProfiles() {
  const [, others] = useCurrentSeats();
  const isHidden = useCurrentUiTable((table) => table.scoreWindowVisibility);
  const isTableLarge = useCurrentTable((table) => hasReached(table, 'toss'));
  if (isHidden) return null;
  return (
    <View pointerEvents="box-none" style={styles.row}>
      {getRestPlayersWithCoordinates(others).map(({ coordinates, ...seat }, i) => (
        <Animated.View
          key={seat.id}
          style={[
            MOVING_WITH_TABLE,
            {
              marginTop: coordinates.y,
              transform: [{ translateX: isTableLarge ? 0 : narrowing(i, others.length) }],
            },
          ]}
        >
          <Player data={seat} showDisplayName={seat.state !== USER_STATUS.Empty} />
          {i === others.length - 1 && <BrandTooltip userId={seat.id} />}
        </Animated.View>
      ))}
    </View>
  );
}

/** Whatever the host wants to say to the player who watches the last seat on turn. */
function BrandTooltip({ userId }: { userId?: number }) {
  const [Tooltip] = useState(() => getSDKCallbacks()?.getBrandTooltipComponent?.());
  // The toss names the first player before the cards are dealt.
  const isOnTurn = useCurrentTable(
    (table) => isInPlay(table) && table.running.currentPlayer === userId,
  );
  if (!Tooltip || !isOnTurn) return null;
  return (
    <View style={styles.tooltip}>
      <Tooltip GUIElementsController={GUIElementsController} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-around' },
  tooltip: { position: 'absolute', top: '100%', maxWidth: SIZES.s_100, maxHeight: SIZES.s_50 },
});
