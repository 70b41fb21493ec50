/*
 * Places the user's own seat at the bottom centre of the screen, using the first entry of the
 * current seats; the other seats are drawn elsewhere. Until the game runs, a label with the name
 * stands above the seat. It disappears altogether while the score window is open.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../foundation/components/Text';
import {
  CONTROLS_HEIGHT,
  GAME_SCREEN_DIMENSIONS,
  PLAYER_ME_COMPONENT_TRANSLATEY,
  PLAYER_COMPONENT_SIZE as S,
} from '../../foundation/constants/layout';
import { readable, Z_INDEX } from '../../foundation/constants/style';
import { UserInfo } from '../../foundation/UserInfo';
import {
  useCurrentSeats,
  useCurrentTable,
  useCurrentUiTable,
  useIsPrivate,
} from '../../store/hooks';
import { hasReached } from '../stages';
import { Player } from './Player';

/** The player's own seat, in the middle of the action bar. The results take its place. */
export function PlayerMe() {
  const [me] = useCurrentSeats();
  const isHidden = useCurrentUiTable((table) => table.scoreWindowVisibility);
  const isWaiting = useCurrentTable((table) => !hasReached(table, 'running'));
  const isPrivate = useIsPrivate();
  // Compared with undefined rather than tested for truth, so only a missing id hides the seat, not
  // an id of 0.
  if (isHidden || me.id === undefined) return null;
  // The wrapper lets touches through and only its children take them. The seat is told not to draw
  // a name, since the label here does so with "(You)" added.
  return (
    <View pointerEvents="box-none" style={styles.place}>
      {isWaiting && me.id === UserInfo.getInstance().userId && (
        <View style={[styles.name, isPrivate && styles.privateName]}>
          <Text numberOfLines={1} style={styles.nameText}>
            {me.displayName} (You)
          </Text>
        </View>
      )}
      <Player data={me} showDisplayName={false} />
    </View>
  );
}

/**
 * Half of what the seat leaves of the width centres it: 800 wide with a seat of 60 gives a left of
 * 370. The label is two seats wide and starts half a seat to the left, so it is centred over the
 * seat too.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: (GAME_SCREEN_DIMENSIONS.width - S) / 2,
    bottom: 0.22 * CONTROLS_HEIGHT,
    width: S,
    zIndex: Z_INDEX.sm,
  },
  name: {
    position: 'absolute',
    bottom: 1.5 * S,
    left: -0.5 * S,
    width: 2 * S,
  },
  nameText: {
    color: 'rgba(255, 255, 255, 0.8)',
    fontSize: readable(0.25 * S),
    textAlign: 'center',
  },
  privateName: { transform: [{ translateY: 1.5 * PLAYER_ME_COMPONENT_TRANSLATEY }] },
});
