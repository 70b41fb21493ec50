/** Has the answer to a request kept in no file, where the next user of the browser would find it. */
export function keepNoCopy(options: RequestInit): void {
  options.cache = 'no-store';
}
