export { ConfigController } from './ConfigController';
export { ENDPOINT, ENDPOINT_CONFIG, type EndpointSet } from './endpoints';
export type * from './gamePlayConfig';
export * from './initParams';
