/** Tells a shared piece that it is shown inside the help center, which has its own language. */
export const HELP_CENTER_SOURCE = 'helpCenter';

export const HELP_CENTER_ISSUE_TYPES = {
  withdrawals: 'withdrawals',
  addCash: 'addCash',
  recentGames: 'recentGames',
  otherIssues: 'otherIssues',
} as const;

export type HelpCenterIssue =
  (typeof HELP_CENTER_ISSUE_TYPES)[keyof typeof HELP_CENTER_ISSUE_TYPES];

/** From where a player came to the help center. */
export const HELP_CENTER_ENTRY_FLOW = {
  accountStatement: 'Account Statement',
  wallet: 'Wallet',
} as const;

export const CALL_ME_COMPONENT_THEME = { light: 'light', dark: 'dark' } as const;
