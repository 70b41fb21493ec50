import type { ReactNode } from 'react';
import { RimmedPanel } from './RimmedPanel';

const RIM_COLORS = [
  'rgba(255, 255, 255, 0.15)',
  'rgba(255, 255, 255, 0.06)',
  'rgba(255, 255, 255, 0.02)',
  'rgba(255, 255, 255, 0)',
];
const COLORS = ['#3E0345', '#3E034500'];

/** The panel of screens whose own colour shows through at the lower end. */
export const VQContentGradient = ({ children }: { children: ReactNode }) => (
  <RimmedPanel rimColors={RIM_COLORS} colors={COLORS}>
    {children}
  </RimmedPanel>
);
