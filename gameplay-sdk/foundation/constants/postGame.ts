/** Whether the offer of a rematch shows. */
export const REMATCH_VISIBILITY = { unknown: null, visible: true, invisible: false } as const;
export type RematchVisibility = (typeof REMATCH_VISIBILITY)[keyof typeof REMATCH_VISIBILITY];

/** How the game on the table ended for the player. */
export const PLAYER_WIN_STATUS = { unknown: null, won: true, lost: false } as const;
export type PlayerWinStatus = (typeof PLAYER_WIN_STATUS)[keyof typeof PLAYER_WIN_STATUS];
