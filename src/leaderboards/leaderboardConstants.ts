export const PRIZE_DISTRIBUTION_WORKING_TABS = {
  SCORING_MECHANISM: 'SCORING MECHANISM',
  PRIZE_POOL: 'PRIZE POOL',
} as const;

export const rankStrings = { first: '1st Prize', second: '2nd Prize', third: '3rd Prize' } as const;

export const leaderboardJoinedValues = {
  joined: 'JOINED',
  notJoined: 'NOT_JOINED',
  na: 'NA',
} as const;

export const leaderboardStatusValues = {
  upcoming: 'UPCOMING',
  running: 'RUNNING',
  completed: 'COMPLETED',
  expired: 'EXPIRED',
} as const;

export const rewardStatusValues = { unclaimed: 'UNCLAIMED', claimed: 'CLAIMED', na: 'NA' } as const;

/** Rows on a page of the rank table. */
export const SCOREBOARD_PAGE_COUNTER_FACTOR = 7;

export const GAMEPLAY_LEADERBOARDS_REFRESH_INTERVAL = 20_000;
export const GAMEPLAY_LEADERBOARDS_REFRESH_INTERVAL_GAMEPLAY = 30_000;

/** Whoever joined and stands this high sees a blue icon at the game table. */
export const MAX_RANK_FOR_BLUE_LB_HEADER_ICON = 1000;
