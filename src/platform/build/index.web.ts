import { type BuildSettings, toBuildConfig } from './toBuildConfig';

export type { Hosts } from './types';

declare global {
  interface Window {
    /** Set by /build-config.js, so that one bundle serves both flavours and any ports. */
    velquaronBuild?: BuildSettings;
  }
}

export const buildConfig = toBuildConfig(window.velquaronBuild);
