/** The bar under the hand, where the player's moves are made. */
export const Controls = () => null;
