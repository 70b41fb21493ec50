/** For a view that lies behind another one: neither a screen reader nor a key gets there. */
export const covered = (isCovered: boolean): object => ({
  'aria-hidden': isCovered,
  ref: (view: HTMLElement | null) => {
    if (view) view.inert = isCovered;
  },
});
