export interface SoakOptions {
  faults: number;
  seed: number;
  /** Shows what went over the network around this fault. No fault has the number 0. */
  log: number;
}
