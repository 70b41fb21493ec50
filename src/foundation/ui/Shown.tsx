import { createContext, type ReactNode, useContext } from 'react';

const IsShown = createContext(true);

/** Whether the player may be looking at this part of the screen. */
export const useIsShown = (): boolean => useContext(IsShown);

/** For what stays there while something else shows in its place: its countdowns rest meanwhile. */
export const Shown = ({ when, children }: { when: boolean; children: ReactNode }) => (
  <IsShown value={useIsShown() && when}>{children}</IsShown>
);
