/** Tells a shared piece that it is shown inside the help center, which has its own language. */
export const HELP_CENTER_SOURCE = 'helpCenter';
