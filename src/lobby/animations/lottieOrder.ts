interface PlannedAnimation {
  priority: number;
  startTime: number;
}

/** Sorts the most important animation first and, among equals, the earliest. */
export const lottieSortFunction = (a: PlannedAnimation, b: PlannedAnimation): number =>
  b.priority - a.priority || a.startTime - b.startTime;
