import { ENDPOINT } from '../config/endpoints';

/**
 * The address of a socket. The session travels in it, so outside of development only servers of
 * this machine may be reached over an open line.
 */
export const secured = (url: string): string =>
  ENDPOINT.APP_ENV === 'production'
    ? url.replace(/^(http|ws)(?=:\/\/(?!localhost[:/]))/, '$1s')
    : url;
