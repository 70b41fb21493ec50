/** The reward of the newest deposit with this promotion code, which can be used more than once. */
export const newestOf = <Reward extends { promotionCode?: string }>(
  rewards: readonly Reward[],
  code: string,
  expiryOf: (reward: Reward) => string,
): Reward | undefined =>
  rewards
    .filter(({ promotionCode }) => code !== '' && promotionCode === code)
    .sort((a, b) => Date.parse(expiryOf(b)) - Date.parse(expiryOf(a)))[0];
