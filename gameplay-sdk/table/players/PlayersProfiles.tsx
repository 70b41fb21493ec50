import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { USER_STATUS } from '../../engine/protocol/enums';
import { SIZES } from '../../foundation/constants/style';
import { GUIElementsController } from '../../foundation/guiElementsController';
import { getSDKCallbacks } from '../../foundation/hostCallbacks';
import { useCurrentSeats, useCurrentTable, useCurrentUiTable } from '../../store/hooks';
import { getRestPlayersWithCoordinates } from '../logic/seats';
import { Player } from './Player';

/** The other players, from the one who plays before us to the one who plays after us. */
export function PlayersProfiles() {
  const [, others] = useCurrentSeats();
  const isHidden = useCurrentUiTable((table) => table.scoreWindowVisibility);
  if (isHidden) return null;
  return (
    <View style={styles.row}>
      {getRestPlayersWithCoordinates(others).map(({ coordinates, ...seat }, i) => (
        <View key={seat.id} style={{ marginTop: coordinates.y }}>
          <Player data={seat} showDisplayName={seat.state !== USER_STATUS.Empty} />
          {i === others.length - 1 && <BrandTooltip userId={seat.id} />}
        </View>
      ))}
    </View>
  );
}

/** Whatever the host wants to say to the player who watches the last seat on turn. */
function BrandTooltip({ userId }: { userId?: number }) {
  const [Tooltip] = useState(() => getSDKCallbacks()?.getBrandTooltipComponent?.());
  const isOnTurn = useCurrentTable((table) => table.running.currentPlayer === userId);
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
