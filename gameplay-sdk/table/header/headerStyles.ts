import { HEADER_HEIGHT } from '../../foundation/constants/layout';

/** The header is lower than a finger is wide. */
export const headerHitSlop = {
  top: 0,
  left: 0,
  right: 0.3 * HEADER_HEIGHT,
  bottom: 0.6 * HEADER_HEIGHT,
} as const;
