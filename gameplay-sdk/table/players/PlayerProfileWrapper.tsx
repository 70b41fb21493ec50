import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import {
  GAMEPLAY_IMAGE,
  PLAYER_COMPONENT_SIZE,
  TABLE_IMAGE_SCALED_UP,
} from '../../foundation/constants/layout';
import { Z_INDEX } from '../../foundation/constants/style';
import { useCurrentTable, usePreTossTable } from '../../store/hooks';
import { TableSounds } from '../sounds/TableSounds';
import { hasReached } from '../stages';
import { MOVING_WITH_TABLE } from './motion';
import { PlayersProfiles } from './PlayersProfiles';
import { PlayersTossCards } from './PlayersTossCards';
import { usePublishedSeats } from './usePublishedSeats';

/** A small table lies this much further down. */
const lowering = -GAMEPLAY_IMAGE.scale * GAMEPLAY_IMAGE.translateY;

/** The seats around the table. They move with it when it grows for the toss. */
export function PlayerProfileWrapper() {
  usePublishedSeats();
  const isLarge = useCurrentTable((table) => hasReached(table, 'toss'));
  const { isEnabledForThisTable, state } = usePreTossTable();
  const mayHide = isEnabledForThisTable === undefined || state === 'progressBarVisible';
  return (
    <Animated.View
      // A hint below a seat lies over the decks; nothing else of this layer may keep touches from them.
      pointerEvents="box-none"
      style={[
        styles.layer,
        { transform: [{ translateY: isLarge ? 0 : lowering }] },
        !isLarge && mayHide && styles.hidden,
        MOVING_WITH_TABLE,
      ]}
    >
      <TableSounds />
      <PlayersProfiles />
      <PlayersTossCards />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: TABLE_IMAGE_SCALED_UP.marginTop - 0.8 * PLAYER_COMPONENT_SIZE,
    width: TABLE_IMAGE_SCALED_UP.width,
    zIndex: Z_INDEX.sm,
  },
  hidden: { opacity: 0 },
});
