import type { PathProps, SvgProps } from 'react-native-svg';

// A browser draws these by itself, so the first screen does without the drawing library.
export const Svg = ({ width, height, viewBox, children }: SvgProps) => (
  <svg width={String(width)} height={String(height)} viewBox={viewBox} aria-hidden="true">
    {children}
  </svg>
);

export const Path = ({
  d,
  fill,
  stroke,
  strokeWidth,
  strokeLinecap,
  strokeLinejoin,
}: PathProps) => (
  <path
    d={d}
    fill={String(fill)}
    stroke={stroke && String(stroke)}
    strokeWidth={strokeWidth && String(strokeWidth)}
    strokeLinecap={strokeLinecap}
    strokeLinejoin={strokeLinejoin}
  />
);
