import { createContext, use } from 'react';

/** The id that a window gives its heading. A phone's windows need none. */
export const WindowHeading = createContext<string | undefined>(undefined);

/** For a text: the first heading in a window is the window's name for a screen reader. */
export const useHeadingId = (role: string | undefined): string | undefined => {
  const id = use(WindowHeading);
  return role === 'header' ? id : undefined;
};
