import { useMemo } from 'react';

/** The player's own entries first, the others in the order in which they came. */
export const useOrderedByMeData = <Entry extends { userId: number }>(
  list: readonly Entry[],
  userId: number,
): Entry[] =>
  useMemo(
    () => [
      ...list.filter((entry) => entry.userId === userId),
      ...list.filter((entry) => entry.userId !== userId),
    ],
    [list, userId],
  );
