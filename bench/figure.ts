/** A name, what was measured, and the yardstick it is held against in the same run. */
export interface Figure {
  name: string;
  value: string;
  yardstick?: string;
}
