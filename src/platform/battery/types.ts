export interface Battery {
  /** From 0 to 1. */
  level: number;
  charging: boolean;
}

/** Stands where the device says nothing: no warning comes from it. */
export const unknownBattery: Battery = { level: 1, charging: false };
