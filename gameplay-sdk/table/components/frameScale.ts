import { createContext } from 'react';

/** How many units of the window one unit of the table takes. */
export const FrameScale = createContext(1);
