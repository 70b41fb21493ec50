export interface SoakOptions {
  faults: number;
  seed: number;
  /** Shows what went over the network before this fault, and ends there. */
  log?: number;
}
