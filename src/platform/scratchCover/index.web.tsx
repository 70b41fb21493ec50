import { useId, useImperativeHandle, useRef } from 'react';
import { aspectRatios, type ScratchCoverProps } from './types';

/** A picture over something, which can be rubbed away. */
export function ScratchCover({
  size,
  brushSize,
  imageUrl,
  resizeMode,
  placeholderColor,
  onLoad,
  ref,
}: ScratchCoverProps) {
  const mask = useId();
  const hole = useRef<SVGPathElement>(null);
  useImperativeHandle(ref, () => ({
    // Straight to the drawing: React would be too slow for a finger.
    rubAway: (strokes) => hole.current?.setAttribute('d', strokes),
  }));
  const whole = { width: size, height: size };
  return (
    <svg width="100%" height="100%" viewBox={`0 0 ${size} ${size}`} aria-hidden="true">
      <mask id={mask} x={0} y={0} {...whole} maskUnits="userSpaceOnUse">
        <rect {...whole} fill="white" />
        <path
          ref={hole}
          fill="none"
          stroke="black"
          strokeWidth={brushSize}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </mask>
      <g mask={`url(#${mask})`}>
        <rect {...whole} fill={placeholderColor} />
        <image
          {...whole}
          href={imageUrl}
          preserveAspectRatio={aspectRatios[resizeMode]}
          onLoad={() => onLoad?.(true)}
          onError={() => onLoad?.(false)}
        />
      </g>
    </svg>
  );
}
