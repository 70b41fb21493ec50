/** For signs that the typeface lacks, such as the rupee's, and until it has arrived. */
export const withFallback = (fontFamily: string): string => `${fontFamily}, sans-serif`;

/** For a screen reader, the elements with these ids lie in this one, wherever they are drawn. */
export const owning = (ids: readonly string[]): object => ({ 'aria-owns': ids });

/** For a view that lies behind another one: neither a screen reader nor a key gets there. */
export const covered = (isCovered: boolean): object => ({
  'aria-hidden': isCovered,
  ref: (view: HTMLElement | null) => {
    if (view) view.inert = isCovered;
  },
});

/** Lets a screen reader press what follows the finger itself; its click is one without a touch. */
export const pressedByReader = (press: () => void): object => ({
  onClick: ({ detail }: MouseEvent) => {
    if (detail === 0) press();
  },
});
