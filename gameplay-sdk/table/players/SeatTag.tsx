/*
 * Lays a one-line label over a player's seat for the latest thing that happened to them: a
 * declaration, a won toss or a drop. A hook reads the current table together with the seat's
 * status and yields a key, and the component looks up the text and the colours by that key.
 * Without a key nothing is drawn.
 */
import { StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { Text } from '../../foundation/components/Text';
import { PLAYER_COMPONENT_SIZE as S } from '../../foundation/constants/layout';
import { readable } from '../../foundation/constants/style';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { useCurrentTable, useIsPrivate } from '../../store/hooks';
import { hasReached } from '../stages';
import { isOutOfDeal } from './playerStatus';
import { useIsTossDecided } from './useIsTossDecided';

const BLUE = ['#699EFF', '#0065FB'];
const BLACK = ['#000000', '#000000'];
const texts = GamePlayMessages.playerOverlayState;

/** What has just happened to a player. The latest counts. */
function useTag(userId: number, status?: string) {
  const isTossDecided = useIsTossDecided();
  return useCurrentTable((table) => {
    // The first match wins, so a finisher whose status has already become invalid still reads as
    // declared, not as dropped.
    if (hasReached(table, 'declare') && table.declare.userId === userId) return 'declared';
    if (isTossDecided && table.toss.tossWinnerId === userId) return 'tossWon';
    // A drop status counts only from the running stage on; before that it gives no tag.
    return isOutOfDeal(status) && hasReached(table, 'running') ? 'dropped' : undefined;
  });
}

export function SeatTag({ userId, status }: { userId: number; status?: string }) {
  const tag = useTag(userId, status);
  const isPrivate = useIsPrivate();
  if (!tag) return null;
  return (
    <Gradient
      colors={tag === 'dropped' ? BLACK : BLUE}
      style={[styles.tag, isPrivate ? styles.private : styles.normal]}
    >
      <Text weight="bold" numberOfLines={1} style={styles.text}>
        {texts[tag]}
      </Text>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    left: -0.3 * S,
    right: -0.3 * S,
    alignItems: 'center',
    borderRadius: S,
    paddingVertical: 0.04 * S,
  },
  normal: { bottom: 0.35 * S },
  private: { top: 0.4 * S },
  text: { color: '#ffffff', fontSize: readable(0.24 * S) },
});
