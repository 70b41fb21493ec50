/** Version of the script bundle; remote thresholds and offered updates are compared with it. */
export const BUNDLE_VERSION = '454';
