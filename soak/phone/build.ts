/*
 * Works out the build configuration once, when the module is first loaded, and shares that one
 * result.
 */
import { toBuildConfig } from '../../src/platform/build/toBuildConfig';

export const buildConfig = toBuildConfig();
