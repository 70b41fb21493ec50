/** Opacity and movement run on the phone's own animation thread. */
export const NATIVE_DRIVER = true;
