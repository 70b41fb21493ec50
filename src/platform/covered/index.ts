/** For a view that lies behind another one: whoever does not look finds nothing there. */
export const covered = (isCovered: boolean): object => ({ 'aria-hidden': isCovered });
