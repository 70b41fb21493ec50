/** Milliseconds between two changes of the player's own audio or video. */
export const AUDIO_VIDEO_CONTROLS_TOGGLE_DOBOUNCE_INTERVAL = 2000;

export const getCurrentTimeStamp = () => Date.now();

/** The form in which the engagement service takes moments. */
export const getTimestampForClevertapProperties = (milliseconds: number) => new Date(milliseconds);

/** Puts work off to a later turn of the event loop. The handle cancels it. */
export const createThread = (work: () => void, delay = 0) => setTimeout(work, delay);

export const noop = () => {};
