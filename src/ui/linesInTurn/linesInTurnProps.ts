import type { ReactNode } from 'react';

export interface LinesInTurnProps {
  lines: readonly ReactNode[];
  /** Of each line. */
  height: number;
  /** How long a line stands. */
  restMs: number;
  /** How long it takes the next one to push it out. */
  slideMs: number;
}

/** The first line once more at the end, so that nobody sees where the turns begin again. */
export const inACircle = (lines: readonly ReactNode[]): readonly ReactNode[] => [
  ...lines,
  lines[0],
];
