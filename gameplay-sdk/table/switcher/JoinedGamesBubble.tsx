/*
 * Draws one table of the switcher as a tab that hangs from the upper edge: the small table inside,
 * a frame around it when it is current, and half its opacity while it is pressed or on its way to
 * the screen. All measures are shares of the height of the controls, so the bubble grows and
 * shrinks with the bar.
 */
import { StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { TouchDown } from '../../foundation/components/TouchDown';
import { CONTROLS_HEIGHT } from '../../foundation/constants/layout';
import { SELECTED_BUBBLE_GRADIENT } from '../../foundation/constants/style';
import type { JoinedGameEntry } from '../../lobby/gameLists';
import { hitSlops } from '../components/hitSlops';
import { JoinedTable } from './JoinedTable';
import { faceWidth } from './JoinedTableSelector';
import { nameOfTable } from './nameOfTable';

interface JoinedGamesBubbleProps {
  tableId: number;
  game: JoinedGameEntry;
  isCurrent: boolean;
  /** Chosen, but not yet on screen: the bubble stays pressed until then. */
  isComing: boolean;
  onBubblePress: () => void;
}

/** Three bubbles fit beside the own seat on the smallest phones. */
export const bubbleGap = 0.2 * CONTROLS_HEIGHT;
/**
 * The bubble is 0.9 high, so 0.3 remains for the line below the face: with controls of 50, 30 for
 * the face and 15 for the rest.
 */
const faceHeight = 0.6 * CONTROLS_HEIGHT;
const padding = 0.06 * CONTROLS_HEIGHT;
/** No bubble takes the touches of its neighbour. */
const hitSlop = { ...hitSlops.gameBubble, left: bubbleGap / 2, right: bubbleGap / 2 };

/**
 * Every bubble has the border, transparent unless it is the current one, so a change of table
 * shifts nothing.
 */
export const JoinedGamesBubble = ({
  tableId,
  game,
  isCurrent,
  isComing,
  onBubblePress,
}: JoinedGamesBubbleProps) => (
  <TouchDown
    accessibilityLabel={`Table ${nameOfTable(game)}`}
    accessibilityRole="tab"
    aria-selected={isCurrent}
    hitSlop={hitSlop}
    onPress={onBubblePress}
    style={({ pressed }) => [
      styles.bubble,
      isCurrent && styles.current,
      (pressed || isComing) && styles.pressed,
    ]}
  >
    {isCurrent && <Corners />}
    <JoinedTable tableId={tableId} game={game} height={faceHeight} />
  </TouchDown>
);

/** Lines that fade away from the frame's upper corners. */
const Corners = () => (
  <>
    <Gradient
      colors={SELECTED_BUBBLE_GRADIENT}
      start={{ x: 1, y: 0 }}
      end={{ x: 0, y: 0 }}
      style={[styles.corner, { right: '100%' }]}
    />
    <Gradient
      colors={SELECTED_BUBBLE_GRADIENT}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.corner, { left: '100%' }]}
    />
  </>
);

/**
 * The frame takes the colour with which the corner lines begin, so that they run on from it
 * without a break.
 */
const gold = SELECTED_BUBBLE_GRADIENT[0];

/**
 * The least width is the face, the padding on both sides and two borders of 1, because React
 * Native counts these into the width. With controls of 50 that is the face plus 8. A bubble that
 * shrinks thus cuts into the name, never into the face.
 */
const styles = StyleSheet.create({
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 0.9 * CONTROLS_HEIGHT,
    // A long name gives way before the own seat is reached.
    flexShrink: 1,
    minWidth: faceWidth(faceHeight) + 2 * padding + 2,
    paddingHorizontal: padding,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomLeftRadius: 0.2 * CONTROLS_HEIGHT,
    borderBottomRightRadius: 0.2 * CONTROLS_HEIGHT,
  },
  current: { borderColor: gold, borderTopColor: 'transparent' },
  pressed: { opacity: 0.5 },
  corner: { position: 'absolute', top: 0, width: 0.2 * CONTROLS_HEIGHT, height: 1 },
});
