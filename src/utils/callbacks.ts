/** Runs a callback later; cancel it with `clearTimeout` when its screen closes. */
export const createThread = (callback: () => void, delay = 0): ReturnType<typeof setTimeout> =>
  setTimeout(callback, delay);

export const sleep = (ms: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, ms));

export const noop = (): void => {};

export const alwaysTrue = (): boolean => true;

export const alwaysFalse = (): boolean => false;
