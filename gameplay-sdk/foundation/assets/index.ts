export * from './AssetController';
export { RUMMY_SDK_IMAGE_TYPES } from './imageTypes';
