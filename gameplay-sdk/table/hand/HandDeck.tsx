/** The player's own cards. */
export const HandDeck = () => null;
