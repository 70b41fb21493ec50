/** How far the server's clock is ahead of this phone's, in milliseconds. */
let lead = 0;

/**
 * The time as the server has it. Every moment that the server names is compared with this one: a
 * phone's own clock may be days off, and only measures what passes on the phone itself.
 */
export const serverNow = (): number => Date.now() + lead;

/**
 * Learns from an answer, which names the second in which the server wrote it: some time between the
 * question and now. What the clock says already stays as long as that can be true, so that no
 * countdown jumps; otherwise it would rather be late than early, when the server knows of no end yet.
 */
export function readServerClock(writtenAt: string | null, askedAt: number): void {
  const second = Date.parse(writtenAt ?? '');
  const least = second - Date.now();
  const most = second + 1000 - askedAt;
  if (lead < least || lead > most) lead = least;
}
