let appear = () => {};

/** Settles once the player has something to look at. What can wait until then must not delay it. */
export const firstScreen = new Promise<void>((resolve) => {
  appear = resolve;
});

export const tellFirstScreen = (): void => appear();
