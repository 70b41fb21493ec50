/**
 * Holds the SDK's version, from which the game servers' decimal number is made by default.
 */
export const SDK_VERSION = '9.0.0';
