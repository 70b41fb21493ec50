/** A drawing for the animation player, handed on as it came. */
export type AnimationDocument = Record<string, unknown>;

export interface LottieFeatureEntry {
  /** Under which its plays are counted. */
  key?: string;
  /** Path on the host of static files. */
  url?: string;
  isEnabled?: boolean;
  maxPlayCount?: number;
  type?: string;
  priority?: number;
  startTime?: string | number;
  endTime?: string | number;
  alignment?: string;
  backgroundColor?: string;
}

export interface AnimationConfig {
  globalConfig?: {
    isEnabled?: boolean;
    disableFor?: { devices?: string[]; osVersions?: string[] };
  };
  featureConfig?: Record<string, LottieFeatureEntry[]>;
}
