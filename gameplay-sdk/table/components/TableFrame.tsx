import type { PropsWithChildren } from 'react';

/** A phone's screen keeps the size for which the table was measured. */
export const TableFrame = ({ children }: PropsWithChildren) => children;
