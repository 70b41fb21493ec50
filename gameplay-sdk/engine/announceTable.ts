import { createThread } from '../foundation/utils/time';
import { EM_EVENTS, engineBus } from './eventBus';

/** Tables are reported from their screen, which comes after the first of them. */
let isUnheard = false;

/** Tells that a seat was asked for; only one that was given is worth telling later. */
export const announceTable = (isTaken = true) =>
  createThread(() => {
    const eventName = 'gameTableLaunched';
    const isHeard = engineBus.emit(EM_EVENTS.processGameAnalyticsEvent, { eventName });
    isUnheard = !isHeard && isTaken;
  });

/** For who has just begun to listen. */
export function announceUnheardTable() {
  if (isUnheard) announceTable();
}
