import { between } from '../random';

/** What the app uses of the packages that lead to a phone's own services. */
export const OrientationLock = {};
export const setNotificationHandler = () => {};

export const getRandomValues = (bytes: Uint8Array) => bytes.map(() => between(0, 255));

let copied = '';
export const getStringAsync = async () => copied;
export const setStringAsync = async (text: string) => {
  copied = text;
};

/** Nothing is sent to this phone. */
export const fetch = () => new Promise(() => {});
