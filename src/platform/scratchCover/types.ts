import type { Ref } from 'react';

export interface ScratchCoverControls {
  /** Shows what lies beneath, along these strokes: the data of an SVG path. */
  rubAway(strokes: string): void;
}

export interface ScratchCoverProps {
  /** The length of a side, in the units of strokes and brush. The cover fills its parent. */
  size: number;
  brushSize: number;
  imageUrl: string;
  resizeMode: 'stretch' | 'cover' | 'contain';
  /** Shown until the picture is there. */
  placeholderColor: string;
  onLoad?: (isLoaded: boolean) => void;
  ref?: Ref<ScratchCoverControls>;
}

/** How a picture fits a square, as an SVG says it. */
export const aspectRatios = {
  stretch: 'none',
  cover: 'xMidYMid slice',
  contain: 'xMidYMid meet',
} as const;
