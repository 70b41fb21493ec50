let tell = () => {};

/** Done once the player sees a screen of the app. What it can do without leaves the line to it until then. */
export const firstScreen = new Promise<void>((resolve) => {
  tell = resolve;
});

export const tellFirstScreen = (): void => tell();
