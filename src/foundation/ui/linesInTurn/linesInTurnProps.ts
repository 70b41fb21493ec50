import type { ReactNode } from 'react';

export interface LinesInTurnProps {
  /** Each with a key of its own. */
  lines: readonly ReactNode[];
  /** Of each line. */
  height: number;
  /** How long a line stands. */
  restMs: number;
  /** How long it takes the next one to push it out. */
  slideMs: number;
}
