/** Tells a shared piece that it is shown inside the help center, which has its own language. */
export const HELP_CENTER_SOURCE = 'helpCenter';

export const HELP_CENTER_ISSUE_TYPES = {
  withdrawals: 'withdrawals',
  addCash: 'addCash',
  recentGames: 'recentGames',
  otherIssues: 'otherIssues',
  playstoreAddressVerification: 'playstoreAddressVerification',
} as const;

export type HelpCenterIssue =
  (typeof HELP_CENTER_ISSUE_TYPES)[keyof typeof HELP_CENTER_ISSUE_TYPES];

/** What the call-back service calls each kind of issue. */
export const ISSUE_TO_SELF_SERVER_MENU: Readonly<Partial<Record<HelpCenterIssue, string>>> = {
  withdrawals: '2',
  addCash: '3',
  recentGames: '4',
  otherIssues: '5',
};

/** Within how many minutes support calls back: sooner those who play high. */
export const CALLBACK_WINDOW = { short: 5, long: 15 } as const;

/** From where a player came to the help center. */
export const HELP_CENTER_ENTRY_FLOW = {
  accountStatement: 'Account Statement',
  wallet: 'Wallet',
} as const;

export const CALL_ME_COMPONENT_THEME = { light: 'light', dark: 'dark' } as const;
