import { createEmitter as createBus } from '@/foundation/createEmitter';
import { Logger } from './logger';

/** A bus of named events that carry one value each. */
export const createEmitter = <Events extends object>(busName: string) =>
  createBus<{ [Name in keyof Events]: [payload: Events[Name]] }>(busName, Logger.write);
