import type { CSSTransitionProperties } from 'react-native-reanimated';
import { ANIMATION_TIME, TABLE_IMAGE_ANIMATION_TIME } from '../../foundation/constants/tableTimes';

const glide = (transitionDuration: number): CSSTransitionProperties => ({
  transitionProperty: 'transform',
  transitionDuration,
});

/** For what moves while the table grows for the toss. */
export const MOVING_WITH_TABLE = glide(TABLE_IMAGE_ANIMATION_TIME);
/** For a seat that comes forward for its turn. */
export const COMING_FORWARD = glide(ANIMATION_TIME.md);
