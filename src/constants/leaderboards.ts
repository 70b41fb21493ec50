/**
 * Texts for the prizes of a leaderboard: two tab titles and the labels of the first three ranks.
 */
export const PRIZE_DISTRIBUTION_WORKING_TABS = {
  SCORING_MECHANISM: 'SCORING MECHANISM',
  PRIZE_POOL: 'PRIZE POOL',
} as const;

export const rankStrings = { first: '1st Prize', second: '2nd Prize', third: '3rd Prize' } as const;
