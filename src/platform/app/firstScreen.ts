/** By then the screen is drawn with what it was waiting for, as the lobby with its games. */
const SETTLING_MS = 300;

let tell = () => {};

/**
 * Done once the player has a screen of the app in front of them. What that screen can do without leaves
 * the line and the processor to it until then.
 */
export const firstScreen = new Promise<void>((resolve) => {
  tell = resolve;
});

export const tellFirstScreen = (): void => void setTimeout(tell, SETTLING_MS);
