import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import {
  GAMEPLAY_IMAGE,
  PLAYER_COMPONENT_SIZE,
  TABLE_IMAGE_SCALED_DOWN,
  TABLE_IMAGE_SCALED_UP,
} from '../../foundation/constants/layout';
import { TABLE_IMAGE_ANIMATION_TIME } from '../../foundation/constants/tableTimes';
import { useCurrentTable, usePreTossTable } from '../../store/hooks';
import { hasReached } from '../logic/stages';
import { PlayersProfiles } from './PlayersProfiles';
import { PlayersTossCards } from './PlayersTossCards';
import { usePublishedSeats } from './usePublishedSeats';
import { useTableSounds } from './useTableSounds';

/** The seats around the table. They move with it when it grows for the toss. */
export function PlayerProfileWrapper() {
  usePublishedSeats();
  useTableSounds();
  const isLarge = useCurrentTable((table) => hasReached(table, 'toss'));
  const { isEnabledForThisTable, state } = usePreTossTable();
  const mayHide = isEnabledForThisTable === undefined || state === 'progressBarVisible';
  return (
    <Animated.View
      style={[
        styles.layer,
        isLarge ? styles.large : styles.small,
        !isLarge && mayHide && styles.hidden,
        { transitionProperty: 'transform', transitionDuration: TABLE_IMAGE_ANIMATION_TIME },
      ]}
    >
      <PlayersProfiles />
      <PlayersTossCards />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: TABLE_IMAGE_SCALED_UP.marginTop - 0.8 * PLAYER_COMPONENT_SIZE,
  },
  large: { width: TABLE_IMAGE_SCALED_UP.width, transform: [{ translateY: 0 }] },
  small: {
    width: TABLE_IMAGE_SCALED_DOWN.width,
    transform: [{ translateY: -GAMEPLAY_IMAGE.scale * GAMEPLAY_IMAGE.translateY }],
  },
  hidden: { opacity: 0 },
});
