export interface ResizeOrder {
  uri: string;
  /** The picture keeps its shape within these bounds. */
  maxWidth: number;
  maxHeight: number;
  format: 'jpeg' | 'png';
  /** From 0 to 1. */
  quality: number;
}

/** Small pictures stay as they are. */
export function widthWithin(
  { width, height }: { width: number; height: number },
  { maxWidth, maxHeight }: ResizeOrder,
): number {
  return Math.round(width * Math.min(maxWidth / width, maxHeight / height, 1));
}
