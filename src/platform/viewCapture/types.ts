export interface CaptureOptions {
  format?: 'png' | 'jpg';
  /** From 0 to 1. */
  quality?: number;
}
