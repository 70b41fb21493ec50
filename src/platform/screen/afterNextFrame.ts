/**
 * Runs work that holds up the screen only once the answer to the player's touch has been drawn. More
 * than a few hundredths of a second without any answer feel like a dead button.
 */
export const afterNextFrame = (work: () => void): void => {
  requestAnimationFrame(() => setTimeout(work));
};
