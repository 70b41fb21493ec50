/** The player's record until the server has told it. It is known as this very object, not by its zeros. */
export const unknownUser = {
  userId: 0,
  displayName: '',
  practiceChips: 0,
  isPromotionAvailable: false,
  location: null,
  floatingIcons: null,
  realChips: { withdrawable: 0, added: 0, addCashCount: 0 },
  club: null,
  bonus: null,
  referral: null,
  effectiveBalance: 0,
  tickets: { active: 0, used: 0 },
};

/** What the player can play for. While it is unknown the game server decides, and nobody is kept out. */
export const balanceToPlay = (summary: { effectiveBalance: number }): number =>
  summary === unknownUser ? Number.POSITIVE_INFINITY : summary.effectiveBalance;
