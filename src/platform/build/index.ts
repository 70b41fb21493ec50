import { toBuildConfig } from './toBuildConfig';

export type { Hosts } from './types';

// The bundler writes the settings of this build, a JSON text, in place of the variable.
const settings = process.env.EXPO_PUBLIC_BUILD;

export const buildConfig = toBuildConfig(settings ? JSON.parse(settings) : undefined);
