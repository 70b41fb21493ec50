/*
 * Gathers event names, properties, screens and values under one import, and groups the names by
 * service.
 */
import { engagementEvents } from './engagementEvents';
import { productEvents } from './productEvents';

export { FCM_CHANNELS } from '../channels';
export * from './properties';
export * from './screens';
export type { SharedEvent } from './sharedEvents';
export * from './values';

export const ANALYTIC_EVENTS = { CleverTap: engagementEvents, MixPanel: productEvents } as const;
