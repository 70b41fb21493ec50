import { useId, useImperativeHandle, useRef } from 'react';
import Svg, { Defs, G, Image, Mask, Path, Rect } from 'react-native-svg';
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
  const hole = useRef<Path>(null);
  useImperativeHandle(ref, () => ({
    // Straight to the drawing: React would be too slow for a finger.
    rubAway: (strokes) => hole.current?.setNativeProps({ d: strokes }),
  }));
  const whole = { width: size, height: size };
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${size} ${size}`}>
      <Defs>
        <Mask id={mask} x={0} y={0} {...whole} maskUnits="userSpaceOnUse">
          <Rect {...whole} fill="white" />
          <Path
            ref={hole}
            d="M0 0"
            fill="none"
            stroke="black"
            strokeWidth={brushSize}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Mask>
      </Defs>
      <G mask={`url(#${mask})`}>
        <Rect {...whole} fill={placeholderColor} />
        <Image
          {...whole}
          href={{ uri: imageUrl }}
          preserveAspectRatio={aspectRatios[resizeMode]}
          onLoad={() => onLoad?.(true)}
        />
      </G>
    </Svg>
  );
}
