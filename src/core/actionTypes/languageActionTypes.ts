// On their own, because the first screen has texts before it has a store.
export const LANGUAGE_UPDATE = 'LANGUAGE_UPDATE';
export const LANGUAGE_UPDATE_HELP_CENTER = 'LANGUAGE_UPDATE_HELP_CENTER';
