import type { ReactNode } from 'react';
import { APP_BG_GRADIENT_COLORS } from '@/constants/visual';
import { RimmedPanel } from './RimmedPanel';
import { SIZES } from './theme';

const RIM_COLORS = [
  'rgba(255, 255, 255,0.21)',
  'rgba(255, 255, 255,0.06)',
  'rgba(255, 255, 255,0.02)',
  'rgba(255, 255, 255,0)',
];

interface VQLinearGradientProps {
  children?: ReactNode;
  bgColor?: readonly string[];
}

/** The panel of most content screens. */
export const VQLinearGradient = ({ children, bgColor }: VQLinearGradientProps) => (
  <RimmedPanel
    rimColors={RIM_COLORS}
    colors={bgColor?.length ? bgColor : APP_BG_GRADIENT_COLORS}
    margin={SIZES.s_1}
  >
    {children}
  </RimmedPanel>
);
