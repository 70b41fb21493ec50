/**
 * Answers with an empty object, a new one for each call.
 */
export const readDeviceInfo = async () => ({});
