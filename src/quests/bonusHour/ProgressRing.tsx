import { Path, Svg } from '@/ui/icons/svg';

interface ProgressRingProps {
  size: number;
  thickness: number;
  /** From 0 to 1, clockwise from the top. */
  share: number;
  color: string;
  trackColor: string;
}

/** How much of a time has gone by. */
export function ProgressRing({ size, thickness, share, color, trackColor }: ProgressRingProps) {
  const middle = size / 2;
  const radius = middle - thickness / 2;
  const arcs = [
    { d: arcOf(middle, radius, 1), stroke: trackColor },
    { d: arcOf(middle, radius, share), stroke: color },
  ];
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
      {arcs.map(({ d, stroke }) => (
        <Path key={stroke} d={d} fill="none" stroke={stroke} strokeWidth={thickness} />
      ))}
    </Svg>
  );
}

/** An arc that ends where it begins would be none. */
const nearlyWhole = 0.9999;

function arcOf(middle: number, radius: number, share: number): string {
  const angle = 2 * Math.PI * Math.min(nearlyWhole, Math.max(0, share || 0));
  const x = middle + radius * Math.sin(angle);
  const y = middle - radius * Math.cos(angle);
  const isLong = angle > Math.PI ? 1 : 0;
  return `M${middle} ${middle - radius}A${radius} ${radius} 0 ${isLong} 1 ${x} ${y}`;
}
