/**
 * Has the answer to a request kept in no file, where the next owner of the phone would find what it says
 * of this one. An option of its own, as in a browser, would change the address here.
 */
export function keepNoCopy({ headers }: { headers: Headers }): void {
  headers.set('cache-control', 'no-store');
}
